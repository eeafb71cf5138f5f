import { actsFor } from '../actions/acting'
import { PvePositionBuffControl } from '../buff/PvePositionBuffControl'
import { chance } from '../chance'
import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'
import { AbsTowerEffect } from './AbsTowerEffect'
import { MOMENT_EFFECTS } from './effectTypes'
import { playerOf, squareOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Until the camp has summoned. */
const FIRST_COST = 10

/** By its strength as a chance, the square of a merge gets the square buff p1. */
export class PveSkillEffectTypeTargetMixAddPositionBuff extends AbsTowerEffect {
  check(): void {
    const { partner, row, camp } = this
    if (!actsFor(camp) || playerOf(camp).random_sp_real <= FIRST_COST) return
    if (
      chance.getRandomResultHundred(SkillParamStructUtils.getCurrentAttributeByType(row.structTower, partner))
    )
      PvePositionBuffControl.getInstance().addPositionBuff(partner.campId, squareOf(partner), row.p1)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(
    PveSkillEffectTypeTargetMixAddPositionBuff,
    MOMENT_EFFECTS.TypeTargetMixAddPositionBuff,
  )
