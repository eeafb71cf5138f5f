import { COMEBACK_TASKS } from '@/modules/activity_regression/comeback'
import { activity } from '@/modules/protocol/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import {
  ActivityOldRoleBackPrizeTableData,
  ActivityOldRoleBackSharePrizeTableData,
} from '@/staticdata/activityStages'
import { DAYS_AWAY } from '../../content/oldFriends'
import { attribute, setAttribute } from '../attributes'
import { absence } from '../events/calendar'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, rowsIn, runsOf } from '../events/runs'
import type { Feature } from '../features'
import { sendMail } from '../mailbox'
import { presence } from '../people'
import { paid } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { advance, taskRules } from '../tasks'
import { dayOf, startOf } from '../time'
import { mapOf } from '../wire'
import { invitedBy, inviterOf } from './bondedFriends'

// A player who was away for long is welcomed back: with a gift for each day, and with prizes for friends they bring.

const had = keptForRun('comeback', () => ({ days: [] as number[], scores: [] as number[] }), 'by its kind')

const dataOf = (role: Role, run: Run) => ({
  activityID: run.id,
  isOld: true,
  prizeData: mapOf(had(role, run).days.map(day => [day, { isReceive: true }])),
  friendScores: had(role, run).scores,
})

const tellGifts = (role: Role, run: Run): void =>
  tell(role, activity.Activity_SyncActivityOldRoleBackData, dataOf(role, run))

/** Its task is finished by the gift itself, also if that comes by mail at the end. */
function noteGift(role: Role, run: Run, day: number): void {
  had(role, run).days.push(day)
  for (const rule of taskRules)
    if (rule.clientType === COMEBACK_TASKS && rule.finishParam1 === day) advance(role, rule, rule.finishCount)
}

const gifts = (role: Role, run: Run) => ({
  prizes: rowsIn(run, ActivityOldRoleBackPrizeTableData)
    .filter(({ days }) => days <= run.day)
    .map(({ days, prize }) => ({ key: days, prize })),
  taken: {
    includes: (day: number) => had(role, run).days.includes(day),
    push: (day: number) => noteGift(role, run, day),
  },
})

onEvents('OLD_ROLE_BACK', { reached: gifts })

function mailFriendPrizes(role: Role, run: Run, reached: number): void {
  const { scores } = had(role, run)
  for (const { activityID, score, mailID, prize } of rowsOf(ActivityOldRoleBackSharePrizeTableData)) {
    if (activityID !== run.id || score > reached || scores.includes(score)) continue
    scores.push(score)
    sendMail(role, { mailID, annex: prize })
    tellGifts(role, run)
  }
}

function countFriend(inviter: Role, friend: Role, score: number): void {
  for (const run of runsOf(inviter, 'OLD_ROLE_BACK'))
    if (friend.created >= run.begin) mailFriendPrizes(inviter, run, score)
}

const messages = answeringIn('OLD_ROLE_BACK', activity, {
  __cs__p_activity_syncactivityoldrolebackdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_receiveactivityoldrolebackprize: ({ days }, role, run) =>
    paid(role, gifts(role, run), days, () => tellGifts(role, run)),
})

export const feature: Feature = {
  messages,
  dawn(role) {
    const days = absence(role)
    if (days.lastPlayed && dayOf() - days.lastPlayed > DAYS_AWAY) {
      days.returned = dayOf()
      // A server that went down with them has not noticed that they left.
      setAttribute(role, Attr.ROLE_ATTR_LOGOUTTIME, Math.max(presence(role).left, startOf(days.lastPlayed)))
    }
    days.lastPlayed = dayOf()
  },
  deed(role, { name, count }) {
    const inviter = inviterOf(role)
    if (name === 'reachedScore' && inviter) countFriend(inviter, role, count)
    // Who comes by the link may have played before they accept it.
    if (name === 'invited')
      for (const friend of invitedBy(role))
        countFriend(role, friend, attribute(friend, Attr.ROLE_ATTR_MAX_SCORE))
  },
  believes: (role, { clientType, finishParam1: day = 0 }) =>
    clientType === COMEBACK_TASKS && day
      ? runsOf(role, 'OLD_ROLE_BACK').some(run => had(role, run).days.includes(day))
      : undefined,
  veteran(role) {
    absence(role).returned = dayOf()
  },
}
