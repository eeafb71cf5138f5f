import type { IPoolObject } from '@/common/pool/IPoolObject'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { copyResistances, type MonsterValues, type Resistances } from '../monster/MonsterSpawn'

/** A monster that a kill sends to the other side: as a camp's pattern for them, or waiting in a queue. */
export class VOMonsterSummon implements IPoolObject, Resistances {
  static readonly pool = new ObjectPoolItemUtils(VOMonsterSummon)

  id = -1
  hp = -1
  sp = -1
  finalReduce = -1
  resistDamageChange = 0
  resistCritrate = 0
  resistCritDamage = 0
  resistElementFire = 0
  resistElementIce = 0
  resistElementEarth = 0
  resistElementLight = 0
  resistElementDark = 0
  resistSpeed = 0
  shieldReduce = 0
  shield = 0
  hpMax = 0
  shieldMax = 0

  reset(id: number, values: MonsterValues, hpMax = values.hp ?? 0, shieldMax = values.shield ?? 0): this {
    this.id = id
    this.hp = values.hp ?? -1
    this.sp = values.sp ?? -1
    this.finalReduce = values.finalReduce ?? -1
    copyResistances(values, this)
    this.shield = values.shield ?? 0
    this.hpMax = hpMax
    this.shieldMax = shieldMax
    return this
  }

  resetToPool(): void {
    this.reset(-1, {})
  }
}
