import { PveWaveControl } from '../PveWaveControl'
import { PHASE } from '../rules'
import { extras } from '../seams/extras'
import { hud } from '../seams/hud'
import { outside } from '../seams/outside'
import { AbsStatePVE } from './AbsStatePVE'

/** The wave's boss is announced, and then stands on both paths. The monster control ends the phase when it is gone. */
export class StatePVEPlayBoss extends AbsStatePVE {
  /** While the boss is announced, nobody attacks and no monster moves. */
  static bossEnterIng = false

  override enter(): void {
    const waves = PveWaveControl.getInstance()
    waves.pause()
    StatePVEPlayBoss.bossEnterIng = true
    this.timeLeft = PHASE.bossEntrance
    hud.setPveMonsterOrBoss(1)
    // A battle that is taken up again shows a banner with its wave: this one would lie over it.
    if (!extras.isReconnectIng()) hud.bossEnters(waves.getCurrentBattleBossID())
  }

  /** Ends the announcement. Whoever else calls it also keeps the boss from coming. */
  override removeTimer(): void {
    super.removeTimer()
    StatePVEPlayBoss.bossEnterIng = false
  }

  protected override onTimer(): void {
    PveWaveControl.getInstance().addBattleBoss()
    outside.startGuide()
  }
}
