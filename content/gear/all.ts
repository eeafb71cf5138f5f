import { duelSkills } from './duelSkills'
import type { GearEntry, Worn } from './entry'
import { equipment, suits } from './equipment'
import { type Gem, gems } from './gems'
import { type PlayerSkill, playerSkills } from './playerSkills'
import { type Rune, runes } from './runes'
import { attributesOf, type Trainer, trainers } from './trainers'
import { type Weapon, weapons } from './weapons'

export const allPlayerSkills: readonly PlayerSkill[] = Object.values(playerSkills)
export const allTrainers: readonly Trainer[] = Object.values(trainers)
export const allWeapons: readonly Weapon[] = Object.values(weapons)
export const allRunes: readonly Rune[] = Object.values(runes)
export const allGems: readonly Gem[] = Object.values(gems)
export const allWorn: readonly Worn[] = [...Object.values(equipment), ...Object.values(suits)]
export const allGear: readonly GearEntry[] = [
  allPlayerSkills,
  allTrainers,
  allWeapons,
  allRunes,
  allGems,
  allWorn,
  Object.values(duelSkills),
].flat()

/** What somebody brings into a battle besides their heroes. Plain data. */
export interface BattleGear {
  /** Of two that give a player skill, the later counts. */
  readonly pveFunctions: readonly number[]
  /** In hundredths, by type. Absent: no trainer. */
  readonly trainerData?: Readonly<Record<number, number>>
  readonly finalRunes: readonly { readonly runeId: number; readonly level: number }[]
  /** By the id of their hero. */
  readonly weapons: Readonly<Record<number, { readonly id: number; readonly level: number } | undefined>>
  /** By hero: the levels of its relics, for the end screen. */
  readonly relicLevels?: Readonly<Record<number, number>>
}

type AnyOf = <T>(list: readonly T[]) => T

/** The player skill and the trainer that a best score has earned: the latest, unless `choose` takes another. */
export function earnedGear(score: number, choose: AnyOf = list => list.at(-1)!): BattleGear {
  const earned = <T extends { from?: number }>(list: readonly T[]): T | undefined => {
    const open = list.filter(({ from }) => from !== undefined && from <= score)
    return open.length ? choose(open) : undefined
  }
  const trainer = earned(allTrainers)
  return {
    pveFunctions: [earned(allPlayerSkills), trainer].flatMap(entry => entry?.id ?? []),
    trainerData: trainer && attributesOf(trainer),
    finalRunes: [],
    weapons: {},
  }
}

/** From so many trophies on a robot has all kinds of gear. */
const WELL_EQUIPPED = 1000

/** For a robot of this score; without one, out of all that there is. */
export function drawGear(
  deck: readonly number[],
  anyOf: AnyOf,
  score = Number.POSITIVE_INFINITY,
): BattleGear {
  const earned = earnedGear(score, anyOf)
  if (score < WELL_EQUIPPED) return earned
  const worn = anyOf(allWorn.filter(entry => !entry.onlyInRoguelike))
  const gem = anyOf([true, false]) ? [anyOf(allGems).id] : []
  const armed = allWeapons.filter(({ heroId }) => deck.includes(heroId))
  return {
    ...earned,
    pveFunctions: [...earned.pveFunctions, worn.id, ...gem],
    finalRunes: [{ runeId: anyOf(allRunes).id, level: 1 }],
    weapons: Object.fromEntries(armed.map(({ heroId, id }) => [heroId, { id, level: 1 }])),
  }
}
