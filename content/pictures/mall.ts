import { type DrawName, drawings, drawPicture } from '../../src/modules/mall/drawings'
import type { Pictures } from '../../tools/building/pictures'
import { hosted } from '../art/hosts'
import { icon, place } from '../art/icons'
import { picture } from '../art/svg'
import type { HeroName } from '../heroes'
import { heapIcon, mallIcon } from '../mall'

const SIZE = 160

/** Left, top and size of each piece, the hindmost first. */
const HEAPS = [
  [[28, 28, 104]],
  [
    [8, 22, 92],
    [58, 48, 96],
  ],
  [
    [38, 2, 84],
    [0, 62, 88],
    [70, 62, 88],
  ],
] as const
/** Larger amounts lie in front of what holds them. */
const HOLDERS = ['money-bag', 'amphora', 'crown']

function heap(piece: string, size: number) {
  const holder = HOLDERS[size - 1 - HEAPS.length]
  const pieces = holder
    ? ([
        [0, 92, 62],
        [98, 92, 62],
        [44, 88, 72],
      ] as const)
    : HEAPS[size - 1]
  const body = pieces.map(([x, y, side]) => place(piece, x, y, side)).join('')
  return picture(`heap-${piece}-${size}`, SIZE, SIZE, (holder ? place(holder, 14, 0, 132) : '') + body)
}

/** Who holds each draw. */
const hosts: Record<DrawName, HeroName> = { skinDraw: 'bigShot', gemDraw: 'princess', runeDraw: 'sage' }

export default Object.fromEntries([
  ...Object.values(drawings).map(name => [mallIcon(name), () => icon(name, SIZE)]),
  ...(Object.keys(hosts) as DrawName[]).map(name => [
    drawPicture(name),
    () => hosted(hosts[name], drawings[name]),
  ]),
  ...[1, 2, 3, 4, 5, 6].map(size => [heapIcon('diamonds', size), () => heap('gem-stone', size)]),
  ...[2, 3, 4].map(size => [heapIcon('gold', size), () => heap('coin', size)]),
]) satisfies Pictures
