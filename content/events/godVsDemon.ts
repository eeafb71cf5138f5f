import { EventType } from '../../src/modules/activitys/EventType'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { TaskShow } from '../../src/modules/task/taskKinds'
import { chests } from '../chests'
import { type Activity, type EventTask, type GameEvent, newStartNextTime } from '../gameEvent'
import { heroCards, heroIds } from '../heroes'
import { diamonds, gold, rainbows, stones } from '../prizes'
import { item } from '../rows'
import { WANTED } from '../saleIcons'
import { amongModes } from './arenas'

/** What its battles pay, and its exchange takes. */
export const FEATHER = 60

const feathers = (count: number) => item(FEATHER, count)
const where = { fightType: FightType.godVsDemon }

/** Tasks of one `order` are shown one after the other. Each pays twice as many feathers as it asks for deeds, and ten. */
const chain = (order: number, task: Pick<EventTask, 'info' | 'counts'>, goals: number[]): EventTask[] =>
  goals.map((finishCount, at) => ({
    ...task,
    id: 855100 + 10 * order + at,
    showType: TaskShow.godVsDemon,
    order,
    finishCount,
    prize: [feathers(10 + 2 * finishCount)],
  }))

const packs: Activity = {
  id: 855011,
  kind: 'RECHARGE',
  clientType: EventType.godPacks,
  gears: [
    {
      id: 855011,
      name: 'event_pack_small',
      money: 100,
      prize: [feathers(30), diamonds(20)],
    },
    {
      id: 855012,
      name: 'event_pack_middle',
      money: 600,
      times: 3,
      prize: [feathers(100), diamonds(60)],
    },
    {
      id: 855013,
      name: 'event_pack_large',
      money: 3000,
      times: 3,
      prize: [feathers(400), diamonds(300), rainbows(10)],
    },
  ],
}

const tasks: Activity = {
  id: 855013,
  kind: 'EMPTY',
  clientType: EventType.godTasks,
  tasks: [
    ...chain(1, { info: 'god_vs_demon_task_fought', counts: { deed: 'fought', where } }, [1, 10, 25]),
    ...chain(2, { info: 'god_vs_demon_task_won', counts: { deed: 'won', where } }, [3, 8, 15]),
    ...chain(3, { info: 'god_vs_demon_task_merged', counts: { deed: 'merged', where } }, [30, 80]),
  ],
}

const exchange: Activity = {
  id: 855014,
  kind: 'EXCHANGE',
  clientType: EventType.godExchange,
  veteran: [feathers(200)],
  goods: [
    { id: 1, goods: heroCards('sun'), price: feathers(300), total: 1, icon: WANTED },
    { id: 2, goods: heroCards('reaper'), price: feathers(300), total: 1, icon: WANTED },
    { id: 3, goods: item(chests.magic.id), price: feathers(200), total: 2 },
    { id: 4, goods: diamonds(30), price: feathers(40), total: 5 },
    { id: 5, goods: stones(10), price: feathers(25), total: 10 },
    { id: 6, goods: gold(300), price: feathers(10) },
  ],
}

export const godVsDemon = {
  id: 855010,
  kind: 'GOD_VS_DEMON',
  clientType: EventType.godVsDemon,
  ...amongModes,
  order: 90,
  card: {
    colour: '#c98a1c',
    host: 'sphinx',
    picture: 'balance-scale',
    motif: ['dove', 'fire'],
  },
  rules: [
    ['castle', 'god_vs_demon_rule_guild'],
    ['balance-scale', 'god_vs_demon_rule_teams'],
    ['glowing-star', 'god_vs_demon_rule_points'],
    ['trophy', 'god_vs_demon_rule_rank'],
    newStartNextTime,
  ],
  parts: [packs, tasks, exchange],
} satisfies GameEvent

/**
 * The gods' team and the demons', each with the item of its gem. Whoever takes the side with extra points is to win as often
 * as others: between robots the gods win 61, 45 and 48 % at hero levels 9, 12 and 15. Measure again after changing one.
 */
export const sides = [
  { heroes: heroIds('sun', 'genie', 'lion', 'elf', 'wizard'), gem: 625702 },
  { heroes: heroIds('reaper', 'phantom', 'ox', 'fox', 'frog'), gem: 625704 },
]

export default [godVsDemon]
