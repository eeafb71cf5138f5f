import { heroHooks } from '@/modules/herocultivatemain/heroHooks'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { RecieveItemRuneMsg } from '@/modules/protocol/itemrunemsg'
import { VORuneStoneControl } from './vos/VORuneStoneControl'

export function plugIn(): void {
  const store = VORuneStoneControl.getInstance()
  const bag = VOItemControl.getInstance()
  bag.on('ITEM_ARRIVING', store, store.runeStoneAddNew)
  bag.on('BATTLE_ARRAY_CHANGE', store, store.refreshSyncRuneStoneData)

  heroHooks.attributes.push((_, arrayID) => store.workingRowsOf(arrayID).flatMap(({ allAttr }) => allAttr))

  // What has changed comes before each reply, in the syncs of items and arrays.
  RecieveItemRuneMsg.handle({
    __sc__p_role_battlearraygemup: reply => store.receiveBattleArrayUpRuneStone(reply),
    __sc__p_role_battlearraygemdown: reply => store.receiveBattleArrayDownRuneStone(reply),
    __sc__p_role_itemgemcomposite: reply => store.receiveRuneStoneComposite(reply),
    __sc__p_role_itemgemrefinement: reply => store.receiveRuneStoneRefinement(reply),
    __sc__p_role_itemgemalldown: reply => store.responseAllTeamDownRuneStone(reply),
  })
}
