import { Dispatcher } from '@/engine/Dispatcher'
import { type Milestone, milestonesOf } from '@/modules/activitys/milestones'
import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type {
  PTCL_S_Acticity_Festival_IncreasePoints,
  PTCL_S_Acticity_Festival_SyncFestivalData,
} from '@/modules/protocol/activity'
import { ownedOf } from '@/modules/utils/owned'
import { listBy } from '@/modules/utils/shapes'
import { ActivityFestivalPointsPrizeTableData } from '@/staticdata/activities'
import { single } from '@/utils/single'
import { qixiPart } from '../qixiParts'

const prizesOf = listBy(ActivityFestivalPointsPrizeTableData, 'activityID')

/** The points of the magpie bridge, and which of their rewards are taken. "POINTS_SCORED" comes with the multiple. */
export class VoQueQiaoGameControl extends Dispatcher<'FESTIVAL_CHANGE' | 'POINTS_SCORED'> {
  static readonly getInstance = single(() => new VoQueQiaoGameControl())

  private readonly role = perRole(() => ({
    m_festivalData: undefined as PTCL_S_Acticity_Festival_SyncFestivalData | undefined,
  }))

  responseFestivalSyncFestivalData(reply: PTCL_S_Acticity_Festival_SyncFestivalData): void {
    if (reply.error) return
    this.role.m_festivalData = reply
    this.event('FESTIVAL_CHANGE')
  }

  responseFestivalIncreasePoints({ TotalScore, Multiple }: PTCL_S_Acticity_Festival_IncreasePoints): void {
    if (this.role.m_festivalData) this.role.m_festivalData.TotalScore = TotalScore
    this.event('FESTIVAL_CHANGE')
    this.event('POINTS_SCORED', Multiple)
  }

  get score(): number {
    return this.role.m_festivalData?.TotalScore ?? 0
  }

  get prizes(): readonly ActivityFestivalPointsPrizeTableData[] {
    return prizesOf(this.role.m_festivalData?.activityID ?? -1)
  }

  get milestones(): Milestone[] {
    const taken = this.role.m_festivalData?.pointReward
    const highFrom = qixiPart('bridge')?.m_activityTableData.param1 ?? 0
    return milestonesOf(
      this.score,
      this.prizes.map(({ score, prize, prizeID }) => ({
        need: score,
        prize,
        isTaken: taken?.getObj(prizeID)?.isReceive,
        isHigh: score >= highFrom,
      })),
    )
  }

  /** What one action spends. */
  get cost(): Drop | undefined {
    return qixiPart('bridge')?.m_activityTableData.excLuckDrawNeed[0]
  }

  get hasFeathers(): boolean {
    const { cost } = this
    return !!cost && !!this.role.m_festivalData && ownedOf(cost) > 0
  }
}
