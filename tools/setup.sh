# What ./play, ./test and .ci/run share: installs the packages that are missing and builds what has changed. Whatever
# fails ends the script with one sentence that tells what to do.

set -u -o pipefail
cd "$(dirname "${BASH_SOURCE[0]}")/.." || exit 1
trap 'exit 130' INT

packages=(g++ cmake ninja-build pkg-config libsdl2-dev libsdl2-mixer-dev libpng-dev libcurl4-openssl-dev libpugixml-dev
    rapidjson-dev libmp3lame-dev libgtest-dev libgl1-mesa-dri libegl1)



# fail SENTENCE: unless the disk is full, which explains every other trouble.
fail() {
    local free
    free=$(df --output=avail -k . /tmp /var 2>/dev/null | sort -n | sed -n 2p)
    if [ "${free:-1000000}" -lt 100000 ]; then
        set -- "The disk is full: make room for 2 GB, then run $0 again."
    fi
    printf '\n%s\n' "$1" >&2
    exit 1
}

install_packages() {
    local present missing as_root=() command
    present=$(dpkg-query -W -f '${db:Status-Status} ${Package}\n' "${packages[@]}" 2>/dev/null)
    missing=$(printf 'installed %s\n' "${packages[@]}" | grep -vxF "$present" | cut -d' ' -f2 | tr '\n' ' ')
    [ -z "$missing" ] && return
    command="apt-get update && apt-get install -y --no-install-recommends $missing"
    type apt-get >/dev/null 2>&1 ||
        fail "This system has no apt-get: install what Debian calls ${missing% }, then run $0 again."
    if [ "$(id -u)" != 0 ]; then
        type sudo >/dev/null 2>&1 || fail "Without sudo only an administrator can install: have root run '$command'."
        as_root=(sudo)
    fi
    echo "Installing ${missing% }"
    "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive sh -c "$command" ||
        fail "The packages could not be installed: check the network and your rights, then run $0 again."
}

# Reads what ninja says and shows one line that tells how far it is; a log gets a line for every tenth instead. All
# that is no progress comes through as it is.
show_progress() {
    local title=$1 line percent last=
    while IFS= read -r line; do
        case $line in
        'ninja: no work to do.' | 'ninja: Entering directory'* | '-- '* | *' Re-'*) ;; # globs and CMake are checked every time
        @*)
            percent=${line:1:3}
            if [ -t 1 ]; then
                printf '\r%s: %s%%' "$title" "$percent"
            elif [ "${percent%?}" != "$last" ]; then
                printf '%s: %s%%\n' "$title" "$percent"
            fi
            last=${percent%?}
            ;;
        *) printf '%s%s\n' "${last:+$'\n'}" "$line"; last= ;;
        esac
    done
    if [ -t 1 ] && [ -n "$last" ]; then echo; fi
}

# build TITLE FOLDER SOURCE OPTIONS...: into build/FOLDER, with all cores.
build() {
    local title=$1 folder=build/$2 source=$3
    shift 3
    if [ ! -f "$folder/build.ninja" ]; then
        mkdir -p build || fail "The folder $PWD can't be written to: get the right to, then run $0 again."
        cmake -G Ninja -S "$source" -B "$folder" "$@" >"$folder.log" 2>&1 || {
            cat "$folder.log"
            fail "The build could not be prepared: delete the folder build, then run $0 again."
        }
    fi
    NINJA_STATUS='@%p ' ninja -C "$folder" 2>&1 | show_progress "$title" ||
        fail "The build failed for the reason above: if the source is unchanged, delete the folder build and run $0 again."
}

# The pictures and sounds are made by programs of the project, which the game and its tests share.
build_assets() { build 'Pictures and sounds' studio studio; }
build_game() { build 'The game' game .; }
