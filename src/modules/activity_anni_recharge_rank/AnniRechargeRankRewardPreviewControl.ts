import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewAnniAwardPreview } from '@/guicode/viewuicode/activity_anniversary_recharge_rank'
import { showDrops } from '@/modules/panels/drops'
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

  showPreview(row: RankListPrizeTableData | undefined): void {
    this.row = row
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
    showDrops(view.m_list_reward, row?.prize ?? [])
  }
}
