import { summed } from '@/modules/herocultivatemain/growth'
import { ItemLegendGemStarTableData } from '@/staticdata/gems'
import { BattleArrayTableData } from '@/staticdata/towers'
import { type Fighter, fighterOf } from './fighters'
import { heroesOf, type MatchHero } from './heroes'
import { kept } from './kept'
import { gemsOf, wearGem, wornGem } from './legendGems'
import { tellLineUps } from './lineUpRecords'
import { tallyOf } from './matches/tallies'
import type { Role } from './roles'
import { rowsOf } from './tables'
import { int64Of, mapOfOne } from './wire'

// The teams of timed modes. Each has an array of its own, which holds its runes and its gem.

export const modeArray = (fightType: number, teamId = 0): number =>
  rowsOf(BattleArrayTableData).find(row => row.fightType === fightType && row.teamId === teamId)!.arrayID

/** So many different heroes, all of them the role's. */
export const isOwnTeam = (role: Role, ids: readonly number[], size: number): boolean =>
  ids.length === size && heroesOf(role).filter(({ id }) => ids.includes(id)).length === size

/** By array: the heroes that were chosen last. */
const lastTeams = kept('last mode teams', (): Record<number, readonly number[]> => ({}))

export function noteTeam(role: Role, arrayId: number, heroes: readonly number[]): void {
  lastTeams(role)[arrayId] = heroes
}

/** The team of this round; until it is chosen that of the round before, which the player has only to confirm. */
export const teamToShow = (
  role: Role,
  arrayId: number,
  chosen: readonly number[],
  barred: readonly number[],
): readonly number[] =>
  chosen.length ? chosen : (lastTeams(role)[arrayId] ?? []).filter(id => !barred.includes(id))

export const teamFighter = (
  role: Role,
  fightType: number,
  arrayId: number,
  heroes: readonly MatchHero[],
): Fighter => ({
  ...fighterOf(
    role,
    tallyOf(role, fightType),
    arrayId,
    heroes.map(({ id }) => id),
  ),
  heroes,
})

/** None for 0. False if the role has no such gem. */
export function giveGem(role: Role, arrayId: number, gemId: number): boolean {
  const isWorn = wearGem(role, arrayId, gemId)
  if (isWorn) tellLineUps(role)
  return isWorn
}

/** The gem of a fixed team: the role's own if they have it, else a new one. */
export function lentGem(role: Role, gemID: number): Fighter['gem'] {
  const own = gemsOf(role).find(({ stack }) => stack.id === gemID)
  return gemID ? { gemID, level: own?.stack.level ?? 1, star: own?.starRow.star ?? 1 } : undefined
}

/** For a fighter whose array wears none. */
export function withGem(fighter: Fighter, gem: Fighter['gem']): Fighter {
  const { gear } = fighter
  const row = rowsOf(ItemLegendGemStarTableData).find(
    ({ gemId, star }) => gemId === gem?.gemID && star === gem.star,
  )
  if (!row || !gear) return fighter
  return {
    ...fighter,
    heroes: fighter.heroes.map(hero => ({ ...hero, bonus: summed(hero.bonus, row.allAttr) })),
    gem,
    gear: { ...gear, pveFunctions: [...gear.pveFunctions, ...row.activeSkills] },
  }
}

export function gemMapOf(role: Role, arrayId: number) {
  const gem = wornGem(role, arrayId)
  if (!gem) return undefined
  const { id, uuid, level } = gem.stack
  return mapOfOne({ gemID: id, gemUUID: int64Of(uuid), level, star: gem.starRow.star })
}
