import { BuildAction } from '../actions/buildExtra'
import { effects } from '../tower/asking'
import { BUILT_TRANSFORMED } from '../tower/hooks'
import { AbsReturnEffect } from './AbsReturnEffect'
import { BUILT_PLAIN, buildExtra } from './deeds'
import { EffectType } from './effectTypes'
import { isReading, sumOverKin, unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp, rebuildPiece } from './pieces'

/** A recycled piece returns a level lower, in its other form; while p1 pieces read, as another hero of the deck. */
export class PveSkillEffectTowerGuanYuRecovery extends AbsReturnEffect {
  private wasReading = false

  override check(): void {
    super.check()
    this.wasReading = isReading(unitOf(this.tower))
  }

  protected act(): void {
    const tower = this.tower.cloneTower()
    const others = playerOfCamp(this.camp).m_heroList.filter(hero => hero.heroID !== tower.heroID)
    const mixLevel =
      tower.mixData.level - (effects().checkByVORole(tower, tower, EffectType.equipKeepsLevel, false) ? 0 : 1)
    if (others.length && sumOverKin(tower, isReading) >= this.row.p1)
      rebuildPiece(tower, {
        mixLevel,
        heroId: others[tower.randomSeed!.randomMinMaxInt(0, others.length - 1)].heroID,
      })
    else
      rebuildPiece(tower, {
        mixLevel,
        extra: buildExtra(BuildAction.withReason, this.wasReading ? BUILT_PLAIN : BUILT_TRANSFORMED),
      })
    effects().poolSkillEffectByType(this.type, this)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerGuanYuRecovery, [EffectType.guanYuReturns])
