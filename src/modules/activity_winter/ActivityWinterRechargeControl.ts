import { word } from '@/globals/word'
import { UI_ViewActivityWinterRecharge } from '@/guicode/viewuicode/activity_winter'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showDrops } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { winterScenes } from './scenes'
import { VoActivityWinterControl } from './vos/VoActivityWinterControl'

/** Sells the advanced pass, with all that its levels bring. */
export class ActivityWinterRechargeControl extends EventPage<UI_ViewActivityWinterRecharge> {
  static readonly getInstance = single(
    () => new ActivityWinterRechargeControl(UI_ViewActivityWinterRecharge, winterScenes.recharge),
  )

  private get rechargeID(): number {
    return this.activity.m_activityTableData.param1
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_unlock_award.onClick(this, () => RechargeControl.getInstance().buy(this.rechargeID))
  }

  protected override draw(): void {
    const { rewards, isRecharge, level, topLevel } = VoActivityWinterControl.getInstance().recordOf(
      this.activityID,
    )!
    if (isRecharge) return void this.hideScene()
    this.view.m_txt_levels.text = word('pass_offer', topLevel, level)
    this.view.m_btn_unlock_award.title = priceText(RechargeTableData.getData(this.rechargeID)!.money)
    showDrops(this.view.m_item_list, totals(rewards.flatMap(row => (row.needRecharge ? row.prize : []))))
  }
}

function totals(drops: readonly Drop[]): Drop[] {
  const sums = new Map<number, Drop>()
  for (const { dropType, dropID, dropNum } of drops)
    sums.set(dropID, { dropType, dropID, dropNum: dropNum + (sums.get(dropID)?.dropNum ?? 0) })
  return [...sums.values()]
}
