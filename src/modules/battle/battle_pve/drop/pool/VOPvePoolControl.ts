import { single } from '@/utils/single'
import { VOPveEquipControl } from '../../equip/VOPveEquipControl'
import { PvePoolConditionControl } from '../pool_condition/PvePoolConditionControl'
import { VOPvePoolItem } from './VOPvePoolItem'

/** The pieces that may be offered as the bag stands now. */
export class VOPvePoolControl {
  static readonly getInstance = single(() => new VOPvePoolControl())

  private readonly equipPoolArrayTemp: VOPvePoolItem[] = []

  /** In the order of the table. The next call uses list and candidates again: keep their ids. */
  getEquipVOPoolArray(): readonly VOPvePoolItem[] {
    const candidates = this.equipPoolArrayTemp
    const conditions = PvePoolConditionControl.getInstance()
    this.putEquipVOPoolArray(candidates)
    for (const row of VOPveEquipControl.getInstance().getBaseEquipArray()) {
      if (!row.conditionVec.every(id => conditions.getResByConditionID(id))) continue
      const candidate = Object.assign(VOPvePoolItem.pool.getObj(), { poolTable: row, equipId: row.equipID })
      candidate.updateSourceNumAndWeight()
      if (candidate.isFull) VOPvePoolItem.pool.putObj(candidate)
      else candidates.push(candidate)
    }
    return candidates
  }

  private putEquipVOPoolArray(list: VOPvePoolItem[]): void {
    for (const candidate of list.splice(0)) VOPvePoolItem.pool.putObj(candidate)
  }
}
