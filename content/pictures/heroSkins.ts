import type { Pictures } from '../../tools/building/pictures'
import { glow } from '../art/backgrounds'
import { place } from '../art/icons'
import { lighter, picture } from '../art/svg'
import { skinStage, skins } from '../heroSkins'

const SIZE = 340
/** Where ornaments float: left, top, size. */
const FLOATING = [
  [14, 52, 46],
  [276, 34, 52],
  [4, 168, 34],
  [296, 156, 38],
  [52, 0, 30],
] as const

/** A light in the colour of the skin's cape, with its ornament around. */
function stage({ id, cape, ornament }: (typeof skins)[number] & { cape: string }) {
  const colour = lighter(cape, 0.35)
  const body = [
    `<defs><radialGradient id="light"><stop offset=".2" stop-color="${colour}" stop-opacity=".9"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient></defs>`,
    `<circle cx="170" cy="170" r="170" fill="url(#light)"/>`,
    `<g opacity=".75">${FLOATING.map(([x, y, size]) => place(ornament, x, y, size)).join('')}</g>`,
  ]
  return picture(`skin-stage-${id}`, SIZE, SIZE, body.join(''))
}

export default Object.fromEntries([
  [skinStage('own'), () => glow('#7fa4ff', SIZE)],
  ...skins.map(skin => [skinStage(skin.id), () => stage({ ...skin, cape: skin.look.cape })]),
]) satisfies Pictures
