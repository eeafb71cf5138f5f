import { browser } from '@/engine/browser'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { RecieveLogin } from '@/modules/protocol/login'
import { type PTCL_S_Role_SynItemData, RecieveRole } from '@/modules/protocol/role'
import { game } from '@/modules/utils/game'
import { LogUtils } from '@/utils/LogUtils'
import { RedPointUpdateByItemChangeControl } from '@/utils/RedPointUpdateByItemChangeControl'
import { ItemId } from './itemKinds'
import { VODropItemControl } from './VODropItemControl'
import { VOItemControl } from './VOItemControl'
import { VOItemFactory } from './VOItemFactory'

export function plugIn(): void {
  const bag = VOItemControl.getInstance()
  const drops = VODropItemControl.getInstance()

  game.makeItem = (id, count) => VOItemFactory.createItemDataBy(id, false, count)
  game.itemsOfDrops = given => drops.getVecVoitemBaseByVecDropItem(given)
  game.itemIdOfDrop = (dropType, id) => drops.dropTypeTransformItemId(dropType, id)
  game.ownItem = id => bag.getItemByStaticId(id)
  game.ownCount = (id, dropType) => bag.getCountByStaticId(id, dropType)
  game.bag = kind => bag.getItemsByBagType(kind)
  game.checkEnoughItem = (id, count, lack) => bag.checkEnoughItem(id, count, lack)
  game.headFrameIcon = (frameID, headID) => bag.getHeadFrameIcon(frameID, headID)

  bag.on('ITEM_ARRIVING', undefined, tagGoldChange)

  RecieveLogin.handle({
    __sc__p_role_synroledata({ roleItemInfo, battlearray }) {
      bag.resetItems(roleItemInfo)
      bag.resetBattlearray(battlearray)
    },
    __sc__p_role_synbattlearraydata: ({ battlearray }) => bag.resetBattlearray(battlearray),
  })
  RecieveRole.handle({
    __sc__p_role_synitemdata: syncItems,
    __sc__p_role_itemlock: ({ errorcode }) => answerLock(true, errorcode),
    __sc__p_role_itemunlock: ({ errorcode }) => answerLock(false, errorcode),
  })
}

export function syncItems(message: PTCL_S_Role_SynItemData): void {
  const bag = VOItemControl.getInstance()
  bag.event('ITEM_ARRIVING', message)
  bag.syaItemData(message)
  RedPointUpdateByItemChangeControl.getInstance().updateForBagItem()
  bag.refreshItemExpiryCDtime(message.changeItem)
  bag.event('ITEM_ARRIVED', message)
}

/** The lock itself comes with the item's next record. */
function answerLock(isLocked: boolean, errorcode: number): void {
  if (!errorcode) VOItemControl.getInstance().event('ITEM_LOCK', isLocked)
  LogUtils.log(isLocked ? 'item lock' : 'item unlock', errorcode)
}

/** The native host's publisher counts when gold comes and goes. */
function tagGoldChange({ changeItem }: PTCL_S_Role_SynItemData): void {
  if (!browser.isConchApp) return
  for (const { ItemUUID, itemID, itemNum } of changeItem) {
    const before = VOItemControl.getInstance().getItemByUUID(ItemUUID)?.count ?? itemNum
    if (itemID === ItemId.gold && itemNum !== before)
      PlatformSdkControl.getInstance().vkPrintInfo(itemNum < before ? 'decreaseCoin' : 'increaseCoin')
  }
}
