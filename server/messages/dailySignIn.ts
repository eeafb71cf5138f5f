import { everydaysignin } from '@/modules/protocol/everydaysignin'
import { TotalSignInTableData } from '@/staticdata/funds'
import { settings } from '../../content/settings'
import { answering, DONE, REFUSED } from '../answering'
import { give } from '../bag'
import { did } from '../deeds'
import { roll, summed } from '../drops'
import type { Feature } from '../features'
import { kept } from '../kept'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'

// A prize for each day on which the player signs in. A day that is missed costs nothing: the same prize waits.

const NOTHING_TAKEN = { isReceive: false, isExtraReceive: false }

const signIn = kept('dailySignIn', () => ({ daysBefore: 0, ...NOTHING_TAKEN }))

function todayOf(role: Role) {
  const days = rowsOf(TotalSignInTableData)
  const { daysBefore } = signIn(role)
  return { round: Math.floor(daysBefore / days.length) + 1, row: days[daysBefore % days.length] }
}

function recordOf(role: Role) {
  const { round, row } = todayOf(role)
  const { isReceive, isExtraReceive } = signIn(role)
  return { signinRound: round, signinIndex: row.index, signinDay: row.day, isReceive, isExtraReceive }
}

const tellRecord = (role: Role): void =>
  tell(role, everydaysignin.Role_SynTotalSignInData, { totalsignin: recordOf(role) })

const messages = answering(everydaysignin, {
  __cs__p_role_totalsigninreceiveprize({ isPrize, isExtra }, { role }) {
    const state = signIn(role)
    const { round, row } = todayOf(role)
    const isFirst = !state.isReceive && !state.isExtraReceive
    const due = [
      isPrize && !state.isReceive && row.prizeID,
      isExtra && !state.isExtraReceive && row.extraPrizeID,
    ]
    const prize = summed(due.flatMap(dropId => (dropId ? roll(dropId) : [])))
    if (round > settings.total_signin_round_num.value || !prize.length) return REFUSED
    state.isReceive ||= isPrize
    state.isExtraReceive ||= isExtra
    give(role, prize)
    if (isFirst) did(role, 'signedIn')
    tellRecord(role)
    return { ...DONE, prize }
  },
})

export const feature: Feature = {
  messages,
  roleData: role => ({ totalsignin: recordOf(role) }),
  newDay(role) {
    const state = signIn(role)
    if (state.isReceive || state.isExtraReceive)
      Object.assign(state, NOTHING_TAKEN, { daysBefore: state.daysBefore + 1 })
    tellRecord(role)
  },
}
