import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { secondsUntil } from '@/common/time/serverClock'
import { BagKind } from '@/modules/activity_timelimit_seckill/bagKinds'
import {
  type Bag,
  subjectOf,
  VoTimeLimitSeckillControl,
} from '@/modules/activity_timelimit_seckill/VoTimeLimitSeckillControl'
import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { VoMallScoreRechargeControl } from '@/modules/mall/vo/VoMallScoreRechargeControl'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_S_Activity_LimitedTimeSecKill_SyncData } from '@/modules/protocol/activity'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import { all } from '@/modules/utils/shapes'
import { ActivityLimitedTimeSecKillTableData } from '@/staticdata/activityRecharges'
import { SeasonMaxScoreRechargeGroupTableData } from '@/staticdata/funds'
import { ItemTableData } from '@/staticdata/items'
import type { ForEach } from '@/utils/ForEach'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'

/** One product of an entry. */
export interface Offer {
  readonly rechargeID: number
  /** When it ends, in UTC seconds. */
  readonly refreshTime: number
  readonly icon: string
  readonly left: number
  readonly most: number
  readonly look: 'sale' | 'trophies' | keyof typeof BagKind
}

/** An activity's offer, a group of trophy gifts, or the granted bags that are shown together. */
export interface VoTimeLimitGroupData {
  /** Unique in the list. */
  readonly name: string
  /** The slot that marks it as seen. */
  readonly clientID: number
  readonly sortType: number
  readonly offers: readonly Offer[]
}

interface BagLook {
  look: Offer['look']
  sortType: number
}

const BAG_LOOKS: ForEach<typeof BagKind, BagLook> = {
  [BagKind.relic]: { look: 'relic', sortType: 4 },
  [BagKind.cards]: { look: 'cards', sortType: 5 },
  [BagKind.awakening]: { look: 'awakening', sortType: 6 },
}
const SCORE_SORT = 2
const ONCE = { left: 1, most: 1 }

const lookOf = ({ row }: Bag) => BAG_LOOKS[row.skill_type] ?? BAG_LOOKS[BagKind.cards]

/** All offers that end soon, in one list. It follows from their three sources and the clock whenever somebody asks. */
export class VoTimeLimitGroupControl extends ActivityRecords<PTCL_S_Activity_LimitedTimeSecKill_SyncData> {
  static readonly getInstance = single(() => new VoTimeLimitGroupControl())

  private readonly bags = VoTimeLimitSeckillControl.getInstance()

  get m_GroupData(): VoTimeLimitGroupData[] {
    return [...this.activityEntries(), ...scoreEntries(), ...this.bagEntries()].sort(
      (a, b) => a.sortType - b.sortType,
    )
  }

  /** When the first offer ends; infinite without any. */
  get minRefreshTime(): number {
    return Math.min(...this.m_GroupData.flatMap(({ offers }) => offers.map(offer => offer.refreshTime)))
  }

  /** The entries of whose kind the player has not seen any yet. */
  getPopupGiftData(): VoTimeLimitGroupData[] {
    return this.m_GroupData.filter(({ clientID }) => this.bags.checkFirstShowSeckill(clientID))
  }

  /** Whether they greet the player. On a role's first day there is enough else to look at. */
  popConditionSecKill(): boolean {
    return (
      game.mayRecharge() &&
      MeControl.getInstance().voRole.maxScore >= setting('timelimit_group_gift_maxscore') &&
      ServerTimeControl.getInstance().getPassDaysByZero(TimeUtils.roleCreatTime()) > 0 &&
      this.getPopupGiftData().length > 0
    )
  }

  private activityEntries(): VoTimeLimitGroupData[] {
    return all(ActivityLimitedTimeSecKillTableData).flatMap(row => {
      const { activityId, rechargeId: rechargeID, buyCount: most, icon } = row
      const activity = VOActivityControl.getInstance().getVOActivityInfo(activityId)
      const state = this.recordOf(activityId)?.data.rechargeData.getObj(rechargeID)
      if (!activity?.m_bBegin || !secondsUntil(activity.endTime) || !state || state.buyCount >= most)
        return []
      const left = most - state.buyCount
      const offer: Offer = { rechargeID, refreshTime: activity.endTime, icon, left, most, look: 'sale' }
      return {
        name: `offer_${row.param}`,
        clientID: row.clientID,
        sortType: row.rechargeType,
        offers: [offer],
      }
    })
  }

  private bagEntries(): VoTimeLimitGroupData[] {
    const together = new Map<string, Bag[]>()
    for (const bag of this.bags.m_timeLimitSeckillData) {
      const name = bag.row.combine_group ? `bags_${bag.row.combine_group}` : `bag_${bag.bagID}`
      together.set(name, [...(together.get(name) ?? []), bag])
    }
    return [...together].map(([name, bags]) => ({
      name,
      clientID: bags[0].group.clientID,
      sortType: lookOf(bags[0]).sortType,
      offers: bags.map(bag => ({
        ...ONCE,
        rechargeID: bag.rechargeID,
        refreshTime: bag.refreshTime,
        icon: ItemTableData.getData(subjectOf(bag))?.icon ?? '',
        look: lookOf(bag).look,
      })),
    }))
  }
}

function scoreEntries(): VoTimeLimitGroupData[] {
  const store = VoMallScoreRechargeControl.getInstance()
  return store.vecScoreRechargeGroup.map(({ m_groupID, m_refreshTime: refreshTime, m_vecRechargeID }) => ({
    name: `trophies_${m_groupID}`,
    clientID: SeasonMaxScoreRechargeGroupTableData.getData(m_groupID)?.client ?? m_groupID,
    sortType: SCORE_SORT,
    offers: m_vecRechargeID
      .filter(id => !store.getScoreRechargeUnit(id))
      .map(rechargeID => ({ ...ONCE, rechargeID, refreshTime, icon: '', look: 'trophies' })),
  }))
}
