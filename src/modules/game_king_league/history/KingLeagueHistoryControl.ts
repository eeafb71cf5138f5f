import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewKingLeagueHistory } from '@/guicode/viewuicode/game_kingLeague'
import { fitToList } from '@/modules/panels/fitToList'
import { SendKingsLeague } from '@/modules/protocol/kingsleague'
import { DateUtils } from '@/utils/DateUtils'
import { single } from '@/utils/single'
import { kingLeagueScenes } from '../scenes'
import { showDan } from '../showDan'
import { VOKingLeagueControl } from '../vos/VOKingLeagueControl'

/** With the year: each has a season in the same weeks. */
const dateOf = (seconds: number): string => DateUtils.formater(seconds * 1000, 'YYYY/M/D')

/** The seasons so far, the newest first. */
export class KingLeagueHistoryControl extends PanelControl<UI_ViewKingLeagueHistory> {
  static readonly getInstance = single(
    () => new KingLeagueHistoryControl(UI_ViewKingLeagueHistory, kingLeagueScenes.history),
  )

  override updateOnShow(): void {
    this.watch(VOKingLeagueControl.getInstance(), 'KING_LEAGUE_CHANGE')
    SendKingsLeague.__cs__p_kingsleague_gethistorydata({})
  }

  protected override draw(): void {
    const { historys, seasonID } = VOKingLeagueControl.getInstance()
    const { view } = this
    view.m_list_history.fill(historys.toReversed(), (row, { season, seasonlevel }) => {
      row.name = `season_${season.id}`
      row.c_current.pageIf('current', season.id === seasonID)
      row.c_joined.pageIf('joined', seasonlevel !== undefined)
      row.m_loader_title.url = season.seasonTitleUrl
      row.m_txt_season.text = word('kings_league_season', season.id)
      row.m_txt_time.text = `${dateOf(season.beginTime)}-${dateOf(season.endTime)}`
      if (seasonlevel !== undefined) showDan(row.m_item_dan, seasonlevel)
    })
    fitToList(view, view.m_list_history)
  }
}
