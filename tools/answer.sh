# For the scripts, which are sourced with it. answer HELP WORD…: prints the help when a word is --help, and ends the script
# at an option that the help doesn't name.
answer() {
  local help=$1 word
  for word in "${@:2}"; do
    case $word in
      --help) echo "$help"; exit ;;
      --*) grep -qwe "$word" <<<"$help" || { echo "there is no option $word"; echo "$help"; exit 2; } >&2 ;;
    esac
  done
}

# The comment that a script begins with: its help.
comment() { sed -n '2,/^[^#]/s/^# \?//p' "$1"; }
