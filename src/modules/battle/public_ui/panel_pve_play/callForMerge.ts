import { timer } from '@/engine/Timer'
import { Advice } from '../../base/helper/HelperActionControl'
import { Camp } from '../../base/kinds'
import { RoleBase } from '../../base/render/RoleBase'
import { RoleTower } from '../../base/render/RoleTower'
import { hud } from '../../base/seams/hud'
import { PveTowerControl } from '../../base/tower/PveTowerControl'
import { PveTowerMixUtils } from '../../base/utils/PveTowerMixUtils'
import type { VOTower } from '../../base/vos/VOTower'

/** The hand goes twice from one piece to the other. */
const HAND_MS = 1800

/** Only a merge makes room: the own pieces that have a twin hop, and the hand shows it with two of the lowest. */
export function callForMerge(): void {
  const pieces = PveTowerControl.getInstance()
    .getTowerArrayByCamp(Camp.own)
    .map(({ voRole }) => voRole)
  const twinOf = (piece: VOTower) => pieces.find(other => PveTowerMixUtils.isWorthMixing(piece, other))
  const withTwin = pieces.filter(twinOf)
  for (const piece of withTwin) {
    const render = RoleBase.of(piece)
    if (render instanceof RoleTower) render.hop()
  }
  const [lowest] = withTwin.toSorted((a, b) => a.mixData.level - b.mixData.level)
  const twin = lowest && twinOf(lowest)
  if (!twin) return
  hud.setHelper(Advice.merge, lowest.m_voTowerPosition.index, twin.m_voTowerPosition.index)
  timer.once(HAND_MS, callForMerge, hud.hideHelper)
}
