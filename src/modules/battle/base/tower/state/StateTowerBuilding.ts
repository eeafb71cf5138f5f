/*
 * Turns a new tower to its starting side, plays the building animation with its skill cooldowns
 * reset, and then lets it rest.
 */
import { TowerState } from '../../kinds'
import { DURATION } from '../../rules'
import { AbsStateTower } from './AbsStateTower'

export class StateTowerBuilding extends AbsStateTower {
  override enter(): void {
    const tower = this.voRole
    // The angle comes before `play`, which picks the animation by it. `isKeepAngle` spares the old
    // angle for one build only.
    if (!tower.isKeepAngle) tower.angle = tower.m_voTowerPosition.isLeftDirectX ? Math.PI : 0
    tower.isKeepAngle = false
    this.play(tower.csvHeroAvataTableData.animationIdBuilding)
    this.timeLeft = DURATION.towerBuilding
    this._bo.render?.born()
    this._bo.resetSkillCD()
  }

  protected override finish(): void {
    this._bo.switchState(TowerState.rest)
  }
}
