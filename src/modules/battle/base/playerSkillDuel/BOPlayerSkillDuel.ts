import { AbsBORole } from '../AbsBORole'
import type { VOPlayerSkillDuel } from '../vos/VOPlayerSkillDuel'

/** Holds the buffs of a duel's spirit. It has no states. */
export class BOPlayerSkillDuel extends AbsBORole<VOPlayerSkillDuel> {
  protected readonly states = {}

  constructor(record: VOPlayerSkillDuel) {
    super()
    this.voRole = record
  }
}
