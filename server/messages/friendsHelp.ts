import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { CondShareTableData } from '@/staticdata/events'
import { zoneOfId, zoneOfShownId } from '@/utils/zoneOfId'
import { answering } from '../answering'
import { attribute } from '../attributes'
import type { Feature } from '../features'
import { keptWeekly } from '../kept'
import { showIdOf } from '../people'
import type { Player } from '../player'
import { mailAll, mailLeft, paid } from '../prizes'
import { type Role, tell, worldOf } from '../roles'
import { rowsOf } from '../tables'
import { now, weekOf } from '../time'
import { int64Of, mapOf } from '../wire'
import { isOpen } from '../zones'

// A prize for bringing friends into the game in time, once a week.

const FROM_LEVEL = 3

interface Call {
  readonly beginTime: number
  readonly endTime: number
  bReceive: boolean
  /** Ids of the roles that came. */
  readonly guests: string[]
}

const answered = (_: Role, held: Record<number, Call>) => {
  const rows = rowsOf(CondShareTableData).filter(
    row => (held[row.id]?.guests.length ?? 0) >= row.finishPlayerNum,
  )
  return {
    prizes: rows.map(({ id, prize }) => ({ key: id, prize })),
    taken: {
      includes: (id: number) => !!held[id]?.bReceive,
      push(id: number) {
        held[id].bReceive = true
      },
    },
  }
}

/** One that began late in a week has its whole time all the same, and who has come for it still counts. */
function stillOpen(role: Role): Record<number, Call> {
  const lastWeeks = calls.of(role, weekOf() - 1) ?? {}
  const due = answered(role, lastWeeks).prizes.map(({ key }) => String(key))
  return Object.fromEntries(
    Object.entries(lastWeeks).filter(([id, { endTime }]) => now() < endTime && !due.includes(id)),
  )
}

const calls = keptWeekly('friendsHelp', stillOpen, mailLeft('entrance_friendHelp', answered))

/** Once one of last week is over, this week's may begin. */
function endLastWeeks(role: Role): void {
  for (const [id, { beginTime, endTime }] of Object.entries(calls(role)))
    if (endTime <= now() && weekOf(beginTime) < weekOf()) delete calls(role)[Number(id)]
}

/** Of calls that are over. */
function mailPrizes(role: Role): void {
  const { prizes, taken } = answered(role, calls(role))
  const over = prizes.filter(({ key }) => calls(role)[key].endTime <= now())
  mailAll(role, 'entrance_friendHelp', () => [{ prizes: over, taken }])
}

const messages = answering(roleMessages, {
  __cs__p_role_shareenter({ shareRoleID }, player) {
    const { role, account } = player
    const host = hostOf(player, shareRoleID)
    if (!host || account?.roles?.includes(host)) return
    const answered = openCalls(host).filter(
      ([row, { guests }]) => guests.length < row.finishPlayerNum && !guests.includes(role.id),
    )
    for (const [, { guests }] of answered) guests.push(role.id)
    if (answered.length) tellCalls(host)
  },
  __cs__p_role_condsharereceiveprize({ condShareID }, { role }) {
    if (!openCalls(role).some(([{ id }]) => id === condShareID)) return { errorcode: Refusal.closed }
    return paid(role, answered(role, calls(role)), condShareID, () => tellCalls(role))
  },
  __cs__p_role_showjumpweixinapp() {},
})

export const feature: Feature = {
  messages,
  roleData(role) {
    begin(role)
    return { condshare: callsOf(role) }
  },
  newDay(role) {
    mailPrizes(role)
    endLastWeeks(role)
    begin(role)
    tellCalls(role)
  },
  deed(role, { name }) {
    if (name !== 'reachedLevel' || Object.keys(calls(role)).length) return
    begin(role)
    tellCalls(role)
  },
}

/** Whose link it was. Who has long been playing in another zone stays there, and has come all the same. */
function hostOf({ game }: Player, id: string): Role | undefined {
  const zone = [zoneOfShownId(id), zoneOfId(id)].find(isOpen)
  return zone
    ? game.accounts.world(zone).roles.find(role => [role.id, showIdOf(role)].includes(id))
    : undefined
}

/** A veteran's friends are there at once. */
function begin(role: Role): void {
  if (attribute(role, Attr.ROLE_ATTR_LEVEL) < FROM_LEVEL) return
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
  tell(role, roleMessages.Role_SynCondShareData, { condshare: callsOf(role) })
}
