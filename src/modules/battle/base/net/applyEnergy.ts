/*
 * Sets a camp's energy to the reported total, while `allSp` and the report count gains only: a
 * change of -30 adds 0.
 */
import { hud } from '../seams/hud'
import { VOPveControl } from '../vos/VOPveControl'
import { VOPveReportControl } from '../vos/VOPveReportControl'

export function applyEnergy(camp: number, sp: number, change: number): void {
  const player = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
  const gained = Math.max(0, change)
  player.setSP(sp)
  player.allSp += gained
  VOPveReportControl.getInstance().updateSP(camp, gained, sp)
  hud.setSpUI()
}
