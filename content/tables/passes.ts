import type { Drop } from '../../src/modules/item_datas/itemKinds'
import {
  ActivityBattlePassLevelRewardTableData,
  ActivityBattlePassLevelTableData,
  ActivityBattlePassRaffleCostInfoTableData,
  ActivityBattlePassRaffleInfoTableData,
  ActivityBattlePassTaskInfoTableData,
} from '../../src/staticdata/activityMatches'
import { type PassEdition, passEditions, passTasks, tokens } from '../passes'
import { Chest, diamonds, gold, rainbows, scrolls, stones } from '../prizes'
import { item, rows } from '../rows'
import { products } from '../shop'

const TOP_LEVEL = 20
const LEVEL_EXP = 1000
const MILESTONE = 5

const levels = Array.from({ length: TOP_LEVEL + 1 }, (_, level) => level)

/** The free and the advanced reward of a level. */
function rewardsOf(edition: PassEdition, level: number): [Drop[], Drop[]] {
  if (level === TOP_LEVEL) return [[item(Chest.golden)], [item(Chest.legend), diamonds(300)]]
  if (level && level % MILESTONE === 0) return [[item(Chest.silver)], [item(Chest.golden), diamonds(100)]]
  const free = [gold(300), tokens(edition, 1), stones(5), diamonds(10), tokens(edition, 1)]
  const advanced = [diamonds(60), tokens(edition, 3), stones(20), gold(2000), rainbows(10)]
  return [[free[level % MILESTONE]], [advanced[level % MILESTONE]]]
}

export const advancedPass = products(
  passEditions.map(({ id }) => ({ id, money: 3000, name: 'winter_pass_advanced' })),
)

export const passLevels = rows(
  ActivityBattlePassLevelTableData,
  passEditions.flatMap(({ id: activityID }) =>
    levels.slice(1).map(level => ({
      activityID,
      level,
      maxExp: LEVEL_EXP,
      upCost: [diamonds(50)],
      tagIndex: Number(level % MILESTONE === 0),
    })),
  ),
)

export const passRewards = rows(
  ActivityBattlePassLevelRewardTableData,
  passEditions.flatMap(edition =>
    levels.flatMap(level =>
      rewardsOf(edition, level).map((prize, needRecharge) => ({
        activityID: edition.id,
        rewardID: 2 * level + needRecharge + 1,
        needExp: level * LEVEL_EXP,
        needRecharge,
        prize,
      })),
    ),
  ),
)

export const passTaskRows = rows(
  ActivityBattlePassTaskInfoTableData,
  passEditions.flatMap(edition =>
    passTasks(edition).map(([{ id }, taskExp, isAdvanced]) => ({
      activityID: edition.id,
      taskID: id,
      taskExp,
      needRecharge: isAdvanced ? 1 : 0,
    })),
  ),
)

/** The special prizes of each round. They lie in opposite corners of the ring. */
const ROUNDS = [
  [item(Chest.magic), diamonds(200)],
  [item(Chest.legend), diamonds(400)],
]
const SPECIAL_SLOTS = [1, 9]

const withRing = passEditions.filter(({ ticket }) => ticket)

function ringOf({ id: activityID }: PassEdition, round: number, specials: readonly Drop[]) {
  const half = [gold(300), stones(5), diamonds(10), gold(600), rainbows(2), stones(10), scrolls(2)]
  const usual = half.map(drop => ({ ...drop, dropNum: drop.dropNum * round }))
  const prize = specials.flatMap(special => [special, ...usual])
  // A slot's text is its weight in the draw.
  const raffleInfo = prize.map((_, slot) => ({ text: SPECIAL_SLOTS.includes(slot + 1) ? '3' : '10' }))
  return { activityID, round, prize, raffleInfo, type: SPECIAL_SLOTS }
}

export const rings = rows(
  ActivityBattlePassRaffleInfoTableData,
  withRing.flatMap(edition => ROUNDS.map((specials, at) => ringOf(edition, at + 1, specials))),
)

export const ringCosts = rows(
  ActivityBattlePassRaffleCostInfoTableData,
  withRing.flatMap(edition =>
    ROUNDS.flatMap((_, at) => [
      { activityID: edition.id, round: at + 1, time: 1, costItem: [tokens(edition, at + 1)] },
      { activityID: edition.id, round: at + 1, time: 9, costItem: [tokens(edition, at + 2)] },
    ]),
  ),
)
