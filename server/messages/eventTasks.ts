import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import type { EventTask } from '../../content/gameEvent'
import { attribute } from '../attributes'
import { onEvents } from '../events/course'
import { joined } from '../events/joined'
import { isDeclared, type Run, runOf } from '../events/runs'
import type { Feature } from '../features'
import type { Reached } from '../prizes'
import type { Role } from '../roles'
import { advance, taskPrizes, taskRules } from '../tasks'
import { paidBefore } from '../till'
import { dayOf, startOf } from '../time'

// The tasks of events are counted and paid like all tasks, as long as the role takes part in a round.

const tasksOf = (role: Role, { declared: { tasks = [] } }: Run, isMeant = (_: EventTask) => true): Reached =>
  taskPrizes(
    role,
    tasks.filter(isMeant).map(({ id }) => id),
  )

onEvents(undefined, {
  // A player who joins in the middle of a day, by reaching its level, has come on that day too, and what they have paid
  // counts.
  began(role, { id, begin }) {
    const hasCome = attribute(role, Attr.ROLE_ATTR_DAY_REFRESH_TIME) === startOf(dayOf())
    for (const rule of taskRules) {
      const deed = rule.activityID === id && rule.counts !== 'client' && rule.counts.deed
      if (deed === 'came' && hasCome) advance(role, rule, 1)
      if (deed === 'recharged') advance(role, rule, paidBefore(role, begin))
    }
  },
  reached: (role, run) => tasksOf(role, run),
  // Each evening, so that the mail names the event and not the player's usual tasks.
  reachedToday: (role, run) => tasksOf(role, run, ({ renews }) => renews === 'daily'),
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
