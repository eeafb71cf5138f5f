import { timer } from '@/engine/Timer'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { perRole } from '@/modules/gamestate/perRole'
import { BagKind, ItemId, ItemType, ONLY_OWNED } from '@/modules/item_datas/itemKinds'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { go } from '@/modules/utils/go'
import { ExchangeTableData } from '@/staticdata/events'
import { ItemChooseBoxTableData } from '@/staticdata/items'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { withChestScreens } from '../chests'
import { isWaitingBox } from '../rewardItems'
import { hasUnseenRewards } from '../showRewards'
import { ServiceOpenBoxControl } from './ServiceOpenBoxControl'

/** Chests come with the bag's sync, just before the reply whose rewards are to show first. */
const DELAY_MS = 150

const bag = VOItemControl.getInstance

/** The places in a random chest's list that the player may have. */
export const optionsOf = ({ boxInfo, condType }: ItemChooseBoxTableData): number[] =>
  boxInfo.flatMap(({ dropID }, place) =>
    condType !== ONLY_OWNED || bag().getCountByStaticId(dropID) ? place : [],
  )

function orderOf({ id, baseData: { type, quality } }: RealItem): number {
  const kind = type === ItemType.chest ? 1 : ItemChooseBoxTableData.getData(id)?.autoChoose ? 2 : 3
  return 1_000_000 * kind + 100_000 * quality + (id % 100_000)
}

function canOpen({ id, baseData }: RealItem): boolean {
  const row = ItemChooseBoxTableData.getData(id)
  return (
    baseData.type === ItemType.chest ||
    (!!row && (row.condType !== ONLY_OWNED || row.condCompensate.length > 0))
  )
}

function countToOpen({ id, count }: RealItem): number {
  if (id === ItemId.battleChest && count === 10) return count
  return id === ItemId.diamondChest && count <= 5 ? count : 1
}

/** Opens the chests in the bag by itself, one after the other: request, show, reward pop-up, next. */
export class WaitingBoxes {
  static readonly getInstance = single(() => new WaitingBoxes())

  readonly role = perRole(() => ({
    isAutoOpen: true,
    exchangeID: 0,
    curBoxItem: undefined as RealItem | undefined,
    /** The player wants no more shows, until the next login. */
    isHideOpenBoxAnim: false,
    /** Ten co-op chests are on their way, and get a show of their own. */
    showSpecial: false,
    /** Refused, or left unchosen: so many of each kind wait for the next arrival at home. */
    putAside: new Map<number, number>(),
  }))

  /** Off from a chest's request until the pop-up with its rewards has closed. */
  get isAutoOpen(): boolean {
    return this.role.isAutoOpen
  }
  set isAutoOpen(on: boolean) {
    this.role.isAutoOpen = on
  }

  /** The exchange that bought the chest which is being opened. */
  get exchangeID(): number {
    return this.role.exchangeID
  }
  set exchangeID(id: number) {
    this.role.exchangeID = id
  }

  /** Those that wait, in their order. */
  getSortChestList(): RealItem[] {
    return bag()
      .getItemsByBagType(BagKind.chests)
      .filter(box => isWaitingBox(box) && canOpen(box) && this.countOf(box) > 0)
      .sort((a, b) => orderOf(a) - orderOf(b))
  }

  getBagTypeBoxNum(): number {
    return sumOf(this.getSortChestList(), box => this.countOf(box))
  }

  /** How many of a kind wait. Another one of a kind that was put aside is opened like any other. */
  countOf({ id, count }: RealItem): number {
    return count - (this.role.putAside.get(id) ?? 0)
  }

  /** An exchange that has bought a chest can be repeated from its rewards. */
  checkIsCorrectExchangeId(id: number): void {
    const goods = ExchangeTableData.getData(id)?.exchangeItem[0]
    const held = goods && bag().getItemByStaticId(goods.dropID)
    this.exchangeID = held && isWaitingBox(held) ? id : 0
  }

  autoOpenBox(): void {
    if (this.getBagTypeBoxNum()) timer.once(DELAY_MS, this, this.delayAutoOpenBox)
  }

  /** Whatever held the next chest back is over. */
  goOn(): void {
    this.role.curBoxItem = undefined
    this.isAutoOpen = true
    this.autoOpenBox()
  }

  /** The chest that is being opened stays shut, and keeps no other waiting. */
  putAside(): void {
    const { curBoxItem, putAside } = this.role
    if (curBoxItem) putAside.set(curBoxItem.id, bag().getCountByStaticId(curBoxItem.id))
    this.goOn()
    if (!this.getBagTypeBoxNum()) go.nextPopUp()
  }

  delayAutoOpenBox(): void {
    const service = ServiceOpenBoxControl.getInstance()
    const [box] = this.getSortChestList()
    const isHome = GameStateControl.getInstance().typeGameState === GameState.home
    if (!box || !isHome || !this.isAutoOpen || service.sending || hasUnseenRewards() || bag().willFull())
      return
    // The screens come first: then nothing can get between a reply and its show.
    withChestScreens(({ ChooseBoxControl }) => {
      const row = ItemChooseBoxTableData.getData(box.id)
      if (!this.isAutoOpen) return
      this.role.curBoxItem = box
      this.isAutoOpen = false
      bag().setMonitorAddItem(true)
      LogUtils.log(`**********打开宝箱${box.id}**********`)
      if (!row) service.sendOpenBox(box.serverData.uuid, countToOpen(box))
      else if (row.autoChoose || !optionsOf(row).length) service.sendOpenChooseBox(box.serverData.uuid)
      else ChooseBoxControl.getInstance().openScene(box, row)
    })
  }
}
