/*
 * Offers the season pass's two paid tracks with their prices, total prizes and the bonus for
 * having both. It draws from the season's table and the player's pass data, and closes once a
 * payment is reported.
 */
import { word } from '@/globals/word'
import { UI_ViewMythicPlusGatePassBuy } from '@/guicode/viewuicode/game_mythic_plus'
import { showDrops } from '@/modules/panels/drops'
import { RechargeResultControl } from '@/modules/recharge/RechargeResultControl'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import { showTrackPrice } from '../parts'
import { mythicScenes } from '../scenes'
import { isIdle, passLevels, reachedLevel } from './passPrizes'

/** All that the two paid tracks bring. */
export class MythicPlusGatePassBuyControl extends MythicPanel<UI_ViewMythicPlusGatePassBuy> {
  static readonly getInstance = single(
    () => new MythicPlusGatePassBuyControl(UI_ViewMythicPlusGatePassBuy, mythicScenes.gatePassBuy),
  )

  override updateOnShow(): void {
    super.updateOnShow()
    // Closes on the payment event without looking at what was bought. Being heard from
    // updateOnShow, it is set up anew with each showing.
    this.hear(RechargeResultControl.getInstance(), 'EVENT_PAID', this.hideScene)
  }

  protected override draw(): void {
    const { view, season, data } = this
    // The id of the last pass level and the level reached so far fill the text, so the table must
    // hold at least one level.
    view.m_txt_levels.text = word('pass_offer', passLevels().at(-1)!.id, reachedLevel())
    // Names are built from the stage number: 1 leads to c_stage1, stage1Recharged, m_btn_buy1 and
    // allAwardItem1. The view and the tables have to keep to this pattern.
    for (const stage of [1, 2] as const) {
      view[`c_stage${stage}`].pageIf('bought', data.passData[`stage${stage}Recharged`])
      showTrackPrice(view[`m_btn_buy${stage}`], data, stage)
      showDrops(view[`m_list_award${stage}`], season[`allAwardItem${stage}`])
    }
    // Unlike the lists of the two stages, this one leaves out the idle drops.
    showDrops(
      view.m_list_award_up,
      season.allAwardItemUp.filter(({ dropID }) => !isIdle(dropID)),
    )
    this.countdown(view.m_txt_time, data.endTime)
  }
}
