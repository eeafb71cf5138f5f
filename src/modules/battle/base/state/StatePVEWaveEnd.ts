import { BattleState } from '../kinds'
import { PveWaveControl } from '../PveWaveControl'
import { PHASE } from '../rules'
import { hud } from '../seams/hud'
import { AbsStatePVE } from './AbsStatePVE'
import { PveStateControl } from './PveStateControl'

/** A breath between a boss and the next wave. */
export class StatePVEWaveEnd extends AbsStatePVE {
  override enter(): void {
    const waves = PveWaveControl.getInstance()
    waves.pause()
    this.timeLeft = PHASE.waveEnd
    hud.nextWaveComes(waves.getWave())
  }

  protected override onTimer(): void {
    PveStateControl.getInstance().switchState(BattleState.monsters)
  }
}
