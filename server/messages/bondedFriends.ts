import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { deedfriend } from '@/modules/protocol/deedfriend'
import { Refusal } from '@/modules/protocol/Refusal'
import { ShareRankPrizeTableData } from '@/staticdata/events'
import type { Int64 } from '@/utils/Int64'
import { DAY_SECONDS } from '@/utils/localDay'
import { settings } from '../../content/settings'
import { answering, DONE, INVALID } from '../answering'
import { attribute } from '../attributes'
import { give } from '../bag'
import { did } from '../deeds'
import { roll } from '../drops'
import type { Feature } from '../features'
import { kept, keptDaily, owesNothing } from '../kept'
import { mailOwed } from '../owed'
import { cardOf, findAll, findByShowId } from '../people'
import { mailAll, paid, type Reached } from '../prizes'
import { type Role, tell, worldOf } from '../roles'
import { rowsOf } from '../tables'
import { advance, taskRules } from '../tasks'
import { now } from '../time'
import { int64Of, mapOf } from '../wire'

// New players who have come by somebody's link, and what that earns the one who shared it.

/** Only a role as new as this can be bound. */
const NEW_FOR = DAY_SECONDS
const VETERANS_FRIENDS = [12, 24, 33]

interface Bond {
  readonly id: string
  isSharePrize: boolean
  /** The ids of the rank prizes that are taken. */
  readonly rankPrizes: number[]
}

const bonds = kept('bonds', () => ({ master: '', friends: [] as Bond[] }))
const today = keptDaily('bond prizes', () => ({ given: 0 }), owesNothing)

/** Whose link has brought this role into the game. */
export const inviterOf = (role: Role): Role | undefined =>
  bonds(role).master ? worldOf(role).find(int64Of(bonds(role).master)) : undefined

interface Known {
  readonly bond: Bond
  readonly friend: Role
}

const addBond = (role: Role, { id }: Role) =>
  bonds(role).friends.push({ id, isSharePrize: false, rankPrizes: [] })

/**
 * Only the first ones count for the prizes of trophies: those who have brought some, then those with the most. So a friend who
 * looked in once takes nobody's place.
 */
function inOrder(known: readonly Known[]): Known[] {
  const hasPaid = ({ bond }: Known): number => Number(bond.rankPrizes.length > 0)
  const trophies = ({ friend }: Known): number => attribute(friend, Attr.ROLE_ATTR_MAX_SCORE)
  return known.toSorted((a, b) => hasPaid(b) - hasPaid(a) || trophies(b) - trophies(a))
}

const friendsOf = (role: Role): Known[] =>
  inOrder(bonds(role).friends.flatMap(bond => findAll(role, [bond.id]).map(friend => ({ bond, friend }))))

export const invitedBy = (role: Role): Role[] => friendsOf(role).map(({ friend }) => friend)

const placeOf = (role: Role, id: Int64): number =>
  friendsOf(role).findIndex(({ friend }) => id.equal(int64Of(friend.id)))

/** For the marks of trophies that the friend has reached. */
function rankPrizes(friend: Role, bond: Bond): Reached {
  const rows = rowsOf(ShareRankPrizeTableData).filter(
    row => attribute(friend, Attr.ROLE_ATTR_MAX_SCORE) >= row.conditionMaxScore,
  )
  return { prizes: rows.map(({ id, prize }) => ({ key: id, prize })), taken: bond.rankPrizes }
}

const messages = answering(deedfriend, {
  __cs__p_role_sharebindmaster({ masterID }, { role }) {
    const master = findByShowId(role, masterID)
    if (!master || master === role || bonds(master).master === role.id) return INVALID
    if (bonds(role).master) return { errorcode: Refusal.taken }
    if (now() > role.created + NEW_FOR || role.created < master.created) return { errorcode: Refusal.closed }
    if (friendsOf(master).length >= settings.share_max_player_num.value) return { errorcode: Refusal.full }
    bonds(role).master = master.id
    addBond(master, role)
    did(master, 'invited')
    for (const one of [role, master]) tellBonds(one)
    return DONE
  },

  __cs__p_role_sharereceiveshareprize({ shareRoleID }, { role }) {
    const bond = friendsOf(role)[placeOf(role, shareRoleID)]?.bond
    if (!bond) return INVALID
    if (bond.isSharePrize) return { errorcode: Refusal.taken }
    if (today(role).given >= settings.share_prize_day_num.value) return { errorcode: Refusal.limit }
    const prize = roll(settings.share_prize_id.value)
    bond.isSharePrize = true
    today(role).given++
    give(role, prize)
    tellBonds(role)
    return { prize }
  },

  __cs__p_role_sharereceiverankprize({ shareRoleID, prizeID }, { role }) {
    const place = placeOf(role, shareRoleID)
    const known = friendsOf(role)[place]
    if (!known || place >= settings.share_max_player_rank_num.value) return INVALID
    return {
      prizeID,
      ...paid(role, rankPrizes(known.friend, known.bond), prizeID, () => tellBonds(role)),
    }
  },
})

function tellBonds(role: Role): void {
  const { master } = bonds(role)
  const records = friendsOf(role).map(({ friend, bond: { isSharePrize, rankPrizes } }) => {
    const rankPrize = mapOf(rankPrizes.map(prize => [prize, 1] as const))
    return [int64Of(friend.id), { ...cardOf(friend), isSharePrize, rankPrize }] as const
  })
  tell(role, deedfriend.Role_SynShareData, {
    shareData: {
      masterID: int64Of(master || 0),
      daySharePrizeNum: today(role).given,
      friends: mapOf(records),
    },
  })
}

/** The friend is gone: what they have still to bring comes by mail. */
function settleBond(role: Role, gone: Role): void {
  const { friends } = bonds(role)
  const bond = friends.find(({ id }) => id === gone.id)
  if (!bond) return
  // Nobody finds a role that was just deleted.
  const place = inOrder([...friendsOf(role), { bond, friend: gone }]).findIndex(known => known.bond === bond)
  const counts = place < settings.share_max_player_rank_num.value
  mailOwed(role, 'entrance_deedFriend', bond.isSharePrize ? [] : roll(settings.share_prize_id.value))
  mailAll(role, 'entrance_deedFriend', () => (counts ? [rankPrizes(gone, bond)] : []))
  friends.splice(friends.indexOf(bond), 1)
  tellBonds(role)
}

export const feature: Feature = {
  messages,
  welcome: tellBonds,
  deleted(role) {
    const inviter = inviterOf(role)
    if (inviter) settleBond(inviter, role)
  },
  newDay: tellBonds,
  deed(role, { name }) {
    if (name === 'reachedScore' && bonds(role).master)
      for (const master of findAll(role, [bonds(role).master])) tellBonds(master)
  },
  veteran(role) {
    for (const place of VETERANS_FRIENDS) addBond(role, worldOf(role).residents[place])
    for (const rule of taskRules)
      if (rule.counts !== 'client' && rule.counts.deed === 'invited')
        advance(role, rule, VETERANS_FRIENDS.length)
  },
}
