import { CAMPS } from '../kinds'
import { PveControl } from '../PveControl'
import { LIVES } from '../rules'
import { hud } from '../seams/hud'
import { outside } from '../seams/outside'
import { AFTER_ROUND, tearDown } from '../tearDown'
import { VOPveControl } from '../vos/VOPveControl'
import { AbsStatePVE } from './AbsStatePVE'

/** Between the rounds of a match with several teams: the field is cleared, and the players choose their next. */
export class StatePVESelectBattleArray extends AbsStatePVE {
  override enter(): void {
    this.resetData()
    PveControl.getInstance().pauseGame()
    outside.showArraySelect()
  }

  private resetData(): void {
    tearDown(AFTER_ROUND)
    PveControl.getInstance().resetRound()
    for (const camp of CAMPS) VOPveControl.getInstance().setPlayerBlood(LIVES, camp)
    for (const camp of CAMPS) hud.updateHp(camp)
    hud.stopGameTimer()
  }
}
