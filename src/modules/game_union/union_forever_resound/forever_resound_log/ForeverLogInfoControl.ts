import { UI_ViewForeverLog } from '@/guicode/viewuicode/game_union_war'
import { isComing } from '@/modules/panels/replies'
import { Tabs } from '@/modules/panels/Tabs'
import { sociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { LeaguePanel } from '../LeaguePanel'
import { LogOf } from '../leagueRules'
import { guildLeagueScenes } from '../scenes'
import { logText } from '../VOForeverResoundControl'

/** The guild's matches and the player's own, in the server's order: the latest first. */
export class ForeverLogInfoControl extends LeaguePanel<UI_ViewForeverLog> {
  static readonly getInstance = single(
    () => new ForeverLogInfoControl(UI_ViewForeverLog, guildLeagueScenes.logs),
  )

  declare private tabs: Tabs<keyof typeof LogOf>

  override initOnceWhenOnShow(): void {
    const opened = (): void => this.request()
    this.tabs = new Tabs(
      this,
      {
        guild: { title: 'union_forever_tab_union_log', opened },
        own: { title: 'union_forever_tab_my_log', opened },
      },
      { list: this.view.m_list_tab, fillsWidth: true },
    )
  }

  override updateOnShow(): void {
    super.updateOnShow()
    // What is told by itself stands at the log's end; the whole log has it in its place.
    this.hear(this.league, 'LEAGUE_NEWS', this.request)
    // Another day, or another season.
    this.hear(this.league, 'LEAGUE_SYNCED', this.request)
  }

  protected override draw(): void {
    const type = LogOf[this.tabs.current]
    const logs = this.league.logOf(type)
    this.view.c_state.pageIf('some', logs.length || isComing(sociaty.Sociaty_ForeverResoundLog))
    this.view.m_list.fill(logs, (row, log) => {
      row.m_txt_info.text = logText(type, log)
    })
  }

  private request(): void {
    this.league.requestForeverLog(LogOf[this.tabs.current])
  }
}
