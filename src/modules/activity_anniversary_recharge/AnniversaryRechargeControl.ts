import { UI_ViewAnniversaryRecharge } from '@/guicode/viewuicode/activity_anniversary_recharge'
import { RechargeRankPage } from '@/modules/activity_anni_recharge_rank/RechargeRankPage'
import { rechargeRankScenes } from '@/modules/activity_anni_recharge_rank/scenes'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import type { RankEntry, RankPage } from '@/modules/game_setting/panel_rank/vos/rankList'
import { single } from '@/utils/single'

/** The anniversary's ranking: one plain list, in which places alone decide the prizes. */
export class AnniversaryRechargeControl extends RechargeRankPage<UI_ViewAnniversaryRecharge> {
  static readonly getInstance = single(
    () => new AnniversaryRechargeControl(UI_ViewAnniversaryRecharge, rechargeRankScenes.anniversary),
  )

  protected readonly least = 0

  override initOnceWhenOnShow(): void {
    this.view.m_btn_help.onClick(this, () =>
      CommonHelpControl.getInstance().showCommonHelp('anniversary_recharge_help'),
    )
  }

  protected listed(page: RankPage | undefined): readonly RankEntry[] {
    return page?.ranklist ?? []
  }

  protected isUnmasked(): boolean {
    return false
  }
}
