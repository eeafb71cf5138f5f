import { EventType } from '../../src/modules/activitys/EventType'
import { inTurn } from '../calendar'
import type { EventTask, GameEvent } from '../gameEvent'
import { goals } from '../goals'
import { diamonds, gold, rainbows, stones } from '../prizes'
import { item } from '../rows'
import { heroes } from '../skeletons/heroes'

export const JIGSAW = 854500
/** The first of the animations by which pieces are uncovered. */
const REVEALS = 15401001

const visit = { ...goals.come, finishCount: 1 }

/**
 * One for each piece. All count from the event's beginning, so the goals rise from picture to picture. None takes several
 * days, heroes below the top level or a victory: whoever comes late, has them all or never wins can still uncover them.
 */
const tasksOf = (layer: number): EventTask[] =>
  [
    {
      ...(layer === 1 ? visit : { ...goals.summon, finishCount: 40 * layer ** 2 }),
      prize: [gold(300 * layer)],
    },
    { ...goals.fight, finishCount: 1 + 2 * layer ** 2, prize: [stones(5 * layer)] },
    { ...goals.kill, finishCount: 300 * layer ** 2, prize: [diamonds(10 * layer)] },
    { ...goals.merge, finishCount: 30 * layer ** 2, prize: [gold(500 * layer)] },
    { ...goals.open, finishCount: 2 * layer ** 2, prize: [stones(3 * layer)] },
    { ...goals.collect, finishCount: 20 * layer ** 2, prize: [diamonds(5 * layer)] },
  ].map((task, at) => ({ ...task, id: JIGSAW + 10 * layer + at }))

/** What bursts out of each piece that is uncovered, and the prize for the whole picture. */
export const layers = [
  { figure: 'unicorn', prize: diamonds(100) },
  { figure: 'crescent-moon', prize: rainbows(20) },
  { figure: 'dragon', prize: item(heroes.dragon.id) },
].map((look, at) => ({
  ...look,
  layer: at + 1,
  tasks: tasksOf(at + 1),
  picture: `__dynamics/jigsaw_${at + 1}.png`,
  reveal: { id: REVEALS + at, name: `jigsaw${at + 1}` },
}))

export default [
  {
    id: JIGSAW,
    kind: 'LAYER_TASK',
    clientType: EventType.jigsaw,
    when: inTurn('hub'),
    summonerLv: 5,
    hub: { icon: 'puzzle-piece', order: 42 },
    tasks: layers.flatMap(({ tasks }) => tasks),
  },
] satisfies GameEvent[]
