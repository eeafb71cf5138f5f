/*
 * Shows a new member the flag, name and welcome text of their guild, taken from the guild store at
 * each draw. The button hides it, and so does the loss of the guild, through GuildPanel.
 */
import { word } from '@/globals/word'
import { UI_ViewJoinUnionSuccessful } from '@/guicode/viewuicode/game_union'
import { single } from '@/utils/single'
import { GuildPanel } from './GuildPanel'
import { guildScenes } from './scenes'
import { showFlag } from './showGuild'

/** Welcomes a new member. */
export class JoinUnionSuccessfulControl extends GuildPanel<UI_ViewJoinUnionSuccessful> {
  static readonly getInstance = single(
    () => new JoinUnionSuccessfulControl(UI_ViewJoinUnionSuccessful, guildScenes.joined),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_i_kown.onClick(this, this.hideScene)
  }

  protected override draw(): void {
    const guild = this.guilds.voRoleJoinSociaty
    // Without a guild the view keeps what it showed before.
    if (!guild) return
    showFlag(this.view.m_item_loder_union, guild)
    this.view.m_txt_union_name.text = guild.sociatyName
    // An unknown president leaves an empty name in the text.
    this.view.m_txt_union_treaty.text = word(
      'union_join_successful',
      guild.sociatyName,
      guild.president?.nickName ?? '',
    )
  }
}
