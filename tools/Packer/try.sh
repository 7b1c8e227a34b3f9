#!/usr/bin/env bash
# Plays the packed game for Linux in a Debian on which nothing was ever installed but what the README names, on a virtual screen.
# Needs root and Debian's debootstrap, xvfb and imagemagick. usage: tools/Packer/try.sh [ARCHIVE] [PICTURE]
set -euo pipefail
cd "$(dirname "$0")/../.."
archive=${1:-$(ls out/pack/Roamly-*-linux.tar.gz)} picture=${2:-out/pack/bare.png}
packages=libfontconfig1,libssl3,libicu72,libx11-6,libxext6,libxcursor1,libxi6,libxrandr2,libxss1,libxkbcommon0
bare=$(mktemp -d)
exec {ready}<> <(:)
Xvfb -displayfd "$ready" -screen 0 1280x720x24 >/dev/null 2>&1 &
screen=$!
game=
trap 'kill $game $screen 2>/dev/null; umount -l "$bare"/{proc,dev,tmp/.X11-unix} 2>/dev/null; rm -rf --one-file-system "$bare"' EXIT
debootstrap --variant=minbase --include=$packages bookworm "$bare" ${DEBIAN_MIRROR:-} >/dev/null
tar xzf "$archive" -C "$bare/opt"
mkdir -p "$bare/tmp/.X11-unix"
mount --bind /tmp/.X11-unix "$bare/tmp/.X11-unix"
mount --bind /dev "$bare/dev"
mount -t proc proc "$bare/proc"
read -r -t 20 -u "$ready" number
chroot "$bare" env -i HOME=/root DISPLAY=":$number" SDL_AUDIO_DRIVER=dummy /opt/Roamly/Roamly >"$bare/log" 2>&1 &
game=$!
for _ in $(seq 40); do
  sleep .5
  DISPLAY=:$number import -window root "$picture"
  [ "$(identify -format %k "$picture")" -gt 2000 ] && break
done
sleep 4
DISPLAY=:$number import -window root "$picture"
cat "$bare/log"
echo "$(identify -format %k "$picture") colours in $picture"
