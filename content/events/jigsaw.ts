import { inTurn } from '../calendar'
import type { EventTask, GameEvent } from '../gameEvent'
import { goals } from '../goals'
import { diamonds, gold, rainbows, stones } from '../prizes'
import { item } from '../rows'

export const JIGSAW = 854_500
/** The first of the animations by which pieces are uncovered. */
const REVEALS = 15_401_001

/** One for each piece. All count from the event's beginning, so the goals rise from picture to picture. */
const tasksOf = (layer: number): EventTask[] =>
  [
    { ...goals.come, finishCount: 2 * layer - 1, prize: [gold(300 * layer)] },
    { ...goals.fight, finishCount: 3 * layer ** 2, prize: [stones(5 * layer)] },
    { ...goals.winAny, finishCount: 2 * layer ** 2, prize: [diamonds(10 * layer)] },
    { ...goals.merge, finishCount: 30 * layer ** 2, prize: [gold(500 * layer)] },
    { ...goals.open, finishCount: 2 * layer ** 2, prize: [stones(3 * layer)] },
    { ...goals.raise, finishCount: 2 * layer - 1, prize: [diamonds(5 * layer)] },
  ].map((task, at) => ({ ...task, id: JIGSAW + 10 * layer + at }))

export const layers = [
  {
    sky: ['#7fd4ff', '#ffe9b8'],
    land: '#58b957',
    drawings: ['unicorn', 'rainbow', 'tulip'],
    prize: diamonds(100),
  },
  {
    sky: ['#27307a', '#b06ad9'],
    land: '#2d4f8f',
    drawings: ['man-mage', 'crescent-moon', 'mushroom'],
    prize: rainbows(20),
  },
  {
    sky: ['#ff7a59', '#ffd66b'],
    land: '#8a4a3a',
    drawings: ['dragon', 'volcano', 'gem-stone'],
    prize: item(106, 1),
  },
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
    clientType: 15401,
    when: inTurn('hub'),
    summonerLv: 5,
    hub: { icon: 'puzzle-piece', order: 42 },
    tasks: layers.flatMap(({ tasks }) => tasks),
  },
] satisfies GameEvent[]
