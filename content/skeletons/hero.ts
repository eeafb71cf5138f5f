import type { Part, SkeletonSource } from '../../tools/skeletons/source'
import { type Cutout, cutout } from '../art/cutout'
import { faded, jagged } from '../art/strokes'
import { type Build, builds } from './builds'
import { worn } from './extras'
import { attack } from './gestures'
import { type HeadSource, heads } from './heads'
import type { HeroLook } from './heroes'
import { idle } from './heroMoves'
import { arrow, boot, cape, glow, hand, shadow, torso } from './limbs'
import { inManner } from './manners'
import { mounts } from './mounts'
import { tails } from './tails'
import { type Weapon, weapons } from './weapons'

/** The figure of a hero: a big head on a small body, hands that float, and a weapon. It looks to the right. */
export function hero(look: HeroLook): SkeletonSource {
  const weapon: Weapon = weapons[look.weapon]
  const { svg, tip, above = [0, 0], paired, strung, breath, hold = [0, 0], otherHand = [0, 0] } = weapon
  const build: Build = builds[look.build ?? 'sturdy']
  const { neck, reach, grip, stance = 0, shaft, head: size = 1, ahead = 0 } = build
  const mount = look.mount && mounts[look.mount]
  const hips = build.hips + (mount?.lift ?? 0)
  const palm = paired ? svg(look) : build.handless ? undefined : sized(hand(look.skin), build.hand)
  const foot = stance && !mount ? sized(boot(look.boots, shaft), build.foot) : undefined
  const hatted = look.hat && hat(look.hat)
  const { bare = 46, brow }: HeadSource = heads[look.head]
  const parts: Record<string, Part> = {
    shadow: { svg: shadow(60) },
    figure: {},
    glow: { on: 'figure', y: -42, scale: 5, svg: sized(glow('#ffc93e'), 1 / 5), alpha: 0 },
    ...(look.halo && { halo: { on: 'figure', y: -44, svg: halo(look.halo) } }),
    tail: { on: 'body', x: -6 - ahead, y: -3, svg: look.tail && tails[look.tail](look.skin) },
    cape: { on: 'body', y: -neck, svg: onBack(look, neck) },
    footBack: { on: 'figure', x: -stance, y: -2, svg: foot },
    foot: { on: 'figure', x: stance, y: -2, svg: foot },
    body: { on: 'figure', y: -hips, svg: body(look, build) },
    handBack: {
      on: 'body',
      x: otherHand[0] - reach,
      y: otherHand[1] - grip,
      svg: paired ? mirrored(palm!) : palm,
    },
    shield: {
      on: 'handBack',
      x: -6,
      y: 2,
      svg: look.shield ? cutout({ icon: 'shield', joint: [16, 16], size: 38 }) : undefined,
    },
    head: { on: 'body', x: ahead, y: -neck, svg: head(look, size) },
    crown: { on: 'head', x: brow, y: -bare * size, svg: hatted && resized(hatted, size) },
    flame: { on: 'head', x: 30, y: -24, svg: breath && cutout(breath), alpha: 0 },
    arrow: { on: 'handBack', svg: strung ? arrow() : undefined, alpha: 0 },
    hand: { on: 'body', x: reach + hold[0], y: hold[1] - grip },
    weapon: { on: 'hand', x: above[0], y: above[1], svg: paired ? undefined : svg(look) },
    palm: { on: 'hand', svg: palm },
    mount: { on: 'figure', svg: mount?.svg() },
  }
  return {
    parts,
    points: { ...points, point_attack: ['hand', ...tip] },
    animations: {
      tower_idle: idle([build.idle ?? 'calm', weapon.above ? 'floating' : 'calm', look.habit ?? 'calm']),
      tower_attack: attack(look.gesture ?? []),
      ...inManner(look.manner ?? build.manner ?? 'hearty'),
    },
  }
}

const body = (look: HeroLook, { fur, outline, dress, over }: Build): string =>
  torso(fur ? look.skin : look.colour, outline, dress(look)) + (over?.(look) ?? '')

const sized = (svg: string, size = 1): string => svg && `<g transform="scale(${size.toFixed(2)})">${svg}</g>`

const mirrored = (svg: string): string => `<g transform="scale(-1 1)">${svg}</g>`

const resized = (source: Cutout, by: number): string => cutout({ ...source, size: source.size * by })

export function head(look: HeroLook, size = 1): string {
  const source: HeadSource = heads[look.head]
  const dye = source.fur && { strokes: source.fur, colour: look.skin }
  const face =
    'icon' in source
      ? resized({ ...source, dye }, size) + sized(source.over ?? '', size)
      : sized(source.paint(look), size)
  return sized(worn(look, 'behind'), size) + face + sized(worn(look, 'head'), size)
}

/** What is worn there hides a plain cape, which hangs from a neck. */
function onBack(look: HeroLook, neck: number): string | undefined {
  const own = worn(look, 'back')
  return own || (look.cape && neck > 0 ? sized(cape(look.cape), neck / 27) : undefined)
}

const hats: Readonly<Record<string, Partial<Cutout>>> = {
  crown: { size: 50 },
  'top-hat': { size: 56 },
  'graduation-cap': { size: 66 },
  'military-helmet': {
    // Without its straps, which would hide a face.
    joint: [16, 12],
    size: 60,
    strokes: [
      [0, 0],
      [2, 5],
    ],
    turn: 16,
  },
  rose: { joint: [16, 25] },
  fire: { joint: [16, 27] },
  'red-envelope': { joint: [16, 28], size: 36 },
  'tanabata-tree': { joint: [16, 29], size: 58 },
  'christmas-tree': { joint: [16, 30], size: 46 },
}

const hat = (icon: string): Cutout => ({ icon, joint: [16, 22], size: 42, turn: -8, ...hats[icon] })

const halo = (colour: string): string => faded(jagged(12, 50, colour), 0.75) + glow(colour)

/** Where shots leave towards a side, from straight right over up and down; the left has the same ones mirrored. */
const rim = (degrees: number): readonly [string, number, number] => [
  'figure',
  Math.round(30 * Math.cos((degrees * Math.PI) / 180)),
  Math.round(-38 - 30 * Math.sin((degrees * Math.PI) / 180)),
]

const points: SkeletonSource['points'] = {
  point_floor: ['shadow', 0, 0],
  point_beattack: ['figure', 0, -38],
  point_blood: ['figure', 0, -98],
  point_pve_attack_fly_01: rim(0),
  point_pve_attack_fly_02: rim(22.5),
  point_pve_attack_fly_03: rim(45),
  point_pve_attack_fly_04: rim(67.5),
  point_pve_attack_fly_05: rim(90),
  point_pve_attack_fly_06: rim(-22.5),
  point_pve_attack_fly_07: rim(-45),
  point_pve_attack_fly_08: rim(-67.5),
  point_pve_attack_fly_09: rim(-90),
}
