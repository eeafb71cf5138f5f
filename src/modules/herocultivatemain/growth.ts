import type { StructSkillParam } from '@/staticdata/cells'
import type { ItemHeroLevelTableData } from '@/staticdata/heroes'

// The formulas of a hero's growth. The pages and the server both count with them, so a battle gets what a page promises.

/** In hundredths. */
export interface HeroAttribute {
  readonly type: number
  readonly value: number
}

export const ATTACK = 1
export const CRIT_DAMAGE = 4
export const ATTACK_PERCENT = 11

const PER_SKILL_LEVEL = 300

/** One entry for each type. */
export function summed(...parts: (readonly HeroAttribute[] | undefined)[]): HeroAttribute[] {
  const sums = new Map<number, number>()
  for (const { type, value } of parts.flatMap(part => part ?? []))
    sums.set(type, (sums.get(type) ?? 0) + value)
  return [...sums].map(([type, value]) => ({ type, value }))
}

/** The fixed amounts that formulas add in a battle. */
export const addedBy = (formulas: readonly Readonly<StructSkillParam>[]): HeroAttribute[] =>
  formulas.map(({ paramAttribute, paramAbs }) => ({ type: paramAttribute, value: 100 * paramAbs }))

/** What an effect that raises the attack by a share adds to it. */
export const attackShare = (gain: Readonly<StructSkillParam> | undefined): HeroAttribute[] =>
  gain?.paramAttribute === ATTACK ? [{ type: ATTACK_PERCENT, value: 10_000 * gain.paramMult }] : []

export const amountOf = (attributes: readonly HeroAttribute[] | undefined, type: number): number =>
  attributes?.reduce((sum, one) => sum + (one.type === type ? one.value : 0), 0) ?? 0

/** What a hero is worth by itself: by its level, and by those of the super skills that it has put on. */
export const ownFightValue = (
  level: ItemHeroLevelTableData | undefined,
  skillLevels: readonly number[],
): number => skillLevels.reduce((sum, one) => sum + PER_SKILL_LEVEL * one, level?.fightValue ?? 0)

/** The hero itself is one of its stack, and can't be spent. */
export const spareCards = (held: number): number => Math.max(0, held - 1)

/** How many of the missing cards piths stand in for. */
export const cardsFromPith = (missing: number, piths: number, perCard: number): number =>
  Math.max(0, Math.min(missing, Math.floor(piths / perCard)))
