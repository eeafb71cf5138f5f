import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'

/** Percent as a share of 1: at most `paramInt` percent, or else of the holder's attribute `param1Int`. */
export class PveBuffAttributePercentageChange extends AbsPveBuff {
  static readonly types = [BuffType.attackPercent, BuffType.attackSpeedPercent]

  protected override readValue(): number {
    const { paramInt: most, param1Int: attribute } = this.csvPveBuffData
    const percent = super.readValue()
    if (most > 0) return Math.min(percent, most) / 100
    return (attribute > 0 ? percent * this.attributeOf(this.target.voRole, attribute) : percent) / 100
  }
}
