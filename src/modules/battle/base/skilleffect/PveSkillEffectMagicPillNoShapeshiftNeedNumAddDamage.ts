import { AbsTowerEffect } from './AbsTowerEffect'
import { raised } from './amounts'
import { EffectType } from './effectTypes'
import { isPlain, sumOverKin } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Its strength in percent more while p1 of the hero's pieces are plain. */
export class PveSkillEffectMagicPillNoShapeshiftNeedNumAddDamage extends AbsTowerEffect<number> {
  check(): number {
    return raised(
      Math.trunc(this.data),
      sumOverKin(this.tower, isPlain) >= this.row.p1 ? this.baseStrength : 0,
    )
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectMagicPillNoShapeshiftNeedNumAddDamage, [
    EffectType.magicPillCalm,
  ])
