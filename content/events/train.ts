import { EventType } from '../../src/modules/activitys/EventType'
import { coinShop } from '../boardPrizes'
import { firstDays, inTurn, type When } from '../calendar'
import { type GameEvent, newStartNextTime } from '../gameEvent'
import { item } from '../rows'

export const TRAIN = 853040
export const FIRST_TRAIN = 853050
export const SHELL = 653004

export const shells = (count: number) => item(SHELL, count)

const train = (id: number, clientType: number, when: When): GameEvent => ({
  id,
  clientType,
  when,
  kind: 'LAYER_POS_LUCKDRAW',
  called: 'event_1040501',
  summonerLv: 7,
  rules: [['locomotive', 'train_rule_floors'], ['game-die', 'train_rule_likelier'], newStartNextTime],
  perWin: { prize: [shells(1)], times: 2 },
  parts: coinShop(id + 1, clientType + 1, shells),
})

export default [
  { ...train(TRAIN, EventType.train, inTurn('area6')), veteran: [shells(60)] },
  train(FIRST_TRAIN, EventType.firstTrain, firstDays(5, 10)),
] satisfies GameEvent[]
