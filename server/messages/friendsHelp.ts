import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as messages } from '@/modules/protocol/role'
import { CondShareTableData } from '@/staticdata/events'
import { Int64 } from '@/utils/Int64'
import { answering } from '../answering'
import { attribute } from '../attributes'
import { give } from '../bag'
import type { Feature } from '../features'
import { mailOwed } from '../owed'
import type { Role } from '../roles'
import { keptWeekly, tell, worldOf } from '../roles'
import { rowsOf } from '../tables'
import { now } from '../time'
import { int64Of, mapOf } from '../wire'

// A prize for bringing friends into the game in time, once a week.

const FROM_SCORE = 100

interface Call {
  readonly beginTime: number
  readonly endTime: number
  bReceive: boolean
  /** Ids of the roles that came. */
  readonly guests: string[]
}

const calls = keptWeekly(
  'friendsHelp',
  (): Record<number, Call> => ({}),
  (role, held) => mailPrizes(role, held, () => true),
)

/** Of calls that are over, and have been answered in time. */
function mailPrizes(role: Role, held: Record<number, Call>, isOver: (call: Call) => boolean): void {
  for (const { id, finishPlayerNum, prize } of rowsOf(CondShareTableData)) {
    const call = held[id]
    if (!call || call.bReceive || !isOver(call) || call.guests.length < finishPlayerNum) continue
    call.bReceive = true
    mailOwed(role, 'entrance_friendHelp', prize)
  }
}

export const feature: Feature = {
  roleData(role) {
    begin(role)
    return { condshare: callsOf(role) }
  },
  newDay(role) {
    mailPrizes(role, calls(role), ({ endTime }) => endTime <= now())
    begin(role)
    tellCalls(role)
  },
  messages: answering(messages, {
    __cs__p_role_shareenter({ shareRoleID }, { role }) {
      const host = worldOf(role).roles.find(({ id }) =>
        [id, String(Int64.NumberToShowID(int64Of(id)))].includes(shareRoleID),
      )
      if (!host || host === role) return
      for (const [row, { guests }] of openCalls(host))
        if (guests.length < row.finishPlayerNum && !guests.includes(role.id)) guests.push(role.id)
      tellCalls(host)
    },
    __cs__p_role_condsharereceiveprize({ condShareID }, { role }) {
      const [row, call] = openCalls(role).find(([{ id }]) => id === condShareID) ?? []
      if (!row || !call) return { errorcode: Refusal.closed }
      if (call.guests.length < row.finishPlayerNum) return { errorcode: Refusal.notReached }
      call.bReceive = true
      give(role, row.prize)
      tellCalls(role)
      return { errorcode: 0, prize: row.prize }
    },
    __cs__p_role_showjumpweixinapp() {},
  }),
}

/** A veteran's friends are there at once. */
function begin(role: Role): void {
  if (attribute(role, Attr.ROLE_ATTR_MAX_SCORE) < FROM_SCORE) return
  for (const { id, lastTime, finishPlayerNum } of rowsOf(CondShareTableData)) {
    const friends = role.kind === 'veteran' ? worldOf(role).residents.slice(0, finishPlayerNum) : []
    calls(role)[id] ??= {
      beginTime: now(),
      endTime: now() + lastTime,
      bReceive: false,
      guests: friends.map(friend => friend.id),
    }
  }
}

const openCalls = (role: Role) =>
  rowsOf(CondShareTableData)
    .map(row => [row, calls(role)[row.id]] as const)
    .filter(([, call]) => call && !call.bReceive && now() < call.endTime)

function callsOf(role: Role) {
  const headOf = (id: string) => {
    const guest = worldOf(role).find(id)
    return [int64Of(id), { headID: guest ? attribute(guest, Attr.ROLE_ATTR_HEADID) : 0 }] as const
  }
  return {
    condshares: mapOf(
      openCalls(role).map(([{ id }, { guests, ...call }]) => [
        id,
        { ...call, players: mapOf(guests.map(headOf)) },
      ]),
    ),
  }
}

function tellCalls(role: Role): void {
  tell(role, messages.Role_SynCondShareData, { condshare: callsOf(role) })
}
