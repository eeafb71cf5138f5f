/*
 * Describes one lucky wheel: its rules, its eight prizes and the extra prizes for the number of
 * turns. `LUCK_RAFFLE` serves as the raffle's id, its pool's id and the milestones' activity id.
 * The weights of the wheel add up to 100, so each reads as a percentage: 2 for the 100 diamonds,
 * 30 for the 200 gold.
 */
import {
  ActivityLuckRafflePoolTableData,
  ActivityLuckRaffleTableData,
  ActivityLuckRaffleTotalNumTableData,
} from '../../src/staticdata/activityDraws'
import { LUCK_RAFFLE } from '../events/luckRaffle'
import { heroCards } from '../heroes'
import { coopCards, diamonds, gold, rainbows, stones } from '../prizes'
import { rows } from '../rows'

export const raffles = rows(ActivityLuckRaffleTableData, [
  {
    id: LUCK_RAFFLE,
    dayNum: 4,
    cdTime: 60,
    replenishCost: [diamonds(10)],
    luckRafflePoolID: LUCK_RAFFLE,
  },
])

/** Clockwise from the top of the wheel. */
export const wheel = rows(
  ActivityLuckRafflePoolTableData,
  [
    { weight: 2, prize: [diamonds(100)] },
    { weight: 30, prize: [gold(200)] },
    { weight: 12, prize: [stones(5)] },
    { weight: 20, prize: [diamonds(5)] },
    { weight: 4, prize: [rainbows(5)] },
    { weight: 12, prize: [coopCards(1)] },
    { weight: 10, prize: [gold(800)] },
    { weight: 10, prize: [heroCards('rabbit', 2)] },
  ].map((row, at) => ({ luckRafflePoolID: LUCK_RAFFLE, prizeID: at + 1, ...row })),
)

/**
 * The totals rise from row to row, and only the last one, at 24, is marked as the grand prize.
 */
export const milestones = rows(
  ActivityLuckRaffleTotalNumTableData,
  [
    { totalNum: 3, prize: [gold(1000)] },
    { totalNum: 8, prize: [diamonds(80)] },
    { totalNum: 15, prize: [rainbows(20)] },
    { totalNum: 24, prize: [heroCards('lion')], grandPrize: true },
  ].map(row => ({ activityID: LUCK_RAFFLE, ...row })),
)
