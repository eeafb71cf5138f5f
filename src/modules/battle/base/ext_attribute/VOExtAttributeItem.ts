import type { IPoolObject } from '@/common/pool/IPoolObject'
import { StructSkillParam } from '@/staticdata/cells'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'

const NO_VALUE: Readonly<StructSkillParam> = new StructSkillParam()

/** What raises an attribute of towers for one battle. */
export class VOExtAttributeItem implements IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(VOExtAttributeItem)

  /** The feature that added it, and the side and hero whose effect did. */
  sourceModule = 0
  sourceHomeaway = 0
  sourceHeroID = -1
  /** The side and the hero that it is for; -1: any. */
  homeaway = 0
  targetID = 0
  /** How many times it counts; -1: by the tower's merge level. */
  rate = 1
  arrtibuteStruct = NO_VALUE

  /** Without the side and hero that added it. */
  clone(): VOExtAttributeItem {
    const copy = VOExtAttributeItem.pool.getObj()
    copy.sourceModule = this.sourceModule
    copy.homeaway = this.homeaway
    copy.targetID = this.targetID
    copy.rate = this.rate
    copy.arrtibuteStruct = SkillParamStructUtils.cloneParam(this.arrtibuteStruct)
    return copy
  }

  resetToPool(): void {
    this.sourceModule = this.sourceHomeaway = this.homeaway = this.targetID = 0
    this.sourceHeroID = -1
    this.rate = 1
    this.arrtibuteStruct = NO_VALUE
  }
}
