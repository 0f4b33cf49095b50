#!/usr/bin/env bash
# A slot whose files are damaged offers its way out, and the other slots are as they were. Call it with the pilot program.
set -euo pipefail
cd "$(dirname "$0")"
saves=$(mktemp -d)
trap 'rm -rf "$saves"' EXIT
play() { "$pilot" --saves "$saves" --seed 1 "$1"; }

pilot=$1
play first_minute.pilot
cp -r "$saves/cundang1" "$saves/cundang2"
truncate -s 100 "$saves"/cundang1/*.json
play /dev/stdin <<'END'
wait 2
expect one_cundang_prefab1 "存档已损坏"
expect one_cundang_prefab2 "等级：6"
expect Panel_ERROR_DuDang "存档文件丢失"
tap "错误日志"
tap "阵亡记录"
tap Panel_SiWangLog/Canvas/com_background_content/Image_close
tap Panel_ErrorLog/Canvas/com_background_content/Image_close
tap "恢复存档"
expect Image_huifu_shoudong "，6级"
expect Image_huifu_10 "没有"
tap "恢复离开时的备份"
tap Panel_ERROR_DuDang/Canvas/com_background_content/Image_close
wait 1
tap one_cundang_prefab1/Image_begin
wait 1
scene Main
expect comText_left "金钱：1100"
END
