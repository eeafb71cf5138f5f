import { actsFor } from '../actions/acting'
import { PveRollerControl } from '../pathunit/controls'
import { showOnBadge } from '../showOnBadge'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { changeEnergy, EnergyReason, playerOfCamp } from './pieces'

const FROM_MERGE = 26

/** A merge with the hero p2 brings an ingot, the roller p1, and its strength in energy. */
export class PveSkillEffectTowerMixAddRollerIngotNum extends AbsTowerEffect {
  static override readonly givesEnergy = true

  check(): void {
    const { tower, partner, row, camp } = this
    if (tower.heroID !== row.p2 && partner.heroID !== row.p2) return
    const player = playerOfCamp(camp)
    showOnBadge(camp, tower.heroID, ++player.ingotNum)
    if (row.p1) PveRollerControl.getInstance().send(tower, row.p1)
    if (actsFor(camp)) changeEnergy(camp, this.strength, EnergyReason.granted, FROM_MERGE)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerMixAddRollerIngotNum, [EffectType.ingotsAtMerge])
