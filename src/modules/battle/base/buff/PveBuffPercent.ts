import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'

const DAMAGE_FACTORS = [1220, 1221, 1223]

/** Its row gives percent, and the battle reads a share of 1. */
export class PveBuffPercent extends AbsPveBuff {
  static readonly types = [BuffType.damageShareByMonsterType, ...DAMAGE_FACTORS]

  protected override readValue(): number {
    return super.readValue() / 100
  }
}
