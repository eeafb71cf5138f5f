import { UI_ViewUnionBargainInfo } from '@/guicode/viewuicode/game_union'
import { fitToList } from '@/modules/panels/fitToList'
import { single } from '@/utils/single'
import { GuildPanel } from '../GuildPanel'
import { guildScenes } from '../scenes'
import { showMember } from '../showGuild'
import { VOUnionBargainControl } from '../vo/VOUnionBargainControl'

/** The members who have not cut the price yet. */
export class UnionNoneBargainInfoControl extends GuildPanel<UI_ViewUnionBargainInfo> {
  static readonly getInstance = single(
    () => new UnionNoneBargainInfoControl(UI_ViewUnionBargainInfo, guildScenes.notBargained),
  )

  private readonly store = VOUnionBargainControl.getInstance()

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(this.store, 'BARGAIN_CHANGE')
  }

  protected override draw(): void {
    const members = this.store.getCurNoneBargain()
    this.view.c_is_allBargain.pageIf('some have not', members.length)
    this.view.m_list_log.fill(members, (row, member, at) => showMember(row, member, at))
    fitToList(this.view, this.view.m_list_log)
  }
}
