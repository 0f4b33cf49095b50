#!/usr/bin/env bash
# Every script says what it is for, at once and without a build, and takes no option that it doesn't know.
set -uo pipefail
cd "$(dirname "$0")/.."

faults=0
for tool in play test $(find tools bench -type f -perm -u+x ! -path 'tools/sounds/*'); do  # those need numpy
  help=$("./$tool" --help </dev/null 2>&1) && [ -n "$help" ] || { echo "$tool --help: $help"; faults=1; }
  [ "$tool" = test ] && continue  # hands its options on
  ! "./$tool" --nonsense </dev/null >/dev/null 2>&1 || { echo "$tool takes --nonsense"; faults=1; }
done
exit $faults
