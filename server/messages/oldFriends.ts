import { FRIEND_IS_FULL, ReturnTasks, Side } from '@/modules/activity_old_friends/sides'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { DAILY_POINTS } from '@/modules/task/taskKinds'
import {
  OldFriendActiveInviteTableData,
  OldFriendActiveSumActivityTableData,
  OldFriendBackActivityTableData,
  OldFriendBackRechargeTableData,
  OldFriendBackSignTableData,
} from '@/staticdata/events'
import { TaskTableData } from '@/staticdata/home'
import { DateUtils } from '@/utils/DateUtils'
import { INVITER_LEVEL, RETURN_DAYS, REUNION_HEART } from '../../content/oldFriends'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { answering } from '../answering'
import { attribute } from '../attributes'
import { countOf, give, take } from '../bag'
import { did, unnoticed } from '../deeds'
import { roll } from '../drops'
import { absence } from '../events/calendar'
import type { Feature } from '../features'
import { kept, keptFor } from '../kept'
import { cardOf, findByShowId, showIdOf } from '../people'
import { claimOne, mailAll, mailLeft, type Reached } from '../prizes'
import { type Role, tell } from '../roles'
import { seasonEnd, seasonNumber } from '../seasons'
import { rowOf, rowsOf } from '../tables'
import { taskPrizes, tellTasks } from '../tasks'
import { purchasesOf } from '../till'
import { dayOf, now, startOf } from '../time'

// A player who comes back after a while is a returning player; everybody else invites them, anew in each season.

const newReturn = () => ({ signDays: [] as number[], isBind: false, activityReward: [] as number[] })

const returns = kept('old friends: returns', () => ({
  untilDay: 0,
  turn: 0,
  /** Bought in former returns, so this one has neither the cheaper cards nor the task for them. */
  hadAllCards: false,
  ...newReturn(),
}))

const newInvitations = () => ({
  shared: false,
  sumActivity: 0,
  activityReward: [] as number[],
  beBindNumber: 0,
  bindReward: [] as number[],
})

type Invitations = ReturnType<typeof newInvitations>

const friendPrizes = (_: Role, { beBindNumber, bindReward }: Invitations) => ({
  prizes: rowsOf(OldFriendActiveInviteTableData)
    .filter(({ id }) => beBindNumber >= id)
    .map(({ id, prize }) => ({ key: id, prize })),
  taken: bindReward,
})

const activityPrizes = (_: Role, { sumActivity, activityReward }: Invitations) => ({
  prizes: rowsOf(OldFriendActiveSumActivityTableData)
    .filter(({ score }) => sumActivity >= score)
    .map(({ id, prize }) => ({ key: id, prize })),
  taken: activityReward,
})

const invitations = keptFor(
  'old friends: invitations',
  seasonNumber,
  newInvitations,
  mailLeft('entrance_oldFriends', friendPrizes, activityPrizes),
)

const heartPrizes = (role: Role) => ({
  prizes: rowsOf(OldFriendBackActivityTableData)
    .filter(({ cost }) => cost.every(({ dropID, dropNum }) => countOf(role, dropID) >= dropNum))
    .map(({ id, prize }) => ({ key: id, prize })),
  taken: returns(role).activityReward,
})

/** Whoever comes back is welcome. Only who has played for a while invites others. */
function sideOf(role: Role): number {
  if (dayOf() < returns(role).untilDay) return Side.returning
  return attribute(role, Attr.ROLE_ATTR_LEVEL) < INVITER_LEVEL ? Side.none : Side.active
}

function tellFriends(role: Role): void {
  const { turn, signDays, isBind, activityReward, untilDay } = returns(role)
  const type = sideOf(role)
  tell(role, roleMessages.Role_SyncOldFriendData, {
    type,
    endTime: type === Side.returning ? startOf(untilDay) : seasonEnd(role),
    backData: { turn, signDays, isBind, activityReward },
    activeData: { ...invitations(role), myCode: showIdOf(role) },
  })
}

/** Each can be bought once. */
const cheaperCardsOf = (role: Role): number =>
  rowsOf(OldFriendBackRechargeTableData).filter(({ rechargeID }) => purchasesOf(role, rechargeID).total)
    .length

export function beginReturn(role: Role): void {
  const state = returns(role)
  const cards = cheaperCardsOf(role)
  Object.assign(state, newReturn(), {
    turn: state.turn + 1,
    untilDay: dayOf() + RETURN_DAYS,
    hadAllCards: cards === rowsOf(OldFriendBackRechargeTableData).length,
  })
  unnoticed(() => take(role, [item(REUNION_HEART, countOf(role, REUNION_HEART))]))
  tellTasks(role)
  did(role, 'reachedCheaperCards', { count: cards })
  tellFriends(role)
}

function endReturn(role: Role): void {
  const tasks = rowsOf(TaskTableData)
    .filter(isReturnTask)
    .map(({ id }) => id)
  mailAll(role, 'entrance_oldFriends', () => [taskPrizes(role, tasks), heartPrizes(role)])
  returns(role).untilDay = 0
  tellTasks(role)
}

const isReturnTask = ({ clientType }: { clientType?: number }): boolean =>
  clientType === ReturnTasks.gifts || clientType === ReturnTasks.cards

function pay(role: Role, rewards: readonly Drop[]) {
  give(role, rewards)
  tellFriends(role)
  return { errCode: 0, rewards }
}

function claim(role: Role, side: number, list: Reached, id: number) {
  if (sideOf(role) !== side) return { errCode: Refusal.closed }
  const rewards = claimOne(role, list, id)
  if (typeof rewards === 'number') return { errCode: rewards }
  tellFriends(role)
  return { errCode: 0, rewards }
}

function inviterOf(role: Role, code: string): Role | undefined {
  const friend = findByShowId(role, code.trim())
  return friend && sideOf(friend) === Side.active ? friend : undefined
}

const discountOf = (id: number) => rowsOf(OldFriendBackRechargeTableData).find(row => row.rechargeID === id)

const messages = answering(roleMessages, {
  __cs__p_role_oldfriendshare(_, { role }) {
    if (sideOf(role) !== Side.active) return { errCode: Refusal.closed }
    if (invitations(role).shared) return { errCode: Refusal.taken }
    invitations(role).shared = true
    return pay(role, roll(settings.active_olayer_share_reward.value))
  },

  __cs__p_role_oldfriendgetbindnumberreward: ({ index }, { role }) =>
    claim(role, Side.active, friendPrizes(role, invitations(role)), index),

  __cs__p_role_oldfriendgetsumactivityreward: ({ index }, { role }) =>
    claim(role, Side.active, activityPrizes(role, invitations(role)), index),

  __cs__p_role_oldfriendgetbindplayerinfo({ code }, { role }) {
    const friend = sideOf(role) === Side.returning && inviterOf(role, code)
    if (!friend) return { errCode: Refusal.invalid }
    const { showID, nickName, headID, headUrl, headFrameID } = cardOf(friend)
    const head = { headId: headID, headURL: headUrl, headFrame: headFrameID }
    return { errCode: 0, code: showID, showRoleId: showID, nickname: nickName, ...head }
  },

  __cs__p_role_oldfriendbind({ code }, { role }) {
    const friend = inviterOf(role, code)
    if (sideOf(role) !== Side.returning) return { errCode: Refusal.closed }
    if (returns(role).isBind) return { errCode: Refusal.taken }
    if (!friend) return { errCode: Refusal.invalid }
    if (rowsOf(OldFriendActiveInviteTableData).every(({ id }) => invitations(friend).beBindNumber >= id))
      return { errCode: FRIEND_IS_FULL }
    returns(role).isBind = true
    invitations(friend).beBindNumber++
    tellFriends(friend)
    return pay(role, roll(settings.return_player_bound_reward.value))
  },

  __cs__p_role_oldfriendsign({ dayIndex }, { role }) {
    const { signDays } = returns(role)
    const row = rowOf(OldFriendBackSignTableData, dayIndex)
    const today = Number(DateUtils.formater(now() * 1000, 'YYYYMMDD'))
    if (sideOf(role) !== Side.returning) return { errCode: Refusal.closed }
    if (signDays.includes(today)) return { errCode: Refusal.taken }
    if (!row || dayIndex !== signDays.length + 1) return { errCode: Refusal.invalid }
    signDays.push(today)
    return pay(role, row.prize)
  },

  __cs__p_role_oldfriendactivityget: ({ index }, { role }) =>
    claim(role, Side.returning, heartPrizes(role), index),
})

export const feature: Feature = {
  messages,
  welcome: tellFriends,
  newDay(role) {
    const { untilDay } = returns(role)
    if (untilDay && untilDay <= dayOf()) endReturn(role)
    // A veteran counts as returned on its first day, but begins as one who invites.
    if (absence(role).returned === dayOf() && dayOf(role.created) < dayOf()) beginReturn(role)
    else tellFriends(role)
  },
  deed(role, deed) {
    if (deed.name === 'recharged' && discountOf(deed.recharge))
      did(role, 'reachedCheaperCards', { count: cheaperCardsOf(role) })
    const isActivity = deed.name === 'gained' && deed.item === DAILY_POINTS && sideOf(role) === Side.active
    if (isActivity) invitations(role).sumActivity += deed.count
    if (isActivity || deed.name === 'reachedLevel') tellFriends(role)
  },
  taskRound(role, task) {
    if (!isReturnTask(task)) return undefined
    // They last until `endReturn` has seen them.
    if (!returns(role).untilDay || sideOf(role) === Side.none) return 0
    if (task.clientType === ReturnTasks.cards) return returns(role).hadAllCards ? 0 : 1
    return returns(role).turn
  },
  veteran(role) {
    Object.assign(invitations(role), { beBindNumber: 1, sumActivity: 160 })
  },
  refusesRecharge(role, { id }, count) {
    const discount = discountOf(id)
    if (!discount) return false
    return sideOf(role) !== Side.returning || purchasesOf(role, id).total + count > discount.rechargeNum
  },
}
