import { RoleType } from '../kinds'
import { VOPveControl } from '../vos/VOPveControl'
import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'

/** A factor on a tower's damage that grows by a step for every `param1Int` of its camp's love. */
export class PveBuffTowerLoveNumDamage extends AbsPveBuff {
  static readonly types = [BuffType.loveDamage]

  protected override readValue(): number {
    const { source, csvPveBuffData: row } = this
    const tower = this.target.voRole
    if (tower.roleType !== RoleType.tower) return 1
    const { loveNum } = VOPveControl.getInstance().getPlayerInfoByCamp(tower.campId)
    const steps = row.param1Int ? Math.floor(loveNum / row.param1Int) : 0
    let percent = 100 + steps * this.worth(row.paramStruct, source)
    if (row.param2Int > 0 && loveNum >= row.param2Int && source)
      percent += this.attributeOf(source, row.param3Int) * steps
    return (percent + row.paramInt) / 100
  }
}
