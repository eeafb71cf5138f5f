import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import { EventType } from '@/modules/activitys/EventType'
import type { SignState } from '@/modules/activitys/kit/signDay'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Activity_SyncSignInData } from '@/modules/protocol/activity'
import { ActivitySignInPrizeTableDataUtils } from '@/modules/utils/signIn'
import type { ActivitySignInPrizeTableData } from '@/staticdata/activityStages'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'

/** Client types. */
export const Track = { free: EventType.signInGifts, premium: EventType.signInTrack } as const

export const daysOf = ({ m_atyID }: VOActivityInfo): readonly ActivitySignInPrizeTableData[] =>
  ActivitySignInPrizeTableDataUtils.getActivityData(m_atyID) ?? []

export const termsOf = ({ m_atyID }: VOActivityInfo) =>
  ActivitySignInPrizeTableDataUtils.getSignInData(m_atyID)!

export const getTimeLine = ({ m_beginTime, endTime }: VOActivityInfo): string =>
  `${TimeUtils.formater14(m_beginTime)} - ${TimeUtils.formater14(endTime - 1)}`

/** The days that are signed on each track. */
export class VoSignInSendGiftsControl extends ActivityRecords<PTCL_S_Activity_SyncSignInData> {
  static readonly getInstance = single(() => new VoSignInSendGiftsControl())

  isLocked(track: VOActivityInfo): boolean {
    return !!termsOf(track).rechargeID && !this.recordOf(track.m_atyID)?.isRecharge
  }

  stateOf(track: VOActivityInfo, day: number): SignState {
    if (this.recordOf(track.m_atyID)?.signInData.getObj(day)?.isReceive) return 'signed'
    return day > track.day ? 'ahead' : day === track.day ? 'today' : 'missed'
  }

  retroactiveDay(track: VOActivityInfo): number[] {
    return daysOf(track).flatMap(({ day }) => (this.stateOf(track, day) === 'missed' ? day : []))
  }

  /** Nothing without the pass that the track asks for. Some passes also bring the days that were missed. */
  duePrizes(clientType: number): Drop[] {
    const track = VOActivityControl.getInstance().running(clientType)
    if (!track || !this.recordOf(track.m_atyID) || this.isLocked(track)) return []
    const due: readonly SignState[] = termsOf(track).freeByRecharge ? ['today', 'missed'] : ['today']
    return daysOf(track).flatMap(({ day, prize }) => (due.includes(this.stateOf(track, day)) ? prize : []))
  }

  isExceedMaxDay(track: VOActivityInfo): boolean {
    return track.day > daysOf(track).length
  }
}
