import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewAnniAwardPreview } from '@/guicode/viewuicode/activity_anniversary_recharge_rank'
import { showDrops } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import type { RankListPrizeTableData } from '@/staticdata/matches'
import { single } from '@/utils/single'
import { FIRST_ORDINARY_PLACE } from './prizePlace'
import { rechargeRankScenes } from './scenes'

/** What a place brings at the event's end. */
export class AnniRechargeRankRewardPreviewControl extends PanelControl<UI_ViewAnniAwardPreview> {
  static readonly getInstance = single(
    () => new AnniRechargeRankRewardPreviewControl(UI_ViewAnniAwardPreview, rechargeRankScenes.preview),
  )

  private row: RankListPrizeTableData | undefined
  private least = 0

  /** `least` is the total that the first places ask for. */
  showPreview(row: RankListPrizeTableData | undefined, least: number): void {
    this.row = row
    this.least = least
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.scene.closesAtMask = true
    this.view.m_btn_confirm.onClick(this, this.hideScene)
  }

  protected override draw(): void {
    const { view, row } = this
    const isSpecial = row && row.rankid < FIRST_ORDINARY_PLACE
    view.c_rank.selectedIndex = (row?.clientKey ?? 1) - 1
    view.m_txt_info.text = word(
      isSpecial ? 'txt_anniversary_recharge_infos' : 'txt_anniversary_recharge_infos_other',
    )
    view.m_txt_least.visible = !!isSpecial && this.least > 0
    view.m_txt_least.text = word('recharge_rank_least', priceText(this.least))
    showDrops(view.m_list_reward, row?.prize ?? [])
  }
}
