#!/usr/bin/env bash
# What is installed plays wherever it is put, and from wherever it is started. Call it with the folder of the build.
set -euo pipefail
build=$1 script=$(realpath "$(dirname "$0")/play/first_minute.pilot")
place=$(mktemp -d)
trap 'rm -rf "$place"' EXIT

cmake --install "$build" --prefix "$place/first" >/dev/null
mv "$place/first" "$place/a copy"
cp "$build/pilot" "$place/a copy"  # the game itself would wait for a player
ln -s "$place/a copy/pilot" "$place/link"
cd /
SDL_VIDEODRIVER=dummy SDL_AUDIODRIVER=dummy timeout 2 "$place/a copy/lutuan" --saves "$place/saves" || [ $? = 124 ]
"$place/link" --seed 1 "$script"
