import { EffectPlace } from '../actions/effectKinds'
import { PveBuffUtils } from '../buff/PveBuffUtils'
import { chance } from '../chance'
import { opposite } from '../kinds'
import { PveMapControl } from '../map/PveMapControl'
import { show } from '../seams/show'
import { has } from '../tower/asking'
import { Hostile, PveTowerShieldUtils } from '../utils/PveTowerShieldUtils'
import type { VOTower } from '../vos/VOTower'
import { AbsTowerEffect } from './AbsTowerEffect'
import { drawOne } from './amounts'
import { actions } from './deeds'
import { EffectType } from './effectTypes'
import { pieceOn } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp, rebuildPiece } from './pieces'

/**
 * Strikes p1 to p2 squares of the other camp. Each piece there becomes any hero of its deck, with the listed
 * buffs.
 */
export class PveSkillEffectTowerRandomHero extends AbsTowerEffect {
  check(): void {
    const { tower, row, camp } = this
    const other = opposite(camp)
    const squares = [...PveMapControl.getInstance().getAllTowerPosition(other)]
    const count = Math.min(tower.randomSeed!.randomMinMaxInt(row.p1, row.p2), squares.length)
    for (let i = 0; i < count; i++) {
      const [square] = squares.splice(chance.randomMinMaxInt(0, squares.length - 1), 1)
      if (row.effectID) {
        show.boneAtSquare(square, row.effectID)
        actions().effectSyncBoneType(other, row.effectID, EffectPlace.square, 0, square.index, camp)
      }
      const victim = pieceOn(other, square.index)?.voRole
      if (victim && !PveTowerShieldUtils.checkShield(victim, Hostile.player)) this.replace(victim)
    }
  }

  private replace(victim: VOTower): void {
    const hero = drawOne(playerOfCamp(victim.campId).m_heroList)
    const piece = rebuildPiece(
      victim,
      { heroId: hero.heroID, mixLevel: has(victim, EffectType.alwaysLevelOne) ? 1 : undefined },
      this.camp,
    )
    PveBuffUtils.addBuffsAndSync(this.row.structIntVec, piece?.voRole, this.tower.cloneTower())
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerRandomHero, [EffectType.hexesRival])
