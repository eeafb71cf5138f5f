import { TowerEffect } from '../../src/modules/battle/base/render/towerEffects'
import type { StructSkillParam } from '../../src/staticdata/cells'
import type { Effect, Skill } from '../skills'

export interface GearEntry {
  readonly id: number
  /** The rows of its skill. */
  readonly effects: readonly Effect[]
  /** What else its skill has: a clock, a shot, buffs. */
  readonly skill?: Skill
}

/** What players see a picture of. */
export interface ShownGear extends GearEntry {
  /** An icon's name. */
  readonly drawing: string
}

/** What heroes wear. Its effects go to each of their pieces. */
export interface Worn extends ShownGear {
  readonly attr?: StructSkillParam
  /** Absent: all heroes. */
  readonly job?: number
  /** The only one that has its effects. */
  readonly hero?: number
  /** Its effects do nothing elsewhere. */
  readonly onlyInRoguelike?: true
  /** The id of what takes its place where there is no rival whom it could reach. */
  readonly unrivalled?: number
}

export const gearIcon = (id: number): string => `ui/icon/gear/${id}.png`
export const SKILL_BANNER = 'ui/icon/gear/banner.png'

/** Of the entry's effect row at a place. */
export const effectIdOf = (entryId: number, place = 0): number => entryId * 10 + place

/** Animations that gear and bosses show. */
export const Sign = {
  born: TowerEffect.bornEffectID,
  levelUp: TowerEffect.levelUpID,
  merge: TowerEffect.merged,
  warning: 17021,
  doom: 17022,
  weakened: 17023,
  hexed: 17024,
  diceSquare: 17025,
  starSquare: 17026,
  warded: 17027,
} as const
