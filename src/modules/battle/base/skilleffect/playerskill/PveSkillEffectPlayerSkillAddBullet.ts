import { PveBulletControl } from '../../bullet/PveBulletControl'
import { show } from '../../seams/show'
import { FindEnemy, FindTargetUtils } from '../../utils/FindTargetUtils'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { monstersOn } from '../monsters'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveBuffs, piecesOf } from '../pieces'

const AT_ALL = 2

/** The oldest piece fires the skill p2 at the leading monster, or with a p1 of 2 at all. They get the buff p3. */
export class PveSkillEffectPlayerSkillAddBullet extends AbsRowEffect {
  check(): void {
    const { p1, p2, p3 } = this.row
    const [shooter] = piecesOf(this.camp)
    if (!shooter) return
    const leader = FindTargetUtils.getMonsterByType(FindEnemy.front, shooter)?.voRole
    for (const monster of p1 === AT_ALL ? monstersOn(this.camp) : leader ? [leader] : []) {
      show.skillReaches(this.camp, monster)
      PveBulletControl.getInstance().addBullet(p2, shooter, monster)
      giveBuffs(monster, [p3], this.source)
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillAddBullet, [EffectType.skillShoots])
