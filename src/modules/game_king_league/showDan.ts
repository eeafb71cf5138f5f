import type { UI_PanelDan } from '@/guicode/viewuicode/game_kingLeague'
import { KingsLeagueSeasonLevelTableDataUtils } from '@/modules/utils/leagues'
import { danName, levelRow } from './leagueTexts'

/** The dan of a level, with that level's stars unless another number is given. */
export function showDan(view: UI_PanelDan, level: number, stars = levelRow(level).stars): void {
  const row = levelRow(level)
  const slots = row.oversize ? 0 : KingsLeagueSeasonLevelTableDataUtils.getDanMaxNum(row.level)
  view.m_loader_dan.url = row.danBigUrl
  view.m_txt_name.text = danName(level)
  view.c_oversize.pageIf('counted', row.oversize)
  view.m_txt_stars.text = `x${stars}`
  view.m_list_star.fill(
    Array.from({ length: slots }, (_, at) => at < stars),
    (star, isLit) => star.c_state.pageIf('lit', isLit),
  )
}
