import { PveActionControl } from '../../PveActionControl'
import { AbsStateAIAction } from './AbsStateAIAction'

export class StateAILevelUp extends AbsStateAIAction {
  protected delays() {
    return this.robot.config.delayTimeLevelUpVec
  }

  protected act(): void {
    const player = this.robot.voPlayer
    const hero = player.getAILevelupHero()
    if (hero) PveActionControl.getInstance().levelupTower(player.camp, hero.heroID, hero.level + 1)
  }
}
