import { PanelControl } from '@/common/scene/PanelControl'
import type { UI_ViewPvpEndDuel } from '@/guicode/viewuicode/game_pve'
import { CommonTipsSever } from '@/modules/common_tips/vos/CommonTipsSever'
import { canFlaunt } from '@/modules/gameItems/flaunt'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { ShareScreen } from '@/modules/platform_sdk/shareScreens'
import { showSharePrize } from '@/modules/platform_sdk/showSharePrize'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { game } from '@/modules/utils/game'
import type { Component } from '@/uikit/Component'
import { VOPvpEndControl } from '../vos/VOPvpEndControl'
import { type Brag, boast } from './boast'
import { reportOpponent } from './endScreen'
import { openGoldPig } from './goldPig'
import { ResultEmblems } from './ResultEmblems'

type Buttons = 'ensure' | 'hurtSummary' | 'report' | 'pig' | 'flaunt'
type Members =
  | `m_btn_${Buttons}`
  | 'm_loader_share_reward'
  | 'm_txt_num'
  | 'c_btn_num'
  | 'c_isgetsharereward'
  | 'c_show_pig'
  | 't_start'

export type EndView = Component & Pick<UI_ViewPvpEndDuel, Members>

/** An end screen of one page, whose view has the `EndButtons`. */
export abstract class EndPage<View extends EndView> extends PanelControl<View> implements ShareScreen {
  m_isShareReward = 0
  m_isClickBtnShare = 0

  protected readonly record = VOPvpEndControl.getInstance()
  protected readonly emblems = new ResultEmblems()
  /** The show type of the tasks that pay for a share. */
  protected abstract readonly shareTask: number

  /** Nothing if there is nothing to boast of. */
  protected abstract brag(): Brag | undefined
  protected abstract openHurtSummary(): void
  protected abstract leave(): void

  protected get balance() {
    return this.record.m_serviceData!
  }

  protected roleOf(camp: number) {
    return this.record.getRoleInfo(camp).roleAbstract
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_ensure.onClick(this, this.leave)
    view.m_btn_hurtSummary.onClick(this, this.openHurtSummary)
    view.m_btn_report.onClick(this, () => reportOpponent(this.balance.type))
    view.m_btn_pig.onClick(this, () => openGoldPig(view.c_show_pig))
    view.m_btn_flaunt.onClick(this, this.flaunt)
  }

  override updateOnShow(): void {
    const { view } = this
    view.c_btn_num.pageIf('brag offered', canFlaunt() && this.brag())
    view.c_show_pig.page = 'hidden'
    view.t_start.play()
    this.updateShareRewardState()
    this.hear(game.taskEvents, 'TASK_CHANGE', this.updateShareRewardState)
    CommonTipsSever.getInstance().sendReportMsg()
  }

  override updateOnHide(): void {
    this.m_isClickBtnShare = 0
    this.emblems.clear()
  }

  private updateShareRewardState(): void {
    const [prize] = VODropItemControl.getInstance().getShowDropItemListById(
      VOTaskControl.getInstance().sharePrizeOf(this.shareTask),
    )
    this.m_isShareReward = showSharePrize(this.view, prize)
  }

  protected showOff(brag: Brag): void {
    boast(brag, this.view.m_btn_flaunt)
  }

  private flaunt(): void {
    this.m_isClickBtnShare = 1
    this.showOff(this.brag()!)
  }
}
