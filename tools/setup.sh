# What ./play, ./look, ./test and .ci/run share: installs the packages that are missing and builds what has changed.
# Whatever fails ends the script with one sentence that tells what to do.

set -u -o pipefail
cd "$(dirname "${BASH_SOURCE[0]}")/.." || exit 1
trap 'exit 130' INT

packages=(g++ cmake ninja-build pkg-config libsdl2-dev libsdl2-mixer-dev libpng-dev libcurl4-openssl-dev libpugixml-dev
    rapidjson-dev libmp3lame-dev libgtest-dev libgl1-mesa-dri libegl1)

# fail SENTENCE: unless the disk is full, which explains every other trouble.
fail() {
    local free
    free=$(df --output=avail -k . /tmp /var 2>/dev/null | tail -n +2 | sort -n | head -n 1)
    if [ "${free:-1000000}" -lt 100000 ]; then
        set -- "The disk is full: make room for 2 GB, then run $0 again."
    fi
    printf '\n%s\n' "$1" >&2
    exit 1
}

# show_progress TITLE: one line that tells how far the lines "@NN%..." say it is; a log gets a line for every tenth
# instead. All that is no progress comes through as it is.
show_progress() {
    local line percent shown=
    while IFS= read -r line; do
        case $line in
        'ninja: no work to do.' | 'ninja: Entering directory'* | '-- '* | *' Re-'*) ;; # said also when nothing changed
        @*)
            percent=${line%%%*} percent=$((10#0${percent##*[@ ]}))
            if [ -t 1 ]; then
                printf '\r%s: %3d%%' "$1" "$percent"
            elif [ "$((percent / 10))" != "$shown" ]; then
                printf '%s: %3d%%\n' "$1" "$percent"
            fi
            shown=$((percent / 10))
            ;;
        *)
            if [ -t 1 ] && [ -n "$shown" ]; then echo; fi
            printf '%s\n' "$line"
            shown=
            ;;
        esac
    done
    if [ -t 1 ] && [ -n "$shown" ]; then echo; fi
}

# Two builds at once would break each other. What a script of ours starts goes on under its lock.
mkdir -p build && { [ /dev/fd/9 -ef build/lock ] || exec 9>build/lock; } ||
    fail "The folder $PWD can't be written to: get the right to, then run $0 again."
flock -n 9 || {
    echo 'SIXFOLD is already being built or tested here: waiting for that to end.'
    flock 9
}

install_packages() {
    local present missing as_root=() install waiting=
    present=$(dpkg-query -W -f '${db:Status-Status} ${Package}\n' "${packages[@]}" 2>/dev/null)
    missing=$(printf 'installed %s\n' "${packages[@]}" | grep -vxF "$present" | cut -d' ' -f2 | tr '\n' ' ')
    missing=${missing% }
    [ -z "$missing" ] && return
    install="apt-get install -y --no-install-recommends $missing"
    type apt-get >/dev/null 2>&1 ||
        fail "There is no apt-get: install what Debian calls $missing, then run $0 again."
    if [ "$(id -u)" != 0 ]; then
        type sudo >/dev/null 2>&1 || fail "There is no sudo: have an administrator run '$install', then run $0 again."
        as_root=(sudo)
    fi
    echo "Installing $missing"
    # Of all package sources one may be dead: that matters only if the packages are not found elsewhere.
    until "${as_root[@]}" env LC_ALL=C DEBIAN_FRONTEND=noninteractive \
        sh -c "apt-get update -qq; $install -o APT::Status-Fd=1" 2>&1 </dev/null | tee build/packages.log |
        sed -u -n 's/^[dp][lm]status:[^:]*:\([0-9]*\).*/@\1%/p; /lock/d; /^[EW]: /p' | show_progress 'Packages'; do
        grep -q '^E: Could not get lock' build/packages.log ||
            fail "The packages could not be installed: check the network and your rights, then run $0 again."
        [ -n "$waiting" ] || echo 'Other packages are being installed: waiting for that to end.'
        waiting=1
        sleep 5
    done
}

# build TITLE FOLDER SOURCE OPTIONS...: into build/FOLDER, with all cores.
build() {
    local title=$1 folder=build/$2 source=$3
    shift 3
    # A folder that was moved here, or whose preparation failed, knows wrong places.
    if ! [ -f "$folder/build.ninja" ] ||
        ! grep -qxF "CMAKE_HOME_DIRECTORY:INTERNAL=$(realpath "$source")" "$folder/CMakeCache.txt"; then
        rm -rf "$folder" ||
            fail "The folder $PWD can't be written to: get the right to, then run $0 again."
        cmake -G Ninja -S "$source" -B "$folder" "$@" >"$folder.log" 2>&1 || {
            cat "$folder.log"
            fail "The build could not be prepared for the reason above: put it right, then run $0 again."
        }
    fi
    NINJA_STATUS='@%p ' ninja -C "$folder" 2>&1 | show_progress "$title" ||
        fail "The build failed for the reason above: if the source is unchanged, delete the folder build and run $0 again."
}

# The pictures and sounds are made by programs of the project, which the game and its tests share.
build_assets() { build 'Pictures and sounds' studio studio; }
build_game() { build 'The game' game .; }
