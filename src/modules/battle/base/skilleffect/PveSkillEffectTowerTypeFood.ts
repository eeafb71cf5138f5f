import { mergeQuestions } from '../actions/mergeQuestions'
import { SpReason } from '../kinds'
import { has } from '../tower/asking'
import type { VOFoodSkillResult } from '../vos/VOFoodSkillResult'
import type { VOTower } from '../vos/VOTower'
import { AbsTowerEffect } from './AbsTowerEffect'
import { gainEnergy, reasonOfForm, showAndTell } from './deeds'
import { EffectType } from './effectTypes'
import { isTransformed, unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * The piece that it is merged into stays its hero and gets the buff p1. It rises a level, by its strength as a
 * chance two, and the camp gains p2 to p3 energy.
 */
export class PveSkillEffectTowerTypeFood extends AbsTowerEffect<VOFoodSkillResult> {
  static override readonly givesEnergy = true

  check(): VOFoodSkillResult {
    const { tower, partner, row } = this
    const seed = tower.randomSeed!
    showAndTell(partner, row.effectID, tower)
    const step = seed.randomMinMaxInt(1, 100) <= this.strength ? 2 : 1
    gainEnergy(partner, seed.randomMinMaxInt(row.p2, row.p3), SpReason.food)
    const hasForms = has(partner, EffectType.monkeyKing, EffectType.guanYu)
    return this.data.reset(partner.heroID, step, row.p1, hasForms ? reasonOfForm(partner) : 0)
  }
}

// Monks and pills, too, keep the form that they had, but they are told after the merge.

const feedsMonk = (dragged: VOTower, fed: VOTower): boolean =>
  has(dragged, EffectType.food) && has(fed, EffectType.tangMonk) && isTransformed(unitOf(fed))

function formOfFedPill(dragged: VOTower, fed: VOTower): number {
  if (!has(dragged, EffectType.food) || !has(fed, EffectType.magicPill)) return 0
  return reasonOfForm(fed)
}

export function plugIn() {
  mergeQuestions.checkTangMonkMixupFood = feedsMonk
  mergeQuestions.checkMagicPillMixupFood = formOfFedPill
  return PveSkillEffectControl.register(PveSkillEffectTowerTypeFood, [EffectType.food])
}
