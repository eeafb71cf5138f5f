import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewCoopRecharge } from '@/guicode/viewuicode/game_match'
import { showDrops } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { setting } from '@/modules/utils/setting'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { matchScenes } from '../scenes'

const SLOTS = 3

/** Sells the privilege of faster co-op battles. */
export class CoopRechargeControl extends PanelControl<UI_ViewCoopRecharge> {
  static readonly getInstance = single(
    () => new CoopRechargeControl(UI_ViewCoopRecharge, matchScenes.coopRecharge),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_buy.onClick(this, () => {
      if (RechargeControl.getInstance().buy(setting('coop_recharge_config_id'))) this.hideScene()
    })
  }

  protected override draw(): void {
    const row = RechargeTableData.getData(setting('coop_recharge_config_id'))
    if (!row) return
    const gifts = row.prize.flatMap((prize, at) =>
      at === row.extraPrizeIdx ? [...row.extraPrize, prize] : [prize],
    )
    showDrops(this.view.m_list_reward, gifts.slice(0, SLOTS))
    this.view.m_btn_buy.title = priceText(row.money)
  }
}
