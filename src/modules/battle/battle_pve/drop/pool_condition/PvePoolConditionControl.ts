import { game } from '@/modules/utils/game'
import { CSVPvePoolConditionTableData } from '@/staticdata/skills'
import { single } from '@/utils/single'
import { bagRoom, VOPveEquipControl } from '../../equip/VOPveEquipControl'

const bag = () => VOPveEquipControl.getInstance()

/** By the type of a condition's row. */
const CHECKS: Readonly<Record<number, ((p1: number) => boolean) | undefined>> = {
  1001: equipId => bag().countOf(equipId) > 0,
  1002: equipId => bag().countOf(equipId) === 0,
  1003: () => bag().getEquipBagArray().length < bagRoom(),
}

/** What must hold for a piece to be offered. */
export class PvePoolConditionControl {
  static readonly getInstance = single(() => new PvePoolConditionControl())

  getResByConditionID(id: number): boolean {
    const row = CSVPvePoolConditionTableData.getData(id)
    if (!row) game.hintError(`CSVPvePoolConditionTableData 没找到：${id}`)
    return !!row && !!CHECKS[row.type]?.(row.p1)
  }
}
