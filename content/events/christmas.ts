import { ChristmasTask } from '../../src/modules/activity_christmas/ChristmasTask'
import { EventType } from '../../src/modules/activitys/EventType'
import { inTurn } from '../calendar'
import type { EventTask, GameEvent } from '../gameEvent'
import { goals } from '../goals'
import { diamonds, gold, stones } from '../prizes'

export const CHRISTMAS = 854600

const versus = { ...goals.win, clientType: ChristmasTask.versus }
const coop = { ...goals.cooperate, clientType: ChristmasTask.cooperation }

/** A video pays the prize of a battle task once more. */
const battles = [
  { ...versus, finishCount: 2, prize: [gold(500)] },
  { ...versus, finishCount: 5, prize: [diamonds(15)] },
  { ...coop, finishCount: 2, prize: [stones(5)] },
].map((task, at): EventTask => {
  const id = CHRISTMAS + 2 + at
  return { ...task, id, extraprizeID: id, extraByVideo: true }
})

const present: EventTask = {
  id: CHRISTMAS + 1,
  clientType: ChristmasTask.signUp,
  ...goals.visit,
  counts: 'client',
  finishCount: 1,
  prize: [diamonds(10)],
}

export const christmasTasks = [present, ...battles].map(
  (task): EventTask => ({ ...task, showType: 25, renews: 'daily' }),
)

export default [
  {
    id: CHRISTMAS,
    kind: 'TASK',
    clientType: EventType.christmas,
    when: inTurn('hub'),
    summonerLv: 4,
    hub: { icon: 'christmas-tree', order: 46 },
    tasks: christmasTasks,
  },
] satisfies GameEvent[]
