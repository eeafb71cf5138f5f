import type { Picture } from '#views'
import type { Pictures } from '../../tools/building/pictures'
import { fitted } from '../art/fitted'
import { letters } from '../art/letters'
import { shareCard } from '../art/shareCard'
import { inside } from '../art/svg'
import { outlined } from '../art/titles'
import { allHeroes } from '../heroes'
import { skins } from '../heroSkins'
import { partners } from '../partners'
import { type ShareCard, shareCards, sharePicture } from '../shares'
import { type HeroLook, heroes } from '../skeletons/heroes'
import { whole } from '../skeletons/portrait'
import { figureOf } from '../skeletons/standing'
import { theme } from '../theme'
import seasons from './seasons'

const { tints } = theme
const LEGEND = 4

const drawing = (name: string): string => inside(whole(name, 250), -125, -125)
const figure = (look: HeroLook): string =>
  `<g transform="translate(0 150)">${fitted(figureOf(look, 'hero'), 300, 2.9)}</g>`

/** A number on a drawing. */
function count(name: string, value: number): string {
  const path = letters(String(value), 0, 168, 130, { middle: true })
  return drawing(name) + outlined(path, 10, tints.gold[0])
}

const statues = Object.entries<() => Picture>(seasons).flatMap(([address, draw]) => {
  const id = /statue\/(\d+)/.exec(address)?.[1]
  return id ? [[`Dan/share_tongyongsaiji_statue_${id}`, () => draw().svg] as const] : []
})

/** By the names under which hosts ask for them. */
const boasts: (readonly [name: string, thing: () => string])[] = [
  ...allHeroes
    .filter(({ quality }) => quality >= LEGEND)
    .map(({ id, name }) => [`hero/share_chuanshuo${id}`, () => figure(heroes[name])] as const),
  ...skins.map(({ id, look }) => [`skin/skin_${id}`, () => figure(look)] as const),
  ...partners.map(
    partner => [`companion/share_companion_${partner.id}`, () => drawing(partner.drawing)] as const,
  ),
  ...[20, 30, 40, 50, 60, 70, 80, 90, 100].map(
    rounds => [`duel/share_huihe${rounds}`, () => count('water-wave', rounds)] as const,
  ),
  ...[5, 6, 7, 8, 9, 10, 20].map(wins => [`camp/share_liansheng${wins}`, () => count('fire', wins)] as const),
  ...statues.map(
    ([name, svg]) => [name, () => `<g transform="translate(-130 -130) scale(1.3)">${svg()}</g>`] as const,
  ),
]

/** Hosts show them small. */
export const scale = 1

export default {
  'share/taptapshow.png': () => whole('company', 400),
  ...Object.fromEntries(
    Object.entries(shareCards).map(([card, name]) => [
      `share/${sharePicture(card as ShareCard)}`,
      () => shareCard(card, drawing(name)),
    ]),
  ),
  ...Object.fromEntries(boasts.map(([name, thing]) => [`share/${name}.jpg`, () => shareCard(name, thing())])),
} satisfies Pictures
