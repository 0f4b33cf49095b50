#!/usr/bin/env bash
# Whoever leaves to the start screen and puts another copy in the slot's place there has nothing left to save, and finds
# that copy at the next start. Call it with the pilot program.
set -euo pipefail
cd "$(dirname "$0")"
saves=$(mktemp -d)
trap 'rm -rf "$saves"' EXIT
pilot=$1

"$pilot" --saves "$saves" --seed 1 first_minute.pilot
cp -r "$saves/cundang1" "$saves/aside"
mkfifo "$saves/commands"
"$pilot" --saves "$saves" --seed 1 "$saves/commands" >"$saves/played" &
exec 3<>"$saves/commands"  # for writing alone it would wait for a pilot that has died
echo "wait 2
tap one_cundang_prefab1/Image_begin
wait 2
tap Panel_Main/Canvas/Image_shuoming
give gold 1000
tap Image_tuichu
tap \"确 定\"
scene Begin" >&3
until grep -qx "scene Begin" "$saves/played"; do kill -0 $!; sleep 0.1; done
rm -r "$saves/cundang1"
mv "$saves/aside" "$saves/cundang1"
exec 3>&-
wait $!

"$pilot" --saves "$saves" --seed 1 /dev/stdin <<'END'
wait 2
tap one_cundang_prefab1/Image_begin
wait 2
expect comText_left "金钱：1100"
END
