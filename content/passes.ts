import { EventType } from '../src/modules/activitys/EventType'
import type { Drop } from '../src/modules/item_datas/itemKinds'
import { DAY_SECONDS } from '../src/utils/localDay'
import { festivalTask } from './festivalTasks'
import type { Activity } from './gameEvent'
import type { GoalName } from './goals'
import { diamonds, Good, gold } from './prizes'
import { item } from './rows'
import type { TaskRule } from './tasks'
import type { WordKey } from './words'

// The passes of the seasons. All have the same track of levels; their tickets, tasks and looks differ.

export interface PassEdition {
  /** Also the product that unlocks its advanced pass. Its tasks have the ids that follow. */
  readonly id: number
  readonly clientType: number
  readonly called: WordKey
  /** The drawing beside its first rule. */
  readonly drawing: string
  /** Its ring of prizes takes these. One without a ring pays scrolls in their place. */
  readonly ticket?: number
  /** Its larger tasks: what to do, and how often. */
  readonly goals: readonly (readonly [GoalName, finishCount: number])[]
}

export const SNOW_TICKET = 656002
export const PETAL_TICKET = 656006

export const winter: PassEdition = {
  id: 856100,
  clientType: EventType.winterPass,
  called: 'entrance_winterPass',
  drawing: 'snowman',
  ticket: SNOW_TICKET,
  goals: [
    ['win', 10],
    ['cooperate', 5],
    ['open', 5],
    ['beActive', 300],
  ],
}

/** They follow each other, while the winter pass belongs to the anniversary. */
export const seasons: readonly PassEdition[] = [
  {
    id: 856600,
    clientType: EventType.springPass,
    called: 'entrance_springPass',
    drawing: 'cherry-blossom',
    ticket: PETAL_TICKET,
    goals: [
      ['collect', 100],
      ['win', 8],
      ['earn', 5000],
      ['open', 5],
    ],
  },
  {
    id: 856620,
    clientType: EventType.summerPass,
    called: 'entrance_summerPass',
    drawing: 'watermelon',
    goals: [
      ['cooperate', 5],
      ['win', 8],
      ['open', 5],
      ['signIn', 1],
    ],
  },
  {
    id: 856640,
    clientType: EventType.autumnPass,
    called: 'entrance_autumnPass',
    drawing: 'maple-leaf',
    goals: [
      ['open', 8],
      ['win', 8],
      ['cooperate', 5],
      ['donate', 5],
    ],
  },
  {
    id: 856660,
    clientType: EventType.lanternPass,
    called: 'entrance_lanternPass',
    drawing: 'red-paper-lantern',
    goals: [
      ['win', 12],
      ['cooperate', 5],
      ['open', 5],
      ['kill', 300],
    ],
  },
]

export const passEditions: readonly PassEdition[] = [winter, ...seasons]

export const tokens = ({ ticket }: PassEdition, count: number): Drop => item(ticket ?? Good.scroll, count)

const daily = (task: TaskRule): TaskRule => ({ ...task, renews: 'daily', cdTime: DAY_SECONDS })

/** Each with its pass experience, and whether it is only for whoever has the advanced pass. */
export function passTasks(
  edition: PassEdition,
): readonly (readonly [task: TaskRule, exp: number, isAdvanced?: boolean])[] {
  const { id, goals } = edition
  const prizes = [tokens(edition, 2), tokens(edition, 2), diamonds(20), diamonds(20)]
  // Who comes daily reaches the last level, even if one of these can't be done: some players have no guild.
  const exp = [4000, 3500, 3000, 3000]
  return [
    [daily(festivalTask(id + 1, 'come', 1, gold(100))), 500],
    [daily(festivalTask(id + 2, 'fight', 3, gold(200))), 500],
    [daily(festivalTask(id + 3, 'merge', 30, tokens(edition, 1))), 500],
    ...goals.map(
      ([goal, count], at) => [festivalTask(id + 4 + at, goal, count, prizes[at]), exp[at]] as const,
    ),
    [festivalTask(id + 8, 'summon', 200, tokens(edition, 5)), 3000, true],
  ]
}

export const passActivity = (edition: PassEdition): Activity => ({
  id: edition.id,
  kind: 'BATTLEPASS',
  clientType: edition.clientType,
  called: edition.called,
  param1: edition.id,
  rules: [
    [edition.drawing, 'winter_rule_exp'],
    ...(edition.ticket ? [['wrapped-gift', 'winter_rule_lottery'] as const] : []),
    ['alarm-clock', 'winter_rule_end'],
  ],
  tasks: passTasks(edition).map(([task]) => task),
  veteran: edition.ticket ? [tokens(edition, 30)] : undefined,
})
