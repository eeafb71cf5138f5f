/*
 * Answers whether a condition row holds for the equipment bag as it stands now. The row's type
 * picks a check from CHECKS, and p1 goes to it as the piece's id.
 */
import { game } from '@/modules/utils/game'
import { CSVPvePoolConditionTableData } from '@/staticdata/skills'
import type { ForEach } from '@/utils/ForEach'
import { single } from '@/utils/single'
import { bagRoom, VOPveEquipControl } from '../../equip/VOPveEquipControl'
import { PoolCondition } from './PoolCondition'

const bag = () => VOPveEquipControl.getInstance()

const CHECKS: ForEach<typeof PoolCondition, ((p1: number) => boolean) | undefined> = {
  [PoolCondition.has]: equipId => bag().countOf(equipId) > 0,
  [PoolCondition.lacks]: equipId => bag().countOf(equipId) === 0,
  // The piece does not matter here. With room for 6, a bag of 5 passes and a bag of 6 fails.
  [PoolCondition.hasRoom]: () => bag().getEquipBagArray().length < bagRoom(),
}

/** What must hold for a piece to be offered. */
export class PvePoolConditionControl {
  static readonly getInstance = single(() => new PvePoolConditionControl())

  getResByConditionID(id: number): boolean {
    const row = CSVPvePoolConditionTableData.getData(id)
    if (!row) game.hintError(`CSVPvePoolConditionTableData 没找到：${id}`)
    // A missing row or a type without a check counts as not met, which keeps the piece out of the
    // pool.
    return !!row && !!CHECKS[row.type]?.(row.p1)
  }
}
