import { word } from '@/globals/word'
import { UI_ViewActivityGrowUp } from '@/guicode/viewuicode/activity_growup_gift'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showMilestones } from '@/modules/activitys/kit/milestoneTrack'
import { type Pack, showPack } from '@/modules/activitys/kit/packRow'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import { showItem } from '@/modules/panels/drops'
import { SendActivityGrowUp } from '@/modules/protocol/activitygrowup'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { game } from '@/modules/utils/game'
import type { ActivityRechargeExpTableData } from '@/staticdata/activityRecharges'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { growUpScenes } from '../scenes'
import { VoActivityGrowUpControl } from '../vos/VoActivityGrowUpControl'

/** Packs that bring growth points, under the track that these fill. */
export class ActivityGrowUpControl extends EventPage<UI_ViewActivityGrowUp> {
  static readonly getInstance = single(
    () => new ActivityGrowUpControl(UI_ViewActivityGrowUp, growUpScenes.main),
  )

  private readonly store = VoActivityGrowUpControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_help.onClick(this, () =>
      CommonHelpControl.getInstance().showCommonHelp('activity_grow_up_gift_tips'),
    )
  }

  protected override draw(): void {
    const { view, store, activityID } = this
    const { clientType } = this.activity
    view.c_variant.selectedPage = clientType
    view.m_txt_title.text = this.activity.title
    view.m_txt_points.text = word('growth_points', store.pointsOf(activityID))
    const inReach = store.pointsInReach(this.activity)
    const milestones = store.milestones(activityID)
    // Where no money is taken, the page is only there for the gifts that wait.
    const sells = game.mayRecharge()
    // Points that no gift needs any more, or none can be reached with, are no reason to buy.
    const isWorthIt =
      sells && milestones.some(({ state, need }) => state === 'not reached' && need <= inReach)
    view.m_txt_line.visible = isWorthIt
    view.m_list_gear.fill(sells ? store.getRechargeRewardData(activityID) : [], (row, pack) => {
      const shown = packOf(pack, !this.activity.isLastDay)
      showPack(row, isWorthIt ? shown : { ...shown, note: '' })
      showItem(row.m_item_best, pack.rewardID[0])
    })
    showMilestones(
      view.m_list_milestone,
      milestones,
      need => this.claim(need),
      need => (need > inReach ? word('final_prize_missed') : String(need)),
    )
  }

  private claim(need: number): void {
    const rows = this.store.getActivityRechargeTabDataByID(this.activityID)
    const { activityID, rewardID } = rows.find(row => row.needExpNum === need)!
    SendActivityGrowUp.__cs__p_activity_receiveactivityrechargeexp({ activityID, rewardID })
  }
}

/**
 * Its best prize is drawn large, apart from the others. A bought one says that it comes back, since the last milestones take
 * several days.
 */
function packOf(
  { rechargeID, expNum, rewardID: [best] }: ActivityRechargeExpTableData,
  hasTomorrow: boolean,
): Pack {
  const till = RechargeControl.getInstance()
  const product = RechargeTableData.getData(rechargeID)!
  const isGone = till.isSoldOut(product)
  return {
    id: rechargeID,
    title: word(product.name),
    note:
      isGone && hasTomorrow ? word('wish_pool_ad_refresh_time_tips') : word('growth_points', `+${expNum}`),
    state: isGone ? 'gone' : 'for money',
    prize: product.prize.filter(({ dropID }) => dropID !== best.dropID),
    product,
    take: () => till.requestRecharge(product),
  }
}
