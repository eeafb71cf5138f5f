import { type Drop, DropType, HeroQuality, ItemId, ItemType } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { mallOnStage } from '@/modules/mall/mallTabs'
import { buyExchange } from '@/modules/mall/purchases'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { setting } from '@/modules/utils/setting'
import { ItemTableData } from '@/staticdata/items'
import { PatrolShowBoxTableData } from '@/staticdata/minigames'
import { withRewardPopUp } from '../showRewards'
import { ServiceOpenBoxControl } from './ServiceOpenBoxControl'
import { WaitingBoxes } from './WaitingBoxes'

type Offer = [again?: () => void, cost?: Drop]

/** Hands what a chest has brought to the reward pop-up, with an offer of the same again. */
export function showChestRewards(boxID: number, prize: readonly Drop[], then?: () => void): void {
  const shown = boxID === ItemId.diamondChest ? prize.flatMap(legendsApart) : prize
  withRewardPopUp(popUp => {
    const items = VODropItemControl.getInstance().getVOItemArrayByRewardItem(shown)
    popUp.boxID = boxID
    if (then) popUp.whenSeen(then)
    const isPatrol = !!PatrolShowBoxTableData.getData(boxID)
    if (isPatrol && !popUp.skip) popUp.openCompensateRewardAnimation(items, null, ...drawAgain(boxID))
    else popUp.openCompensateReward(items, 0, null, null, ...(isPatrol ? drawAgain : buyAgain)(boxID))
  })
}

function legendsApart(drop: Drop): Drop[] {
  const row = ItemTableData.getData(drop.dropID)
  const isLegend = row?.type === ItemType.hero && row.quality === HeroQuality.legend
  return isLegend ? Array(drop.dropNum).fill({ ...drop, dropNum: 1 }) : [drop]
}

function drawAgain(dropID: number): Offer {
  const stack = VOItemControl.getInstance().getItemByStaticId(dropID)
  if (!stack?.count) return []
  const dropNum = stack.count >= 10 ? 10 : 1
  const draw = () => ServiceOpenBoxControl.getInstance().sendOpenBox(stack.serverData.uuid, dropNum, true)
  return [draw, { dropType: DropType.item, dropID, dropNum }]
}

/** Not while some of them are still to be opened: "again" would be taken for the next one. */
function buyAgain(boxID: number): Offer {
  if (VOItemControl.getInstance().getCountByStaticId(boxID)) return []
  const record = VOExchangeControl.getInstance().getExchange(WaitingBoxes.getInstance().exchangeID)
  const row = record?.exchangeData
  if (row?.exchangeItem[0]?.dropID !== boxID || record?.isSoldOut) return []
  const isFive = boxID === ItemId.diamondChest && mallOnStage.boughtFive
  const count = isFive ? setting('open_box_rebate_five_num') : 1
  return [() => void buyExchange(row.id, count), row.commonCost[0]]
}
