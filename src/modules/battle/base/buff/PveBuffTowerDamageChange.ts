import { VOPveControl } from '../vos/VOPveControl'
import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'

/** A factor on a tower's damage. Where the giver's camp fields the hero `paramInt`, it follows that hero's training. */
export class PveBuffTowerDamageChange extends AbsPveBuff {
  static readonly types = [BuffType.damageChange]

  protected override readValue(): number {
    const { paramInt: heroId, propertySourceTower: param } = this.csvPveBuffData
    const hero =
      heroId && this.source && VOPveControl.getInstance().getVOBattleHero(this.source.campId, heroId)
    if (!hero) return super.readValue() / 100
    return (hero.getTrainDataAttributeByType(param.paramAttribute) * param.paramMult + param.paramAbs) / 100
  }
}
