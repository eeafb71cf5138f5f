import { Point } from '@/engine/Point'
import type { UI_ViewCooperationGuideMarks } from '@/guicode/viewuicode/game_fight_coopertion'
import { CAMPS, Camp } from '../../base/kinds'
import { PveMapControl } from '../../base/map/PveMapControl'
import { BattleScreen } from '../../base/render/BattleScreen'

const MARKED_WAVES = 2
const MIDDLE_SQUARE = 8

/** Names both boards during the first waves, each on its upper edge. */
export function setCooperationGuideVisible(view: UI_ViewCooperationGuideMarks, wave: number): void {
  view.visible = wave > 0 && wave <= MARKED_WAVES
  if (!view.visible) return
  const field = BattleScreen.getInstance().m_viewPveContainer
  for (const camp of CAMPS) {
    const middle = PveMapControl.getInstance().getVOTowerPosition(MIDDLE_SQUARE, camp)
    if (!middle) continue
    const edge = new Point(middle.baseX + middle.width / 2, middle.baseY - 2 * middle.height)
    const { x, y } = view.displayObject.globalToLocal(field.localToGlobal(edge))
    const mark = camp === Camp.own ? view.m_mark_me : view.m_mark_other
    mark.setXY(x - mark.width / 2, y - mark.height)
  }
}
