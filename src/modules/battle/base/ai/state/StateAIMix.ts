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
    const { camp } = this.robot.voPlayer
    const pair = pairToMix(camp)
    if (pair) PveActionControl.getInstance().mixTower(camp, ...pair, outside.guideMixTower(camp)?.heroId)
  }
}
