import { effects } from '../tower/asking'
import { AbsDelayedEffect } from './AbsDelayedEffect'
import { actions, showOn } from './deeds'
import { EffectType } from './effectTypes'
import { isBoardOpen } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Two pieces of one hero that merge make up for half of the summons that they had left. */
export class PveSkillEffectTowerTypeSummonByMix extends AbsDelayedEffect {
  private count = 0

  check(): void {
    const { tower, partner } = this
    this.count =
      tower.heroID === partner.heroID ? Math.ceil((tower.m_summonNum + partner.m_summonNum) / 2) : 0
    this.summonInterval = 100
  }

  protected act(): void {
    for (let i = 0; i < this.count && isBoardOpen(); i++) {
      const piece = actions().randomTower(this.camp, true)
      if (piece) showOn(piece.voRole, this.row.effectID)
    }
    effects().poolSkillEffectByType(this.type, this)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeSummonByMix, [EffectType.summonsWhenMerged])
