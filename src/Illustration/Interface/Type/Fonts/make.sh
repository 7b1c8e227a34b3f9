#!/usr/bin/env bash
# Makes the fonts for Japanese, Chinese and Korean, from those of three npm packages: every common character of each language, and the
# rarer ones that its texts use (a test tells when there is a new one).
# Needs npm and Debian's fonttools. The fonts are committed; this is only for who needs other characters.
set -euo pipefail
here=$(cd "$(dirname "$0")" && pwd)
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT
cd "$work"

characters() { # texts, code, first and last row of the national character table, further characters
  python3 - "$@" <<'PYTHON'
import sys
texts, code, first, last, more = sys.argv[1], sys.argv[2], int(sys.argv[3]), int(sys.argv[4]), sys.argv[5]
table = (bytes([0xA0 + row, 0xA0 + cell]).decode(code, "ignore") for row in range(first, last + 1) for cell in range(1, 95))
latin = "".join(map(chr, range(0x20, 0x7F)))
wide = "".join(map(chr, range(0xFF01, 0xFF5F)))
kana = "".join(map(chr, range(0x3041, 0x30FF)))
rare = "".join(character for character in open(texts, encoding="utf-8").read() if character >= "\u2e80")
print("".join(sorted(set("".join(table) + rare + latin + wide + "、。・「」『』【】〈〉《》〜ー々…—“”‘’×￥" + (kana if more else "")))))
PYTHON
}

make() { # name, package, file in it, arguments for characters
  npm pack --silent "$2" >/dev/null
  tar xzf ./*.tgz
  rm ./*.tgz
  characters "$here/../../../../../content/texts/$1.txt" "${@:4}" >letters
  pyftsubset "package/$3" --text-file=letters --output-file="$here/$1.ttf" --layout-features= --no-hinting --desubroutinize --notdef-outline
  rm -r package
}

make ja @expo-google-fonts/m-plus-rounded-1c@0.4.4 800ExtraBold/MPLUSRounded1c_800ExtraBold.ttf euc_jp 16 47 kana
make zh @expo-google-fonts/noto-sans-sc@0.4.3 700Bold/NotoSansSC_700Bold.ttf gb2312 16 55 ""
make ko @expo-google-fonts/jua@0.4.1 400Regular/Jua_400Regular.ttf euc_kr 16 40 ""
