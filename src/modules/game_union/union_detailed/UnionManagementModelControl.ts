import { word } from '@/globals/word'
import { UI_ViewUnionManagementModel } from '@/guicode/viewuicode/game_union'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import { single } from '@/utils/single'
import { UnionCheckControl } from '../check_union/UnionCheckControl'
import { CreateUnionControl } from '../create_union/CreateUnionControl'
import { GuildPanel } from '../GuildPanel'
import { askToLeave } from '../guildActions'
import { guildScenes } from '../scenes'
import { UnionApplyListControl } from '../union_apply/UnionApplyListControl'
import { UnionDonationControl } from './UnionDonationControl'

/** The menu of the details page. */
export class UnionManagementModelControl extends GuildPanel<UI_ViewUnionManagementModel> {
  static readonly getInstance = single(
    () => new UnionManagementModelControl(UI_ViewUnionManagementModel, guildScenes.management),
  )

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.scene.closesAtMask = true
    const ways = [
      [view.m_btn_apply_list, () => UnionApplyListControl.getInstance().scene.showScene()],
      [view.m_btn_change_info, () => CreateUnionControl.getInstance().scene.showScene()],
      [view.m_btn_look, () => UnionCheckControl.getInstance().scene.showScene()],
      [view.m_btn_donation, () => UnionDonationControl.getInstance().scene.showScene()],
      [view.m_btn_rules, () => this.showRules()],
    ] as const
    for (const [button, go] of ways)
      button.onClick(this, () => {
        this.hideScene()
        go()
      })
    // This menu stays open behind the question, for those who say no.
    view.m_btn_leave.onClick(this, askToLeave)
    this.redPoint(view.m_btn_apply_list, () => this.guilds.unionApplyRedPoint)
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(this.guilds, 'CHANGE_UNION_APPLY_LIST', 'CHANGE_UNION_BASICDATA')
  }

  protected override draw(): void {
    this.view.c_state.pageIf('officer', this.guilds.may('dispossApplyList'))
  }

  private showRules(): void {
    const { sociatyDayExp = 0, levelRow } = this.guilds.ServiceVOSociatyData ?? {}
    const canRise = levelRow?.maxExp !== 0
    const text: string = canRise
      ? word('union_main_help', sociatyDayExp, levelRow?.maxDayExp ?? 0)
      : word('union_help_top_level')
    CommonHelpControl.getInstance().showCommonHelp(text)
  }
}
