import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { FriendRefusal, myfriend } from '@/modules/protocol/myfriend'
import { settings } from '../../content/settings'
import { answering, DONE } from '../answering'
import { attribute } from '../attributes'
import type { Feature } from '../features'
import { isOpenFor } from '../functions'
import {
  areAtOdds,
  blocks,
  cardOf,
  circle,
  findAll,
  findByShowId,
  isAround,
  isFriend,
  showIdOf,
} from '../people'
import type { Player } from '../player'
import { isResident, type Role, tell, worldOf } from '../roles'
import { now } from '../time'
import { mapOf } from '../wire'

const RECOMMENDED = 5

/** Residents have room for everybody. */
const isFull = (role: Role): boolean =>
  !isResident(role) && circle(role).friends.length >= settings.friend_max_friend_list_num.value

const listOf = (role: Role, others: readonly Role[]) =>
  mapOf(
    others.map(other => [
      showIdOf(other),
      { ...cardOf(other), applyTime: circle(role).applications[other.id] },
    ]),
  )

/** Answers a request about the role with a show id. `act` gives the error code, if there is one. */
const about =
  (act: (role: Role, other: Role, player: Player) => number | undefined) =>
  ({ showID }: { showID: string }, player: Player) => {
    const other = findByShowId(player.role, showID)
    if (!other) return { errorcode: FriendRefusal.nobody, showID }
    const errorcode = other === player.role ? FriendRefusal.oneself : act(player.role, other, player)
    return { errorcode, showID, friend: cardOf(other) }
  }

const messages = answering(myfriend, {
  __cs__p_friend_getgoodfriend: (_, { role }) => ({
    friends: listOf(role, findAll(role, circle(role).friends)),
  }),
  __cs__p_friend_getblacklist: (_, { role }) => ({
    blacklist: listOf(role, findAll(role, circle(role).blocked)),
  }),
  __cs__p_friend_getapplydata: (_, { role }) => ({
    applys: listOf(role, findAll(role, Object.keys(circle(role).applications))),
    recommends: listOf(role, recommendedTo(role)),
  }),
  __cs__p_friend_setapplyopen({ isOpen }, { role }) {
    circle(role).isOpen = isOpen
    return { isOpen }
  },
  __cs__p_friend_applyfriend: about(apply),
  __cs__p_friend_agreeapply: about((role, other) => {
    // They have asked each other, and the other was quicker.
    if (isFriend(role, other)) return 0
    if (!(other.id in circle(role).applications)) return FriendRefusal.noApplication
    return refusalOfPair(role, other) ?? befriend(other, role)
  }),
  __cs__p_friend_delapply: about((role, other) => refuse(role, other)),
  __cs__p_friend_delallapply(_, { role }) {
    for (const applicant of findAll(role, Object.keys(circle(role).applications))) refuse(role, applicant)
    circle(role).applications = {}
    return DONE
  },
  __cs__p_friend_delfriend: about(part),
  __cs__p_friend_addblacklist: about((role, other) => {
    const { blocked } = circle(role)
    if (blocks(role, other)) return FriendRefusal.already
    if (blocked.length >= settings.friend_max_black_list_num.value) return FriendRefusal.full
    blocked.push(other.id)
    return part(role, other)
  }),
  __cs__p_friend_delblacklist: about((role, other) => {
    circle(role).blocked = circle(role).blocked.filter(id => id !== other.id)
    return 0
  }),
})

function refusalOfPair(role: Role, other: Role): number | undefined {
  if (isFull(role)) return FriendRefusal.full
  if (isFriend(role, other)) return FriendRefusal.already
  if (blocks(role, other)) return FriendRefusal.blocked
  return isFull(other) ? FriendRefusal.othersFull : undefined
}

function apply(role: Role, other: Role, player: Player): number | undefined {
  const { applications, isOpen } = circle(other)
  if (attribute(role, Attr.ROLE_ATTR_SCORE) < settings.friend_add_score.value) return FriendRefusal.score
  const refusal = refusalOfPair(role, other)
  if (refusal) return refusal
  if (other.id in circle(role).applications) {
    // They have asked each other.
    player.afterReply(() => {
      befriend(role, other)
      tell(other, myfriend.Friend_BeAgreeApply, { friend: cardOf(role) })
    })
    return 0
  }
  // A player who is blocked doesn't learn of it.
  if (!isOpen || blocks(other, role)) return FriendRefusal.closed
  if (isResident(other)) player.afterReply(() => befriend(role, other))
  else if (!(role.id in applications)) {
    applications[role.id] = now()
    tell(other, myfriend.Friend_BeApplyFriend, { friend: { ...cardOf(role), applyTime: now() } })
  }
  return 0
}

/**
 * The applicant may ask again. It ends what either has asked of the other, as the applicant's client takes it. Whoever has
 * asked for nothing hears nothing: a friend would take it for the end.
 */
function refuse(role: Role, applicant: Role): undefined {
  const { applications } = circle(role)
  if (!(applicant.id in applications)) return
  delete applications[applicant.id]
  delete circle(applicant).applications[role.id]
  tell(applicant, myfriend.Friend_BeDelFriend, { showID: showIdOf(role) })
}

function befriend(applicant: Role, asked: Role): undefined {
  for (const [one, other] of [
    [applicant, asked],
    [asked, applicant],
  ]) {
    circle(one).friends.push(other.id)
    delete circle(one).applications[other.id]
  }
  tell(applicant, myfriend.Friend_BeAgreeApply, { friend: cardOf(asked) })
}

/** Ends their friendship, and what either has asked of the other. Who has neither hears nothing. */
function part(role: Role, gone: Role): undefined {
  const areTied = [
    isFriend(role, gone),
    role.id in circle(gone).applications,
    gone.id in circle(role).applications,
  ]
  if (!areTied.some(Boolean)) return
  for (const [one, other] of [
    [role, gone],
    [gone, role],
  ]) {
    circle(one).friends = circle(one).friends.filter(id => id !== other.id)
    delete circle(one).applications[other.id]
  }
  tell(gone, myfriend.Friend_BeDelFriend, { showID: showIdOf(role) })
}

/** Who hasn't come so far sees no requests. */
const hasUnlocked = (role: Role): boolean => isResident(role) || isOpenFor(role, EntranceId.friends)

/** Others with about as many trophies. One of them answers at once. */
function recommendedTo(role: Role): Role[] {
  const distance = (other: Role): number =>
    Math.abs(attribute(other, Attr.ROLE_ATTR_SCORE) - attribute(role, Attr.ROLE_ATTR_SCORE))
  const nearest = worldOf(role)
    .roles.filter(
      other =>
        other !== role &&
        circle(other).isOpen &&
        isAround(other) &&
        hasUnlocked(other) &&
        !isFull(other) &&
        !(role.id in circle(other).applications) &&
        !isFriend(role, other) &&
        !areAtOdds(role, other),
    )
    .sort((a, b) => distance(a) - distance(b))
  return [...new Set([...nearest.filter(isResident).slice(0, 1), ...nearest])].slice(0, RECOMMENDED)
}

export const feature: Feature = {
  messages,
  welcome(role) {
    const { applications, isOpen, blocked, friends } = circle(role)
    const blacklist = findAll(role, blocked).map(showIdOf)
    const applyNum = findAll(role, Object.keys(applications)).length
    tell(role, myfriend.Friend_SynLoginData, { applyNum, isOpen, blacklist })
    // Profiles and end screens ask who is a friend before the list was ever opened.
    tell(role, myfriend.Friend_GetGoodFriend, { friends: listOf(role, findAll(role, friends)) })
  },
  deleted(role) {
    for (const other of worldOf(role).roles) {
      const { friends, applications } = circle(other)
      if (friends.includes(role.id) || role.id in applications) part(role, other)
      circle(other).blocked = circle(other).blocked.filter(id => id !== role.id)
    }
  },
}
