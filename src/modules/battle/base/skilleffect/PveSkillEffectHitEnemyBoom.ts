import { chance } from '../chance'
import { PveMapControl } from '../map/PveMapControl'
import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'
import { AbsTowerEffect } from './AbsTowerEffect'
import { dropFromSky, fire } from './deeds'
import { EffectType } from './effectTypes'
import { standingBoss } from './monsters'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * At an impact, by its strength as a chance or always: the bullet p1 follows, and p2 bullets p3 fall somewhere on
 * the path.
 */
export class PveSkillEffectHitEnemyBoom extends AbsTowerEffect {
  check(): void {
    const { tower, row, camp } = this
    if (SkillParamStructUtils.isCorrect(row.structTower) && !chance.getRandomResultHundred(this.strength))
      return
    if (row.p1 && this.hurtTarget) fire(row.p1, tower, this.hurtTarget)
    const map = PveMapControl.getInstance()
    for (let i = 0; i < row.p2; i++) {
      const distance = tower.randomSeed!.randomMinMaxInt(0, Math.floor(map.getMaxDistanceByCamp(camp)) - 1)
      dropFromSky(row.p3, tower, standingBoss() ?? map.getPointByDistance(camp, distance))
    }
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectHitEnemyBoom, [EffectType.blast])
