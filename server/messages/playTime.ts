import { birthOf, isRealName } from '@/modules/activity_cid_testing/identity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { CERTIFIED, login } from '@/modules/protocol/login'
import { role as roleMessages } from '@/modules/protocol/role'
import { answering } from '../answering'
import { attribute, setAttribute } from '../attributes'
import type { Feature } from '../features'
import { openMatchOf } from '../matches/Match'
import { hasNoTimeLeft, isLimited, isToBeAsked, playedToday, secondsLeft } from '../playTime'
import { type Role, tell, worldOf } from '../roles'
import { after, now } from '../time'

/** Time to read why, before the session ends. */
const GRACE_MS = 60_000
/** Time to find one's identity card. */
const ANSWER_MS = 5 * 60_000
/** In seconds: a client says at least so often that the player is there. */
const LONGEST_SILENCE = 60

/** When the play time of those who play was last counted. */
const counted = new WeakMap<Role, number>()

function playTimeOf(role: Role) {
  if (!isLimited(role)) return {}
  return { bIndulge: true, indulgeTime: secondsLeft(role), indulgeDayOnlineTime: playedToday(role).seconds }
}

function count(role: Role): void {
  const since = counted.get(role)
  if (since === undefined || !isLimited(role)) return
  const passed = now() - since
  playedToday(role).seconds += Math.min(passed, LONGEST_SILENCE)
  counted.set(role, now())
  // Nobody plays on a closed page or a locked phone, but its clock has gone on.
  if (passed > LONGEST_SILENCE) tell(role, login.Role_SynIndulge, playTimeOf(role))
}

/** A battle may be fought to its end: whoever was sent away from it would lose it. */
function endIfOver(role: Role): void {
  if (!hasNoTimeLeft(role) || openMatchOf(role) || !counted.delete(role)) return
  const { present } = worldOf(role)
  const player = present.get(role)
  const isAsked = isToBeAsked(role)
  if (isAsked) {
    tell(role, login.Role_SynIndulge, playTimeOf(role))
    tell(role, login.Role_IndulgeArrivalTime, {})
  } else tell(role, login.Role_IndulgeLogout, {})
  after(
    isAsked ? ANSWER_MS : GRACE_MS,
    () => hasNoTimeLeft(role) && present.get(role) === player && player?.leave(),
  )
}

const messages = [
  ...answering(roleMessages, {
    // Of name and number only the birth date is kept, and a minor's stays as it was first given.
    __cs__p_role_updaterolecarddata({ cardid, cardname }, { role }) {
      const birth = isRealName(cardname) && birthOf(cardid, now() * 1000)
      if (birth && !attribute(role, Attr.ROLE_ATTR_INDULGE_BIRTH)) {
        count(role)
        setAttribute(role, Attr.ROLE_ATTR_INDULGE_BIRTH, Number(birth))
        // The count stops when the time is over. A minor who answers only then is sent offline by the next one.
        counted.set(role, now())
      }
      tell(role, login.Role_SynIndulge, playTimeOf(role))
      tell(role, login.Role_SetIndulgeBirth, { errorcode: birth ? 0 : 1 })
    },
  }),
  ...answering(login, {
    __cs__p_role_sorbeindulge: (_, { role }) => ({
      errorcode: attribute(role, Attr.ROLE_ATTR_INDULGE_BIRTH) ? CERTIFIED : 0,
    }),
  }),
]

export const feature: Feature = {
  messages,
  roleData: playTimeOf,
  welcome: role => void counted.set(role, now()),
  heartbeat(role) {
    count(role)
    endIfOver(role)
  },
  farewell(role) {
    count(role)
    counted.delete(role)
  },
  newDay(role) {
    if (counted.has(role)) counted.set(role, now())
    if (isLimited(role)) tell(role, login.Role_SynIndulge, playTimeOf(role))
  },
}
