#!/usr/bin/env bash
# killed.sh LATE PILOT: whoever kills the program in the middle of a run finds himself at the hub at the next start.
set -euo pipefail
saves=$(mktemp -d)
trap 'rm -rf "$saves"' EXIT
late=$1 pilot=$2
begin=$'wait 2\ntap one_cundang_prefab1/Image_begin\nwait 2\n'
play() { "$pilot" --saves "$saves" --seed 1 "$1"; }

"$late" "$saves"
mkfifo "$saves/commands"
"$pilot" --saves "$saves" --seed 1 "$saves/commands" &
exec 3<>"$saves/commands"  # for writing alone it would wait for a pilot that has died
echo "${begin}fight 地窖下的地窖 4
wait 30
shot $saves/reached.png" >&3
until [ -s "$saves/reached.png" ]; do kill -0 $!; sleep 0.1; done
kill -KILL $!
wait $! 2>/dev/null || true  # only then its folder is free
exec 3>&-

play /dev/stdin <<END
${begin}expect tran_content_menu "背包"
absent Panel_showMessage
absent Panel_showMessage_more
END
