import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { TaskTableData } from '@/staticdata/home'
import type { EventTask } from '../../content/gameEvent'
import { attribute } from '../attributes'
import { roll } from '../drops'
import { nameOf, onEvents } from '../events/course'
import { joined } from '../events/joined'
import { type Purchase, roundsOfOrder } from '../events/purchases'
import { isDeclared, keptForRun, type Run, runOf } from '../events/runs'
import type { Feature } from '../features'
import { owesNothing } from '../kept'
import { mailOwed } from '../owed'
import type { Reached } from '../prizes'
import type { Role } from '../roles'
import { rowOf } from '../tables'
import { advance, taskOf, taskPrizes, taskRules } from '../tasks'
import { paidBefore } from '../till'
import { dayOf, startOf } from '../time'

// The tasks of events are counted and paid like all tasks, as long as the role takes part in a round.

/** In cents, as the tasks have counted it to the end. What is ordered in a round and paid later may still reach a goal. */
const paidIn = keptForRun('paid for event tasks', () => ({ money: 0 }), owesNothing)

const countMoney = ({ counts }: EventTask): boolean => counts !== 'client' && counts.deed === 'recharged'

function countPurchase(role: Role, purchase: Purchase): void {
  for (const run of roundsOfOrder(role, purchase)) {
    const tasks = run.declared.tasks?.filter(countMoney) ?? []
    if (!tasks.length || joined(role)[run.id]?.begin === run.begin) continue
    const paid = paidIn(role, run)
    const before = paid.money
    paid.money += purchase.count
    const reached = tasks.filter(({ finishCount }) => before < finishCount && finishCount <= paid.money)
    mailOwed(
      role,
      nameOf(run),
      reached.flatMap(({ id }) => roll(rowOf(TaskTableData, id)!.prizeID)),
    )
  }
}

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
  ended(role, run) {
    const counts = run.declared.tasks?.filter(countMoney).map(({ id }) => taskOf(role, id)?.taskCount ?? 0)
    if (counts?.length) paidIn(role, run).money = Math.max(...counts)
  },
  reached: (role, run) => tasksOf(role, run),
  // Each evening, so that the mail names the event and not the player's usual tasks.
  reachedToday: (role, run) => tasksOf(role, run, ({ renews }) => renews === 'daily'),
})

export const feature: Feature = {
  deed(role, deed) {
    if (deed.name === 'recharged') countPurchase(role, deed)
  },
  taskRound(role, { id, activityID = 0 }) {
    if (!isDeclared(activityID)) return undefined
    const round = joined(role)[activityID]
    const run = round && runOf(activityID, round)
    const fromDay = run?.declared.tasks?.find(task => task.id === id)?.fromDay ?? 1
    return run && run.day >= fromDay ? run.begin : 0
  },
}
