import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewUnionInfo } from '@/guicode/viewuicode/game_union'
import { hint } from '@/modules/hint/hint'
import { fitToList } from '@/modules/panels/fitToList'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { guildScenes } from '../scenes'
import { enterTypeName, showGuildCard, showMember, trophiesNeeded } from '../showGuild'
import { VOUnionControl } from '../vo/VOUnionControl'

/** Any guild with its members. Whoever has none may join it here. */
export class UnionInfoControl extends PanelControl<UI_ViewUnionInfo> {
  static readonly getInstance = single(() => new UnionInfoControl(UI_ViewUnionInfo, guildScenes.info))

  private readonly store = VOUnionControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_apply.onClick(this, () =>
      SendSociaty.__cs__p_sociaty_rolejoinsociaty({ sociatyID: this.store.findUnionData?.sociatyID }),
    )
  }

  override updateOnShow(): void {
    this.watch(this.store, 'CHANGE_UNION_DATA')
    this.hear(this.store, 'UNION_JOINED', this.hideScene)
  }

  protected override draw(): void {
    const { view } = this
    const guild = this.store.findUnionData
    if (!guild) {
      hint('union_dissolved')
      return void this.hideScene()
    }
    showGuildCard(view.m_item_info, guild)
    view.m_txt_score.text = trophiesNeeded(guild)
    view.m_txt_enter_type.text = enterTypeName(guild.enterType)
    view.m_btn_apply.visible = !this.store.isMember
    view.m_btn_apply.grayed = this.store.turnsAway(guild) || this.store.isAsked(guild)
    view.m_list_member.fill(
      guild.members.toSorted((a, b) => b.job - a.job || b.score - a.score),
      (row, member, at) => showMember(row, member, at),
    )
    fitToList(view, view.m_list_member)
  }
}
