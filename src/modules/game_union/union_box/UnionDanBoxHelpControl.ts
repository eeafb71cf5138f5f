import { word } from '@/globals/word'
import { UI_ViewUnionBoxHelp } from '@/guicode/viewuicode/game_union'
import { SociatyGradeTableData } from '@/staticdata/guild'
import { single } from '@/utils/single'
import { GuildPanel } from '../GuildPanel'
import { guildScenes } from '../scenes'
import { showGrade } from './showGrade'

/** What the guild's grade means. */
export class UnionDanBoxHelpControl extends GuildPanel<UI_ViewUnionBoxHelp> {
  static readonly getInstance = single(
    () => new UnionDanBoxHelpControl(UI_ViewUnionBoxHelp, guildScenes.gradeHelp),
  )

  protected override draw(): void {
    const guild = this.guilds.ServiceVOSociatyData
    if (!guild) return
    showGrade(this.view.m_item_duan_loader, guild)
    this.view.m_txt_help.text = word('union_dan_help', guild.levelRow?.maxDayMedal ?? 0)
    this.view.m_txt_dan_describe.text = word(SociatyGradeTableData.getData(guild.sociatyGrade)?.dan_info)
  }
}
