import { heroHooks } from '@/modules/herocultivatemain/heroHooks'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { RecieveItemRuneMsg } from '@/modules/protocol/itemrunemsg'
import { taskHooks } from '@/modules/task/taskHooks'
import { INLAY_TASK } from '@/modules/task/taskKinds'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { rowsOf } from '@/modules/utils/shapes'
import { BattleArrayTableData } from '@/staticdata/towers'
import { areRunesOpen } from './runeStoneWays'
import { qualityOf, VORuneStoneControl } from './vos/VORuneStoneControl'

const arrays = rowsOf(BattleArrayTableData)

export function plugIn(): void {
  const store = VORuneStoneControl.getInstance()
  const bag = VOItemControl.getInstance()
  bag.on(VOItemControl.ITEM_ARRIVING, store, store.runeStoneAddNew)
  bag.on(VOItemControl.BATTLE_ARRAY_CHANGE, store, store.refreshSyncRuneStoneData)

  heroHooks.attributes.push((_, arrayID) => store.workingRowsOf(arrayID).flatMap(({ allAttr }) => allAttr))
  heroHooks.runeValue = arrayID => store.caculateBattleArrayRuneFightValue(arrayID)
  heroHooks.runesNeedCare = arrayID => areRunesOpen() && store.getCurTeamRuneRedPoint(arrayID)
  // Any of the ordinary teams will do, since the page fills them all.
  taskHooks.progress[INLAY_TASK] = row => {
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

  // What has changed comes before each reply, in the syncs of items and arrays.
  RecieveItemRuneMsg.handle({
    __sc__p_role_battlearraygemup: reply => store.receiveBattleArrayUpRuneStone(reply),
    __sc__p_role_battlearraygemdown: reply => store.receiveBattleArrayDownRuneStone(reply),
    __sc__p_role_itemgemcomposite: reply => store.receiveRuneStoneComposite(reply),
    __sc__p_role_itemgemrefinement: reply => store.receiveRuneStoneRefinement(reply),
    __sc__p_role_itemgemalldown: reply => store.responseAllTeamDownRuneStone(reply),
  })
}
