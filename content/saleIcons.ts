import type { Tint } from './theme'

/** Drawings that the rows of sales, funds and perks name. */
export const saleDrawings = [
  'high-voltage',
  'trophy',
  'graduation-cap',
  'handshake',
  'crossed-swords',
  'red-envelope',
  'pig-face',
  'pig',
  'fire',
] as const

export const saleIcon = (drawing: (typeof saleDrawings)[number]): string => `ui/icon/sale/${drawing}.png`

/** On what players want most in an event's shop. */
export const WANTED = saleIcon('fire')

/** On the packs of an event's first day. */
export const NEW = 'ui/icon/sale/new.png'

/** The paper of a pack, by what it costs at least, in hundredths. */
const papers = [
  [9800, 'red'],
  [3000, 'gold'],
  [600, 'purple'],
  [1, 'blue'],
  [0, 'green'],
] as const satisfies readonly (readonly [number, Tint])[]

export const packTints = papers.map(([, tint]) => tint)
export const packPicture = (tint: (typeof packTints)[number]): string => `ui/icon/sale/pack_${tint}.png`
export const pictureOfPack = (money = 0): string =>
  packPicture(papers.find(([least]) => money >= least)?.[1] ?? 'green')

const STEP = 5
/** What a pack can be cheaper by, in percent. */
export const bargains = Array.from({ length: 100 / STEP - 1 }, (_, at) => STEP * (at + 1))

export const bargainLabel = (percent: number): string => `ui/icon/sale/off_${percent}.png`

/** Says how much cheaper a pack has become, and never more than is true. */
export function labelOf({ money = 0, original_cost: former = 0 }): string {
  const percent = bargains.findLast(off => off * former <= 100 * (former - money))
  return former && percent ? bargainLabel(percent) : ''
}
