import { actsFor } from '../actions/acting'
import { chance } from '../chance'
import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp, squareOfPiece } from './pieces'
import { laySquareBuff } from './squareBuffs'

/** Until the camp has summoned. */
const FIRST_COST = 10

/** By its strength as a chance, the square of a merge gets the square buff p1. */
export class PveSkillEffectTypeTargetMixAddPositionBuff extends AbsTowerEffect {
  check(): void {
    const { partner, row, camp } = this
    if (!actsFor(camp) || playerOfCamp(camp).random_sp_real <= FIRST_COST) return
    if (
      chance.getRandomResultHundred(SkillParamStructUtils.getCurrentAttributeByType(row.structTower, partner))
    )
      laySquareBuff(partner.campId, squareOfPiece(partner), row.p1)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTypeTargetMixAddPositionBuff, [EffectType.marksSquareAtMerge])
