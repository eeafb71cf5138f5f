import { joined, onEvents } from '../events/course'
import { isDeclared, runOf } from '../events/runs'
import type { Feature } from '../features'
import { claim } from '../tasks'

// The tasks of events are counted and paid like all tasks, as long as the role takes part in a round.

onEvents(undefined, {
  ended: (role, { declared }) => (declared.tasks ?? []).flatMap(({ id }) => claim(role, id) ?? []),
})

export const feature: Feature = {
  taskRound(role, { id, activityID = 0 }) {
    if (!isDeclared(activityID)) return undefined
    const round = joined(role)[activityID]
    const run = round && runOf(activityID, round)
    const fromDay = run?.declared.tasks?.find(task => task.id === id)?.fromDay ?? 1
    return run && run.day >= fromDay ? run.begin : 0
  },
}
