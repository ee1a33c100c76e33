#include "Sprite.h"

#include "Canvas.h"

Sprite::Sprite(const std::shared_ptr<Texture>& texture)
    : Sprite(texture, {0, 0, texture->size().width, texture->size().height}) {}

Sprite::Sprite(const std::shared_ptr<Texture>& texture, Rect piece) : picture(texture), piece(piece) {
    setAnchor({0.5f, 0.5f});
    setContentSize(piece.size());
}

std::shared_ptr<Sprite> Sprite::addSprite(Rect piece, int z) {
    const auto sprite = std::make_shared<Sprite>(picture, piece);
    addChild(sprite, z);
    return sprite;
}

void Sprite::setTextureRect(Rect newPiece) {
    piece = newPiece;
    setContentSize(piece.size());
}

void Sprite::draw(Canvas& canvas, const Transform& toWorld) {
    if (!pictureShown || opacity() == 0 || piece.empty())
        return;
    const Size size = contentSize();
    canvas.draw(picture, piece, {0, 0, size.width, size.height}, toWorld, {color(), opacity(), mirroredX, mirroredY});
}

SpriteBatch::SpriteBatch(const std::string& file) : SpriteBatch(Texture::load(file)) {}

SpriteBatch::SpriteBatch(std::shared_ptr<Texture> texture) : picture(std::move(texture)) {}

std::shared_ptr<Sprite> SpriteBatch::addSprite(Rect piece, int z) {
    const auto sprite = std::make_shared<Sprite>(picture, piece);
    addChild(sprite, z);
    return sprite;
}
