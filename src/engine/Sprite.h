#pragma once

// A piece of a picture in the scene, and the batch that holds a whole tree of sprites from one sheet.

#include "Node.h"
#include "Texture.h"

class Sprite : public Node {
public:
    explicit Sprite(const std::shared_ptr<Texture>& texture);    // the whole picture
    Sprite(const std::shared_ptr<Texture>& texture, Rect piece); // an empty piece draws nothing but carries children

    // A child cut from the same picture.
    std::shared_ptr<Sprite> addSprite(Rect piece, int z = 0);

    const std::shared_ptr<Texture>& texture() const { return picture; }
    Rect textureRect() const { return piece; }
    virtual void setTextureRect(Rect piece); // the content size follows

    // Mirrors the picture only: not position, anchor, rotation or children.
    bool flipX() const { return mirroredX; }
    bool flipY() const { return mirroredY; }
    virtual void setFlipX(bool flip) { mirroredX = flip; }
    virtual void setFlipY(bool flip) { mirroredY = flip; }

    // Hides its own picture and leaves the children alone.
    void setPictureVisible(bool visible) { pictureShown = visible; }

    void draw(Canvas& canvas, const Transform& toWorld) override;

private:
    std::shared_ptr<Texture> picture;
    Rect piece;
    bool mirroredX = false, mirroredY = false, pictureShown = true;
};

class SpriteBatch : public Node {
public:
    explicit SpriteBatch(const std::string& file);
    explicit SpriteBatch(std::shared_ptr<Texture> texture);

    const std::shared_ptr<Texture>& texture() const { return picture; }
    std::shared_ptr<Sprite> addSprite(Rect piece, int z = 0);

private:
    std::shared_ptr<Texture> picture;
};
