import { EventType } from '../../src/modules/activitys/EventType'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import type { Drop } from '../../src/modules/item_datas/itemKinds'
import { WAVE_BOSSES } from '../coopWaves'
import type { EventTask, GameEvent } from '../gameEvent'
import { diamonds, gold, rainbows, stones } from '../prizes'
import { type TaskDrawing, taskIcon } from '../tasks'
import type { WordKey } from '../words'
import { amongModes } from './arenas'

// The timed modes that two partners play.

export const BOUNTY_GROUP = 827001
export const LANTERN = 627001

const inHunts = { fightType: FightType.huntingRace }

const task = (
  id: number,
  info: WordKey,
  drawing: TaskDrawing,
  counts: EventTask['counts'],
  finishCount: number,
  prize: Drop,
): EventTask => ({
  id,
  info,
  task_achieventment_icon: taskIcon(drawing),
  counts,
  finishCount,
  prize: [prize],
})

export const hunt = {
  id: 827005,
  kind: 'HUNTINGMATCH',
  clientType: EventType.hunt,
  ...amongModes,
  order: 20,
  card: { colour: '#3f9b45', host: 'hunter', picture: 'postal-horn', motif: ['paw-prints', 'herb'] },
  summonerLv: 3,
  param2: 24,
  paramVec1: WAVE_BOSSES,
  rules: [
    ['bow-and-arrow', 'hunting_pve_text_rules'],
    ['red-heart', 'hunt_rule_lives'],
    ['wrapped-gift', 'hunt_rule_best'],
  ],
  tasks: [
    task(827001, 'hunt_task_fought', 'handshake', { deed: 'fought', where: inHunts }, 1, gold(500)),
    task(827002, 'hunt_task_fought', 'handshake', { deed: 'fought', where: inHunts }, 8, diamonds(40)),
    task(827003, 'hunt_task_killed', 'crossed-swords', { deed: 'killed', where: inHunts }, 1000, stones(20)),
    task(
      827004,
      'hunt_task_bosses',
      'ogre',
      { deed: 'killed', where: { ...inHunts, monsterType: MonsterType.boss } },
      20,
      rainbows(10),
    ),
  ],
} satisfies GameEvent

/** What its buffs are drawn as. */
export const buffDrawings = { attack: 'flexed-biceps', icicles: 'snowflake' } as const

export const coopEvent = {
  id: 827006,
  kind: 'COOPERATION',
  clientType: 24,
  ...amongModes,
  order: 30,
  card: {
    colour: '#d8478f',
    host: 'dumpling',
    picture: 'red-paper-lantern',
    motif: ['fireworks', 'sparkles'],
  },
  rules: [
    ['handshake', 'coop_event_rule_teams'],
    ['flexed-biceps', 'coop_event_rule_buffs'],
    ['red-paper-lantern', 'coop_event_rule_lanterns'],
  ],
} satisfies GameEvent

export const bounty = {
  id: 827007,
  kind: 'CLIENTUSE',
  clientType: EventType.bounty,
  ...amongModes,
  order: 70,
  card: { colour: '#cf7426', host: 'gunner', picture: 'ogre', motif: ['scroll', 'money-bag'] },
  param1: BOUNTY_GROUP,
  rules: [
    ['ogre', 'txt_boss_reward_order_help1'],
    ['handshake', 'txt_boss_reward_order_help2'],
    ['money-bag', 'txt_boss_reward_order_help3'],
  ],
} satisfies GameEvent

export default [hunt, coopEvent, bounty]
