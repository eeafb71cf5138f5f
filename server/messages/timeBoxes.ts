import { mall } from '@/modules/protocol/mall'
import { Refusal } from '@/modules/protocol/Refusal'
import { TimeBoxTableData } from '@/staticdata/events'
import { answering, DONE, INVALID } from '../answering'
import { give } from '../bag'
import { did } from '../deeds'
import type { Feature } from '../features'
import { kept, keptDaily, owesNothing } from '../kept'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { now } from '../time'

// Free boxes that fill up with time.

/** By box: when the first of those that are not taken was, or will be, ready. */
const readyTimes = kept('timeBoxes', (): Record<number, number> => ({}))

const openedToday = keptDaily('timeBoxesToday', (): Record<number, number> => ({}), owesNothing)

const tellBoxes = (role: Role): void => tell(role, mall.Role_SynTimeBoxData, { timeboxData: boxesOf(role) })

const messages = answering(mall, {
  __cs__p_role_receivetimeboxprize({ positionID }, { role }) {
    const row = rowOf(TimeBoxTableData, positionID)
    if (!row) return INVALID
    const opened = openedToday(role)[row.id] ?? 0
    if (row.dayNum && opened >= row.dayNum) return { errorcode: Refusal.limit }
    const ready = readyAt(role, row)
    if (now() < ready) return { errorcode: Refusal.notReached }
    // Time in which it stood full brings nothing.
    readyTimes(role)[row.id] = Math.max(ready, now() - (row.maxNum - 1) * row.cdTime) + row.cdTime
    openedToday(role)[row.id] = opened + 1
    give(role, row.prize)
    // One of these boxes stands among the shop's chests, where tasks send the player to open one: so it counts for them.
    did(role, 'openedChest', { item: 0 })
    tellBoxes(role)
    return DONE
  },
})

export const feature: Feature = {
  messages,
  roleData: role => ({ timebox: boxesOf(role) }),
  newDay: tellBoxes,
}

const readyAt = (role: Role, { id, initNum, cdTime }: TimeBoxTableData): number =>
  readyTimes(role)[id] ?? role.created - (initNum - 1) * cdTime

const boxesOf = (role: Role) => ({
  boxs: rowsOf(TimeBoxTableData).map(row => ({
    positionID: row.id,
    boxID: row.id,
    nextPrizeTime: readyAt(role, row),
    dayNum: openedToday(role)[row.id],
  })),
})
