import { AbsBORole } from '../AbsBORole'
import type { VOPlayerSkill } from '../vos/VOPlayerSkill'

/** Holds the buffs of a player skill. It has no states. */
export class BOPlayerSkill extends AbsBORole<VOPlayerSkill> {
  protected readonly states = {}

  constructor(record: VOPlayerSkill) {
    super()
    this.voRole = record
  }
}
