import { festivalTask } from './festivalTasks'
import type { Activity } from './gameEvent'
import { diamonds, gold } from './mall'
import { item } from './rows'
import type { TaskRule } from './tasks'

export const WINTER_PASS = 856_100
export const SNOW_TICKET = 656_002

export const tickets = (count: number) => item(SNOW_TICKET, count)

const daily = (task: TaskRule): TaskRule => ({ ...task, renews: 'daily', cdTime: 86_400 })

/** Each with its pass experience, and whether it is only for who has the advanced pass. */
export const passTasks: readonly (readonly [task: TaskRule, exp: number, isAdvanced?: boolean])[] = [
  [daily(festivalTask(856_101, 'come', 1, gold(100))), 500],
  [daily(festivalTask(856_102, 'fight', 3, gold(200))), 500],
  [daily(festivalTask(856_103, 'merge', 30, tickets(1))), 500],
  [festivalTask(856_104, 'win', 10, tickets(2)), 3000],
  [festivalTask(856_105, 'cooperate', 5, tickets(2)), 2500],
  [festivalTask(856_106, 'open', 5, diamonds(20)), 2000],
  [festivalTask(856_107, 'raise', 3, diamonds(20)), 2000],
  [festivalTask(856_108, 'summon', 200, tickets(5)), 3000, true],
]

export const winterPass: Activity = {
  id: WINTER_PASS,
  kind: 'BATTLEPASS',
  clientType: 10115,
  /** The product that unlocks the advanced pass. */
  param1: WINTER_PASS,
  rules: [
    ['snowman', 'winter_rule_exp'],
    ['ticket', 'winter_rule_lottery'],
    ['alarm-clock', 'winter_rule_end'],
  ],
  tasks: passTasks.map(([task]) => task),
  veteran: [tickets(30)],
}
