import { PvePlayerSkillControl } from '../../playerskill/PvePlayerSkillControl'
import { VOPveControl } from '../../vos/VOPveControl'
import type { VORole } from '../../vos/VORole'
import { effectRecord, sendEffects } from '../effectRecords'
import { holderOf } from '../pieces'

export const ChargeKind = { spent: 1, gained: 2 } as const

/** The caster's skill keeps `spAttack` for the camp's damage, and takes the buff. The other client is told. */
export function chargeSkill(
  caster: VORole,
  kind: number,
  amount: number,
  buffId: number,
  spAttack: number,
): void {
  PvePlayerSkillControl.getInstance().charge(caster.campId, spAttack, buffId, holderOf(caster))
  if (!VOPveControl.getInstance().isRoguelikeMod())
    sendEffects(caster.campId, effectRecord('playerSkillEnergy', kind, amount, buffId, spAttack))
}
