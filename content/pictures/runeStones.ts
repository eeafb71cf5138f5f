import type { Pictures } from '../../tools/building/pictures'
import { icon, place } from '../art/icons'
import { runeStone } from '../art/runeStones'
import { picture } from '../art/svg'
import { parts, stoneIcon, stoneWords } from '../runeStones'
import { theme } from '../theme'

export default Object.fromEntries([
  ['ui/icon/runeStone/open.png', () => icon('rune-stone', 96)],
  [
    'ui/icon/runeStone/locked.png',
    () => picture('runes-locked', 96, 96, place('rune-stone', 0, 0, 96) + place('locked', 44, 44, 52)),
  ],
  ...parts.map(({ id, corners }) => [stoneIcon('part', id), () => runeStone(corners, theme.colours.mist)]),
  ...stoneWords.map(({ id, drawing }) => [stoneIcon('school', id), () => icon(drawing, 64)]),
]) satisfies Pictures
