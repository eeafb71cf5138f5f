import { EventUI } from '@/uikit/EventUI'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { RoleTower } from './RoleTower'

/** The piece on a boss square: it can't be lifted, and takes no drop. */
export class RoleTowerBoss extends RoleTower {
  static override readonly pool: ObjectPoolItemUtils<RoleTower> = new ObjectPoolItemUtils(RoleTowerBoss)

  constructor() {
    super()
    this.m_itemTowerInteractive.offAll('mousedown').offAll(EventUI.DROP)
  }
}
