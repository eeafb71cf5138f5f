import { EQUIP_EXP } from '../src/modules/herocultivatemain/itemheroequip/equipRules'
import { equipment as effects, suits as suitEffects } from './gear/equipment'
import { weapons } from './gear/weapons'
import { Job } from './roster/terms'
import { heroes } from './skeletons/heroes'

// What heroes wear, and the relics that some of them own. Rows and pictures follow; the words are `item_name_<id>`.

export { EQUIP_EXP }
export const WHETSTONE = 622901
export const RELIC_SHARD = 622902
export const Crate = { plain: 622911, fine: 622912, suit: 622913 } as const

/** The hero level that opens each position: weapon, armour, helmet, boots. */
export const POSITION_LEVELS = [1, 3, 5, 7]
export const QUALITIES = [1, 2, 3, 4, 5]

export interface Piece {
  readonly id: number
  readonly pos: number
  readonly quality: number
  readonly drawing: string
  /** Absent: all heroes can wear it. */
  readonly job?: number
  /** What it does in a battle besides its attributes. */
  readonly effect?: number
  /** The sign of its suit. */
  readonly badge?: string
}

/** Each comes in all qualities, and the best has the effect. */
const kinds = [
  { pos: 1, job: Job.warrior, drawing: 'axe', effect: effects.mallet },
  { pos: 1, job: Job.mage, drawing: 'magic-wand', effect: effects.shell },
  { pos: 1, job: Job.archer, drawing: 'boomerang', effect: effects.tally },
  { pos: 1, job: Job.support, drawing: 'violin', effect: effects.anvil },
  { pos: 2, drawing: 'coat', effect: effects.torch },
  { pos: 3, drawing: 'military-helmet', effect: effects.gong },
  { pos: 4, drawing: 'hiking-boot', effect: effects.drum },
]

export const plainPieces: readonly Piece[] = kinds.flatMap(({ effect, ...kind }) =>
  QUALITIES.map(quality => ({
    ...kind,
    id: 622000 + 100 * kind.pos + 10 * (kind.job ?? 0) + quality,
    quality,
    effect: quality === QUALITIES.at(-1) ? effect.id : undefined,
  })),
)

/** One thing that a suit does for its hero. */
export interface SuitEffect {
  /** Of its function in a battle. */
  readonly id: number
  readonly pieces: number
  readonly resonance: number
  /** Percent of attack; absent for the suit's own effect. */
  readonly attack?: number
}

const SUIT_QUALITY = 4

export const suits = [
  { hero: heroes.king, own: suitEffects.royal, drawings: ['dagger', 'kimono', 'top-hat', 'womans-boot'] },
  {
    hero: heroes.genie,
    own: suitEffects.merchant,
    drawings: ['white-cane', 'sari', 'womans-hat', 'flat-shoe'],
  },
  {
    hero: heroes.dragon,
    own: suitEffects.phoenix,
    drawings: ['crossed-swords', 'safety-vest', 'rescue-workers-helmet', 'ice-skate'],
  },
  {
    hero: heroes.anubis,
    own: suitEffects.pharaoh,
    drawings: ['trident-emblem', 'running-shirt', 'crown', 'thong-sandal'],
  },
  {
    hero: heroes.twin,
    own: suitEffects.mirror,
    drawings: ['joystick', 't-shirt', 'goggles', 'roller-skate'],
  },
].map(({ hero, own, drawings }, at) => {
  const firstEffect = 822000 + 10 * at
  const pieces = drawings.map(
    (drawing, i): Piece => ({
      id: 622501 + 10 * at + i,
      pos: i + 1,
      quality: SUIT_QUALITY,
      drawing,
      badge: own.drawing,
    }),
  )
  const granted: SuitEffect[] = [
    { id: firstEffect, pieces: 2, resonance: 0, attack: 10 },
    { id: own.id, pieces: 4, resonance: 0 },
    { id: firstEffect + 1, pieces: 4, resonance: 1, attack: 15 },
    { id: firstEffect + 2, pieces: 4, resonance: 3, attack: 25 },
  ]
  return { id: own.id, heroId: hero.id, pieces, effects: granted }
})

export const allPieces: readonly Piece[] = [...plainPieces, ...suits.flatMap(suit => suit.pieces)]

/** The levels of each relic. */
export const RELIC_LEVELS = 10
/** What the second, third and fourth add once they are complete, in percent. */
export const RELIC_BONUS = { critRate: 5, critDamage: 30, attack: 20 }

/** Every hero that has a weapon owns four relics. The first is that weapon: once complete, it goes into battle. */
export const relics = Object.values(weapons).map(({ id, heroId, drawing }, at) => ({
  heroId,
  weaponId: id,
  items: [drawing, 'prayer-beads', 'ring', 'fleur-de-lis'].map((drawing, slot) => ({
    id: 622601 + 10 * at + slot,
    drawing,
  })),
}))
