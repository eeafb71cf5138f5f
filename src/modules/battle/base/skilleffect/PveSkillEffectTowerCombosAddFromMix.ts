import { effects } from '../tower/asking'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** A merge adds p2 combos; while there are no more than p1, p3 with a chance of p4 percent. */
export class PveSkillEffectTowerCombosAddFromMix extends AbsTowerEffect {
  check(): void {
    const { tower, row } = this
    const player = playerOfCamp(this.camp)
    const isLucky =
      player.combosNum <= row.p1 && row.p4 > 0 && tower.randomSeed!.randomMinMaxInt(0, 100) <= row.p4
    player.combosNum = effects().checkByVORole(
      tower,
      tower,
      EffectType.moreCombos,
      player.combosNum + (isLucky ? row.p3 : row.p2),
    )
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerCombosAddFromMix, [EffectType.combosAtMerge])
