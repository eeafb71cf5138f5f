import { EventType } from '@/modules/activitys/EventType'

/** By client type: the server's key of a fund, the show type of its tasks, and what of the role they ask about. */
export const TASK_FUNDS = {
  [EventType.growthFund]: { key: 1, showType: 11, measure: 'maxScore' },
  [EventType.heroFund]: { key: 2, showType: 26, measure: 'maxScore' },
  [EventType.summonerFund]: { key: 3, showType: 33, measure: 'level' },
} as const

export const taskFundOf = (clientType: number) => TASK_FUNDS[clientType as keyof typeof TASK_FUNDS]
