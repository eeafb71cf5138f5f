import type { PTCL_T_Role_TotalSignIn } from '@/modules/protocol/everydaysignin'
import { TotalSignInTableDataUtils } from '@/modules/utils/weekSignIn'
import type { TotalSignInTableData } from '@/staticdata/funds'

/** How far the player has come with the daily sign-in. */
export class VOTotalSignInData {
  readonly signinRound: number
  /** The week within the round. */
  readonly signinIndex: number
  readonly signinDay: number
  readonly isReceive: boolean
  readonly m_isExtraReceive: boolean
  /** The days of that week. */
  readonly m_vecTableDataByIndex: readonly TotalSignInTableData[]

  constructor(record: PTCL_T_Role_TotalSignIn) {
    this.signinRound = record.signinRound
    this.signinIndex = record.signinIndex
    this.signinDay = record.signinDay
    this.isReceive = record.isReceive
    this.m_isExtraReceive = record.isExtraReceive
    this.m_vecTableDataByIndex = TotalSignInTableDataUtils.getThisWeeksSignInData(record.signinIndex) ?? []
  }
}
