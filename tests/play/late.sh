#!/usr/bin/env bash
# late.sh LATE PILOT OPTION…: plays with the save of a late game.
set -euo pipefail
saves=$(mktemp -d)
trap 'rm -r "$saves"' EXIT
"$1" "$saves"
"$2" --saves "$saves" "${@:3}"
