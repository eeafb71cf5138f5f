import type { IPoolObject } from '@/common/pool/IPoolObject'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { MonsterState } from '../kinds'

/** A single special monster, such as a guild's boss. -1: the table's value, or none. */
export class VOMonsterAddData implements IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(VOMonsterAddData)

  enemyid = 0
  homeaway = 0
  hp = -1
  speed = -1
  physicalReduce = -1
  magicReduce = -1
  sp = -1
  idType = -1
  gid = -1
  finalReduce = -1
  state: number = MonsterState.born

  resetToPool(): void {
    Object.assign(this, new VOMonsterAddData())
  }
}
