import type { Deadline } from '@/common/scene/Countdowns'
import { untilMidnight } from '@/common/time/serverClock'
import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import { EventType } from '@/modules/activitys/EventType'
import { refreshEvents, shownEvent } from '@/modules/activitys/events'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { perRole } from '@/modules/gamestate/perRole'
import type { PTCL_S_Activity_SyncBattleGiveDiamond } from '@/modules/protocol/activitypoundgoldpig'
import { ActivityGoldPigTableDataUtils as tables } from '@/modules/utils/funds'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'

/** The client types: for a new role, and for every day. */
export const PIGS = [EventType.firstPig, EventType.dailyPig]

/** How full a pig is. */
interface PigFilling {
  readonly rechargeGroup: number
  readonly battleCount: number
}

export interface VoImpactGoldPigData extends PigFilling {
  readonly m_maxBattleCount: number
  readonly m_isLastBattle: boolean
  readonly picture: string
  /** Then it goes, with all that it holds. */
  readonly leaves: Deadline
  /** What breaks it now, and what would once it is full. */
  readonly m_rechargeTab: RechargeTableData
  readonly whenFull: RechargeTableData
}

const NONE: PigFilling = { rechargeGroup: 0, battleCount: 0 }

/** How full the pigs are, and how full the player has last seen one. */
export class VoImpactGoldPigControl extends ActivityRecords<PTCL_S_Activity_SyncBattleGiveDiamond> {
  static readonly getInstance = single(() => new VoImpactGoldPigControl())

  private readonly role = perRole(() => ({ seen: undefined as PigFilling | undefined }))

  /** A player who has looked at a pig knows how the next one begins. */
  override take(told: PTCL_S_Activity_SyncBattleGiveDiamond): void {
    if (this.role.seen && !told.battleCount)
      this.role.seen = { rechargeGroup: told.rechargeGroupID, battleCount: 0 }
    super.take(told)
  }

  /** Nothing while the activity has no pig to fill. */
  pigOf(activityID: number): VoImpactGoldPigData | undefined {
    const {
      rechargeGroupID: group = 0,
      battleCount = 0,
      maxBattleCount = 0,
    } = this.recordOf(activityID) ?? {}
    const step = tables.getActivityBattleGiveDiamondRechargeGroupTableData(group, battleCount)
    const last = tables.getActivityBattleGiveDiamondRechargeGroupTableData(group, maxBattleCount)
    const activity = VOActivityControl.getInstance().getVOActivityInfo(activityID)
    if (!step || !last || !activity) return undefined
    return {
      rechargeGroup: group,
      battleCount,
      m_maxBattleCount: maxBattleCount,
      m_isLastBattle: tables.isRecahrgeBattleCountByGroupID(group, battleCount),
      picture: step.info_DiamondPic,
      leaves: leavingOf(activity),
      m_rechargeTab: RechargeTableData.getData(step.rechargeID)!,
      whenFull: RechargeTableData.getData(last.rechargeID)!,
    }
  }

  /** The activity whose pig may be shown now; 0 without one. */
  refreshActivityGoldPigShowOrHide(): number {
    return PIGS.map(shownEvent).find(Boolean)?.m_atyID ?? 0
  }

  /** A pig that the player has never looked at doesn't call for them until it is full. */
  get m_lastGroupCount(): PigFilling {
    const pig = this.pigOf(this.refreshActivityGoldPigShowOrHide())
    return this.role.seen ?? (pig && !pig.m_isLastBattle ? pig : NONE)
  }

  wasSeen({ rechargeGroup, battleCount }: PigFilling): boolean {
    const { seen } = this.role
    return seen?.rechargeGroup === rechargeGroup && seen.battleCount === battleCount
  }

  markSeen(pig: PigFilling): void {
    if (this.wasSeen(pig)) return
    this.role.seen = pig
    refreshEvents()
  }
}

const leavingOf = ({ clientType, endTime }: VOActivityInfo): Deadline =>
  clientType === EventType.dailyPig ? untilMidnight : endTime
