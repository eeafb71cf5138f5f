import { FightType } from '@/modules/battle/base/fightTypes'
import type { Drop } from '@/modules/item_datas/itemKinds'
import {
  ItemLegendGemLevelTableData,
  ItemLegendGemStarTableData,
  ItemLegendGemTableData,
} from '@/staticdata/gems'
import { SpecialRightsValueTableData } from '@/staticdata/shop'
import { BattleArrayTableData } from '@/staticdata/towers'
import { type Stack, stacksOf } from './bag'
import { kept } from './kept'
import { lineUps } from './lineUps'
import type { Role } from './roles'
import { rowOf, rowsOf } from './tables'

// A role's legend gems. A gem's level is that of its stack.

export const gemData = kept('legendGems', () => ({
  /** By gem; one that is absent has a single star. */
  stars: {} as Record<number, number>,
  /** By array: the gem that it wears. */
  worn: {} as Record<number, number>,
}))

export interface HeldGem {
  readonly stack: Stack
  readonly levelRow: ItemLegendGemLevelTableData
  readonly starRow: ItemLegendGemStarTableData
}

export function heldGem(role: Role, stack: Stack | undefined): HeldGem | undefined {
  if (!stack || !rowOf(ItemLegendGemTableData, stack.id)) return undefined
  const star = gemData(role).stars[stack.id] ?? 1
  return {
    stack,
    levelRow: rowsOf(ItemLegendGemLevelTableData).find(
      row => row.gemId === stack.id && row.level === stack.level,
    )!,
    starRow: rowsOf(ItemLegendGemStarTableData).find(row => row.gemId === stack.id && row.star === star)!,
  }
}

export const gemsOf = (role: Role): HeldGem[] => stacksOf(role).flatMap(stack => heldGem(role, stack) ?? [])

/**
 * Whether the array wears the usual gem until the player sets another one. No gem serves two teams of the guilds' league.
 */
const beginsWithUsual = ({ canDefine, fightType, teamId }: BattleArrayTableData): boolean =>
  canDefine ||
  fightType === FightType.unionWarBoss ||
  fightType === FightType.kingsLeague ||
  (fightType === FightType.foreverResound && teamId === 1)

/**
 * That of the usual line-up. Who has just made another one the usual goes on with the gem that the latest before it wore.
 */
function usualId(role: Role): number | undefined {
  const { worn } = gemData(role)
  const { chosen, before } = lineUps(role)
  const ordinary = rowsOf(BattleArrayTableData).filter(({ canDefine }) => canDefine)
  const others = [...before, ...ordinary.map(({ arrayID }) => arrayID)]
  return worn[chosen] ?? others.map(id => worn[id]).find(Boolean)
}

function wornId(role: Role, arrayId: number): number | undefined {
  const row = rowsOf(BattleArrayTableData).find(({ arrayID }) => arrayID === arrayId)
  // No page gives a gem to the three line-ups of a league match.
  if (row?.arrayGroup) return usualId(role)
  return gemData(role).worn[arrayId] ?? (row && beginsWithUsual(row) ? usualId(role) : undefined)
}

export function wornGem(role: Role, arrayId: number): HeldGem | undefined {
  const gemId = wornId(role, arrayId)
  return gemId ? gemsOf(role).find(({ stack }) => stack.id === gemId) : undefined
}

/** Gives an array this gem, or none for 0. False if the role has no such gem to wear. Call `tellLineUps` after it. */
export function wearGem(role: Role, arrayId: number, gemId: number): boolean {
  const isWearable =
    rowOf(ItemLegendGemTableData, gemId)?.canWear && stacksOf(role).some(({ id }) => id === gemId)
  if (gemId && !isWearable) return false
  gemData(role).worn[arrayId] = gemId
  return true
}

/** What the role's gems add to a prize, unpaid. `right` is one of `GemRight`. */
export const gemPrize = (role: Role, right: number): Drop[] =>
  gemsOf(role)
    .flatMap(({ starRow }) => rowOf(SpecialRightsValueTableData, starRow.rightValIds[0]) ?? [])
    .flatMap(({ rights, prize }) => (rights === right ? prize : []))

/** An array's gem, as matches and profiles tell of it. */
export function gemOfFighter(role: Role, arrayId: number) {
  const gem = wornGem(role, arrayId)
  return gem && { gemID: gem.stack.id, level: gem.stack.level, star: gem.starRow.star }
}
