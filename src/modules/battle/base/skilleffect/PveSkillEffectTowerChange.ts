import { show } from '../seams/show'
import { has } from '../tower/asking'
import { SQUARES } from '../tower/grid'
import { AbsSkillEffect } from './AbsSkillEffect'
import { beforeLoss, beforeStrike, isSpared } from './boss/protection'
import { EffectType } from './effectTypes'
import { unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp, rebuildPiece } from './pieces'

/** A boss turns the oldest p2 pieces of a camp, or all, into heroes that it draws from their deck. */
export class PveSkillEffectTowerChange extends AbsSkillEffect {
  check(): void {
    const boss = this.attackTarget!
    const { p2, type, effectID } = this.skillData!
    for (const camp of [...this.getBossSkillCampVec(boss.campId)]) {
      const deck = playerOfCamp(camp).m_heroList
      for (const { voRole: tower } of unitsOf(camp).slice(0, p2 || SQUARES)) {
        // Drawn for spared pieces too, so that both clients stay in step.
        const hero = deck[boss.randomSeed!.randomMinMaxInt(0, deck.length - 1)]
        beforeLoss(tower)
        if (tower.hasLeft || isSpared(tower, type)) continue
        beforeStrike(tower)
        if (effectID) show.boneAtSquare(tower.m_voTowerPosition, effectID)
        rebuildPiece(tower, {
          heroId: hero.heroID,
          mixLevel: has(tower, EffectType.alwaysLevelOne) ? 1 : undefined,
        })
      }
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerChange, [EffectType.bossTransforms])
