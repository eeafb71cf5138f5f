import type { Drop } from '../src/modules/item_datas/itemKinds'
import {
  ActivityBraveTreasureDrawNumPrizeTableData,
  ActivityBraveTreasurePoolTableData,
  ActivityBraveTreasureTableData,
  ActivityLuckDrawGroupTableData,
  ActivityLuckDrawPoolTableData,
} from '../src/staticdata/activityDraws'
import type { Pictures } from '../tools/building/pictures'
import { icon } from './art/icons'
import { rows } from './rows'
import type { WordKey } from './words'

// Events of the kind BRAVE_TREASURE draw a group first, and then one of its prizes. `param1` is their free draws a day.

export interface PrizeGroup {
  /** In hundredths of a percent; those of a draw add up to 10,000. */
  readonly rate: number
  readonly drawing: string
  /** All are equally likely. */
  readonly prizes: readonly Drop[]
  /** What a tap tells of a group with several prizes. */
  readonly desc?: WordKey
  readonly isGrand?: boolean
  /** It comes with this draw at the latest. */
  readonly sureAt?: number
}

export interface GroupDraw {
  readonly activityID: number
  /** By the number of draws at once. */
  readonly costs: Readonly<Record<number, Drop>>
  /** In the order of the board; their ids count from 1. */
  readonly groups: readonly PrizeGroup[]
  /** By the number of draws in all. */
  readonly milestones: Readonly<Record<number, Drop>>
}

const groupIcon = (activityID: number, drawing: string): string =>
  `__dynamics/group_${activityID}_${drawing}.png`

export const groupPictures = ({ activityID, groups }: GroupDraw): Pictures =>
  Object.fromEntries(groups.map(({ drawing }) => [groupIcon(activityID, drawing), () => icon(drawing, 76)]))

/** `export const { costs, shown, odds, pools, milestones } = groupDrawRows(draw)`. */
export function groupDrawRows({ activityID, costs, groups, milestones }: GroupDraw) {
  const numbered = groups.map((group, at) => ({ ...group, id: at + 1, pool: activityID * 100 + at + 1 }))
  const byDraws = (drops: GroupDraw['costs']) =>
    Object.entries(drops).map(([draws, drop]) => [Number(draws), [drop]] as const)
  return {
    costs: rows(
      ActivityBraveTreasureTableData,
      byDraws(costs).map(([drawNum, cost]) => ({ activityID, drawNum, cost })),
    ),
    shown: rows(
      ActivityBraveTreasurePoolTableData,
      numbered.map(({ id, rate, drawing, prizes, desc, isGrand = false }) => ({
        activityId: activityID,
        groupId: id,
        order: id,
        groupIcon: groupIcon(activityID, drawing),
        rate,
        isGrand,
        ...(desc && { desc }),
        ...(prizes.length === 1 && { dropItem: prizes[0] }),
      })),
    ),
    odds: rows(
      ActivityLuckDrawGroupTableData,
      numbered.map(({ id, pool, rate, sureAt = 0 }) => ({
        activityID,
        group: id,
        pool,
        probability: rate,
        protectNum: sureAt,
      })),
    ),
    pools: rows(
      ActivityLuckDrawPoolTableData,
      numbered.flatMap(({ pool, prizes }) => prizes.map(prize => ({ pool, weight: 1, ...prize }))),
    ),
    milestones: rows(
      ActivityBraveTreasureDrawNumPrizeTableData,
      byDraws(milestones).map(([drawNum, prize]) => ({ activityID, drawNum, prize })),
    ),
  }
}
