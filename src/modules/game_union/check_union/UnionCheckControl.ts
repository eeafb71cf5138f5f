import { UI_ViewCheckUnion } from '@/guicode/viewuicode/game_union'
import { single } from '@/utils/single'
import { GuildPanel } from '../GuildPanel'
import { guildScenes } from '../scenes'
import { showGuildRow } from '../showGuild'
import { Purpose, UnionRequestControl } from '../UnionRequestControl'

/** A member looks another guild up by its number. */
export class UnionCheckControl extends GuildPanel<UI_ViewCheckUnion> {
  static readonly getInstance = single(() => new UnionCheckControl(UI_ViewCheckUnion, guildScenes.find))

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_check.onClick(this, () =>
      UnionRequestControl.getInstance().search(view.m_text_input.text, Purpose.lookUp),
    )
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.guilds.setFindVociatyData()
    this.watch(this.guilds, 'CHANGE_UNION_DATA')
  }

  protected override draw(): void {
    const found = this.guilds.findUnionData
    this.view.c_state.pageIf('found', found)
    if (found) showGuildRow(this.view.m_item_union, found)
  }
}
