import { PveActionControl } from '../../PveActionControl'
import { VOPveSceneBuffControl } from '../../scene_buff/VOPveSceneBuffControl'
import { outside } from '../../seams/outside'
import { ANY_HERO } from '../../tower/drawing'
import { AbsStateAIAction } from './AbsStateAIAction'

export class StateAIBuild extends AbsStateAIAction {
  protected delays() {
    return this.robot.config.delayTimeBuildVec
  }

  protected act(): void {
    const { camp, sp, random_sp } = this.robot.voPlayer
    if (sp < random_sp) return
    const actions = PveActionControl.getInstance()
    const row = outside.guideBuildTower(camp)
    if (row) actions.randomTowerGuide(row.camp, row.heroId, row.index, row.level, row.mixLevel)
    else {
      const heroId = VOPveSceneBuffControl.getInstance().checkGameStartBuildTower(ANY_HERO)
      actions.randomTower(camp, false, { heroId })
    }
  }
}
