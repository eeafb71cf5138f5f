import { PveActionControl } from '../../PveActionControl'
import { outside } from '../../seams/outside'
import { pairToMix } from '../pairToMix'
import { AbsStateAIAction } from './AbsStateAIAction'

export class StateAIMix extends AbsStateAIAction {
  protected delays() {
    return this.robot.config.delayTimeMixVec
  }

  /** The board may have changed since it decided. */
  protected act(): void {
    const { voPlayer } = this.robot
    const pair = pairToMix(voPlayer)
    if (pair)
      PveActionControl.getInstance().mixTower(
        voPlayer.camp,
        ...pair,
        outside.guideMixTower(voPlayer.camp)?.heroId,
      )
  }
}
