import { actsFor } from '../actions/acting'
import { SpKind, SpReason } from '../kinds'
import { PveRollerControl } from '../pathunit/controls'
import { showOnBadge } from '../showOnBadge'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { changeEnergy, playerOfCamp } from './pieces'

/** A merge with the hero p2 brings an ingot, the roller p1, and its strength in energy. */
export class PveSkillEffectTowerMixAddRollerIngotNum extends AbsTowerEffect {
  static override readonly givesEnergy = true

  check(): void {
    const { tower, partner, row, camp } = this
    if (tower.heroID !== row.p2 && partner.heroID !== row.p2) return
    const player = playerOfCamp(camp)
    showOnBadge(camp, tower.heroID, ++player.ingotNum)
    if (row.p1) PveRollerControl.getInstance().send(tower, row.p1)
    if (actsFor(camp)) changeEnergy(camp, this.strength, SpReason.granted, SpKind.merge)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerMixAddRollerIngotNum, [EffectType.ingotsAtMerge])
