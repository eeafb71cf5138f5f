import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { type PTCL_T_Role_TotalSignIn, SendEveryDaySignIn } from '@/modules/protocol/everydaysignin'
import { setting } from '@/modules/utils/setting'
import { TotalSignInTableDataUtils } from '@/modules/utils/weekSignIn'
import type { TotalSignInTableData } from '@/staticdata/funds'
import { single } from '@/utils/single'
import { VOTotalSignInData } from './VOTotalSignInData'

const SignInDay = { come: 1, notDue: 2, otherWeek: 3 } as const

/** The daily sign-in. It changes only when the server says so. */
export class VoEveryDaySignInControl extends Dispatcher<'SIGN_IN_CHANGE'> {
  static readonly getInstance = single(() => new VoEveryDaySignInControl())

  private readonly role = perRole(() => ({ record: undefined as VOTotalSignInData | undefined }))

  recieveTotalSignInData(record: PTCL_T_Role_TotalSignIn): void {
    this.role.record = new VOTotalSignInData(record)
    this.event('SIGN_IN_CHANGE')
  }

  get voTotalSignInData(): VOTotalSignInData | undefined {
    return this.role.record
  }

  /** After its last round it is withdrawn. */
  get isOver(): boolean {
    const rounds = setting('total_signin_round_num')
    return (this.role.record?.signinRound ?? 0) > rounds
  }

  /** Whether the player is offered it. */
  get isOpen(): boolean {
    return (
      !this.isOver && NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(FunctionId.signIn)
    )
  }

  /** Today is the last day of the last round: tomorrow there is no sign-in any more. */
  get isLastDay(): boolean {
    const { record } = this.role
    if (!record || record.signinRound < setting('total_signin_round_num')) return false
    const { signinIndex, signinDay, m_vecTableDataByIndex: week } = record
    return signinDay === week.length && !TotalSignInTableDataUtils.getThisWeeksSignInData(signinIndex + 1)
  }

  getTotalSignInTableDataByIndexAndDay(week: number, day: number): TotalSignInTableData | undefined {
    return TotalSignInTableDataUtils.getThisWeeksSignInDataByIndexAndDay(week, day)
  }

  /** One of `SignInDay`. Today is no longer due once either of its prizes is taken. */
  isSignIn(week: number, day: number): number {
    const { record } = this.role
    if (week !== record?.signinIndex) return SignInDay.otherWeek
    const isTaken = day === record.signinDay && (record.isReceive || record.m_isExtraReceive)
    return day > record.signinDay || isTaken ? SignInDay.notDue : SignInDay.come
  }

  isEveryDaySignInRedPoint(): boolean {
    const { record } = this.role
    return !!record && this.isOpen && this.isSignIn(record.signinIndex, record.signinDay) === SignInDay.come
  }

  requestC_Role_TotalSignInReceivePrize(isPrize: boolean, isExtra: boolean): void {
    SendEveryDaySignIn.__cs__p_role_totalsigninreceiveprize({ isPrize, isExtra })
  }
}
