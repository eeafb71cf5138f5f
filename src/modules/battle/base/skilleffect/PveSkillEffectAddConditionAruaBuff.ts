import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/**
 * At a merge all the camp's pieces get the first list's skills anew; from the player's p1-th merge on, the
 * second's instead.
 */
export class PveSkillEffectAddConditionAruaBuff extends AbsTowerEffect {
  check(): void {
    const { p1, structIntVec, structIntVec_ext } = this.row
    const skillIds = playerOfCamp(this.camp).passiveMixNum < p1 ? structIntVec : structIntVec_ext
    for (const piece of unitsOf(this.camp)) {
      for (const id of structIntVec) piece.removeSkillByID(id)
      for (const id of skillIds) if (!piece.getSkillRefreshByID(id)) piece.addSkillByID(id)
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectAddConditionAruaBuff, [EffectType.buffAfterMerges])
