import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'

/** Its row gives percent, and the battle reads a share of 1. */
export class PveBuffPercent extends AbsPveBuff {
  static readonly types = [
    BuffType.damageShareByMonsterType,
    BuffType.playerSkillDamage,
    BuffType.otherPlayerSkillDamage,
    BuffType.otherDamage,
  ]

  protected override readValue(): number {
    return super.readValue() / 100
  }
}
