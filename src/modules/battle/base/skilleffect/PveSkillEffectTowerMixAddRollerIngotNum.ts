import { actsFor } from '../actions/acting'
import { effectRecordHooks } from '../net/effectRecordHooks'
import { showOnBadge } from '../showOnBadge'
import { AbsTowerEffect } from './AbsTowerEffect'
import { gainEnergy } from './deeds'
import { MOMENT_EFFECTS } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

const REASON = { reason: 22, kind: 26 } as const

/** A merge with the hero p2 brings an ingot, the roller p1, and its strength in energy. */
export class PveSkillEffectTowerMixAddRollerIngotNum extends AbsTowerEffect {
  check(): void {
    const { tower, partner, row, camp } = this
    if (tower.heroID !== row.p2 && partner.heroID !== row.p2) return
    const player = playerOfCamp(camp)
    showOnBadge(camp, tower.heroID, ++player.ingotNum)
    if (row.p1) effectRecordHooks.sendRoller(tower, row.p1)
    if (actsFor(camp)) gainEnergy(tower, this.strength, REASON.reason, REASON.kind)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(
    PveSkillEffectTowerMixAddRollerIngotNum,
    MOMENT_EFFECTS.TowerMixAddRollerIngotNum,
  )
