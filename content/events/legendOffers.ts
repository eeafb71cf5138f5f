import { EventType } from '../../src/modules/activitys/EventType'
import { always, inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'
import { diamonds } from '../prizes'

export const TOTAL_DAYS = 851200
export const SEVEN_DAYS = 851210
export const JOURNEY = 851220
export const PRIVILEGE = 851230

/** By then a player has the grade at which legends unlock. */
const condMaxScore = 300

export default [
  {
    id: TOTAL_DAYS,
    kind: 'TOTALDAYRECHARGE',
    clientType: EventType.chargeDays,
    when: inTurn('hub'),
    condMaxScore,
    /** So many cards of the chosen hero come with the final prize. */
    param1: 2,
    finishPrize: [diamonds(200)],
    hub: { icon: 'trident-emblem', order: 42 },
    rules: [
      ['crown', 'legend_offer_rule_choose'],
      ['spiral-calendar', 'total_day_rule_days'],
    ],
  },
  {
    id: SEVEN_DAYS,
    kind: 'EMPTY',
    clientType: EventType.legendWeek,
    when: always,
    condMaxScore,
    hub: { icon: 'dragon-face', order: 43 },
    rules: [
      ['crown', 'legend_offer_rule_choose'],
      ['game-die', 'seven_day_rule_draw'],
      ['spiral-calendar', 'seven_day_rule_sure'],
    ],
  },
  {
    id: JOURNEY,
    kind: 'NEWSTAGEREWARD',
    clientType: EventType.legendJourney,
    when: inTurn('hub'),
    condMaxScore,
    hub: { icon: 'compass', order: 44 },
  },
  { id: PRIVILEGE, kind: 'EMPTY', clientType: EventType.privilege, when: always },
] satisfies GameEvent[]
