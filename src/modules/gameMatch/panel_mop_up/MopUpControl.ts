import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewMopUp } from '@/guicode/viewuicode/game_match'
import { hint } from '@/modules/hint/hint'
import { showCostButton } from '@/modules/items/showCostButton'
import { canPay } from '@/modules/mall/purchases'
import { MeControl } from '@/modules/me_data/MeControl'
import { showDrops } from '@/modules/panels/drops'
import { SendRole } from '@/modules/protocol/role'
import { ownedOf } from '@/modules/utils/owned'
import { CoopRationRoundTableData } from '@/staticdata/matches'
import { single } from '@/utils/single'
import { bestRoundToday, paidBattlesLeft } from '../cooperation/coopDay'
import { whyNoSweep } from '../cooperation/mayCooperate'
import { matchScenes } from '../scenes'

/** Takes the reward of today's best round once more, without the battle. It counts as one. */
export class MopUpControl extends PanelControl<UI_ViewMopUp> {
  static readonly getInstance = single(() => new MopUpControl(UI_ViewMopUp, matchScenes.mopUp))

  override initOnceWhenOnShow(): void {
    this.view.m_btn_consume_money.onClick(this, () => this.mopUp(1))
    this.view.m_btn_consume_props.onClick(this, () => this.mopUp(2))
  }

  override updateOnShow(): void {
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE', 'INFORMATION_CHANGE')
  }

  protected override draw(): void {
    const { view, row } = this
    // There is no row any more once a new day has begun.
    if (!row) {
      this.hideScene()
      return
    }
    const [ticket] = row.sweepCost2
    view.m_txt_maxMatchCount.text = word('mop_up_best_today', row.id)
    view.m_txt_award_num.text = word('coop_left_today', paidBattlesLeft())
    view.m_txt_props_own.text = word('mop_up_owned', ownedOf(ticket))
    showDrops(view.m_list_reward, row.sweepPrize)
    showCostButton(view.m_btn_consume_money, row.sweepCost1[0])
    showCostButton(view.m_btn_consume_props, ticket)
    for (const button of [view.m_btn_consume_money, view.m_btn_consume_props]) button.grayed = !!whyNoSweep()
  }

  private get row(): CoopRationRoundTableData | undefined {
    return CoopRationRoundTableData.getData(bestRoundToday())
  }

  private mopUp(costType: 1 | 2): void {
    const row = this.row!
    const refusal = whyNoSweep()
    if (refusal) hint(refusal)
    else if (canPay(row[`sweepCost${costType}`]))
      SendRole.__cs__p_role_cooperationmopup({ round: row.id, costType })
  }
}
