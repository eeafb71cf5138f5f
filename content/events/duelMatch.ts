import { EventType, partType } from '../../src/modules/activitys/EventType'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import type { Activity, EventTask, GameEvent } from '../gameEvent'
import { diamonds, gold, rainbows, stones } from '../prizes'
import { item } from '../rows'
import { amongModes } from './arenas'

export const DUEL_TICKET = 655001

const tickets = (count: number) => item(DUEL_TICKET, count)
const where = { fightType: FightType.duelMatch }

const fought = { info: 'duel_match_task_fought', counts: { deed: 'fought', where } } as const
const waves = { info: 'duel_match_task_wave', counts: { deed: 'reachedWave', where } } as const
const bosses = {
  info: 'duel_match_task_bosses',
  counts: { deed: 'killed', where: { ...where, monsterType: MonsterType.boss } },
} as const

const tasks: EventTask[] = [
  {
    id: 855001,
    ...fought,
    info: 'duel_match_task_daily',
    finishCount: 1,
    renews: 'daily',
    prize: [tickets(1)],
  },
  { id: 855002, ...waves, finishCount: 10, prize: [gold(1500)] },
  { id: 855003, ...waves, finishCount: 20, prize: [diamonds(40), tickets(1)] },
  { id: 855004, ...bosses, finishCount: 20, prize: [rainbows(10)] },
  { id: 855005, ...fought, finishCount: 15, prize: [stones(40)] },
]

export const duelShop = {
  id: 855002,
  kind: 'RECHARGE',
  clientType: partType(EventType.duelMatch, 1),
  daily: true,
  gears: [
    { id: 855001, name: 'event_pack_free', prize: [tickets(1)] },
    { id: 855002, name: 'duel_match_pack_ticket', cost: [diamonds(40)], times: 3, prize: [tickets(1)] },
    {
      id: 855003,
      name: 'event_pack_middle',
      money: 600,
      prize: [tickets(3), diamonds(60)],
    },
  ],
} satisfies Activity

export const duelMatch = {
  id: 855001,
  kind: 'DUEL_MATCH',
  clientType: EventType.duelMatch,
  ...amongModes,
  order: 80,
  card: { colour: '#6a3fc4', host: 'berserker', picture: 'chains', motif: ['high-voltage', 'fire'] },
  rules: [
    ['smiling-face-with-horns', 'duel_match_rule_spirit'],
    ['castle', 'duel_match_rule_gate'],
    ['crossed-swords', 'duel_match_rule_power'],
    ['duel-ticket', 'duel_match_rule_ticket'],
    ['trophy', 'duel_match_rule_rank'],
  ],
  tasks,
  parts: [duelShop],
} satisfies GameEvent

export default [duelMatch]
