import type { UI_ItemUnionDanLoader } from '@/guicode/viewuicode/game_union'
import { SociatyGradeTableData } from '@/staticdata/guild'
import type { VOSociatyData } from '../vo/VOSociatyData'

const STEPS = ['I', 'II', 'III']

/** The first star is always lit. */
export function showGrade(
  view: UI_ItemUnionDanLoader,
  { sociatyGrade, sociatyGradeSub, sociatyGradeExp }: VOSociatyData,
): void {
  view.m_loader_dan.url = SociatyGradeTableData.getData(sociatyGrade)?.dan_icon ?? ''
  view.m_txt_sub.text = STEPS[sociatyGradeSub - 1]
  view.c_stars.selectedIndex = Math.min(sociatyGradeExp, view.c_stars.pageCount - 1)
}
