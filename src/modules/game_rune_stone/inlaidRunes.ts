import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { qualityOf } from '@/modules/utils/items'
import { rowsOf } from '@/modules/utils/shapes'
import type { TaskTableData } from '@/staticdata/home'
import { BattleArrayTableData } from '@/staticdata/towers'
import { VORuneStoneControl } from './vos/VORuneStoneControl'

const arrays = rowsOf(BattleArrayTableData)

/** How far the player is with a task for runes in a team. Any ordinary team will do, since the page fills them all. */
export function inlaidRunes(row: TaskTableData): number {
  const store = VORuneStoneControl.getInstance()
  const teams = arrays()
    .filter(({ canDefine }) => canDefine)
    .map(({ arrayID }) =>
      store.stonesOf(arrayID).map(({ id, slotType }) => ({ holeType: slotType, level: qualityOf(id) })),
    )
  const has = (finishParam1: number): boolean =>
    teams.some(runes => VOTaskControl.getInstance().getRuneNumberByType(runes, { ...row, finishParam1 }))
  let count = 0
  while (count < row.finishParam1 && has(count + 1)) count++
  return count
}
