import { showRedPoint } from '@/common/scene/showRedPoint'
import { TypeItemInfoButton } from '@/consts/TypeItemInfoButton'
import { withCommas } from '@/engine/text/withCommas'
import { GameConfig } from '@/globals/GameConfig'
import { word } from '@/globals/word'
import { type UI_ItemMallWare, UI_ItemMallWares } from '@/guicode/viewuicode/game_mall'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { withChestInfo, withRandomChestInfo } from '@/modules/gameItems/chests'
import { hint } from '@/modules/hint/hint'
import { type Drop, ItemId, ItemType } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { game } from '@/modules/utils/game'
import { holds } from '@/modules/utils/owned'
import { ItemMapSkinTableData } from '@/staticdata/looks'
import { RechargeTableData } from '@/staticdata/shop'
import { TimeUtils } from '@/utils/TimeUtils'
import { TEST_PURCHASE } from '../mallTabs'
import { openMallBuy } from '../mallWays'
import { buyExchange, mayExchange } from '../purchases'
import type { ExchangeRecord } from '../vo/ExchangeRecord'
import { VOExchangeControl } from '../vo/VOExchangeControl'
import { type Heading, heading, type Line, line, type Page } from './lines'

const PER_LINE = 3

/** Something on a shelf. */
export interface Ware {
  /** Names its cell. */
  readonly key: string
  readonly goods: Drop
  readonly name?: string
  readonly icon?: string
  /** From the bag, in cents, or none. */
  readonly price: Drop | number | 'free' | 'video'
  /** Why it can't be had: stands in place of the price. */
  readonly closed?: string
  /** The player has it for good, and is told so there. */
  readonly isOwned?: boolean
  /** Closed until then. */
  readonly opensAt?: number
  readonly limit?: string
  readonly tag?: string
  readonly isPraised?: boolean
  tap(): void
}

export const itemOfDrop = (drop: Drop): VOItemBase | undefined =>
  VODropItemControl.getInstance().getVoItemByDropItem(drop)

export function showWare(cell: UI_ItemMallWare, ware: Ware, page: Page): void {
  const { key, goods, name, icon, price, isOwned, opensAt, limit = '', tag, isPraised } = ware
  const closed = isOwned ? word('mall_owned') : ware.closed
  const item = itemOfDrop(goods)
  cell.name = `ware_${key}`
  cell.m_txt_name.text = name ?? item?.getName() ?? ''
  cell.m_loader_icon.url = icon || (item?.getIcon() ?? '')
  cell.c_quality.selectedIndex = item?.baseData?.quality ?? 0
  cell.m_txt_amount.text =
    goods.dropNum > 1
      ? `x${withCommas(goods.dropNum)}`
      : item?.baseData?.expiryTime
        ? word('mall_days', item.expiryDays)
        : ''
  cell.m_txt_limit.text = limit
  cell.c_tag.pageIf('tag', tag)
  cell.m_txt_tag.text = tag ?? ''
  cell.c_label.pageIf('praised', isPraised)
  page.countdown(cell.m_txt_price, opensAt, { format: TimeUtils.formater10 })
  if (closed === undefined) showPrice(cell, price)
  else cell.c_price.page = 'closed'
  if (closed) cell.m_txt_price.text = closed
  showRedPoint(cell, closed === undefined && price === 'free')
  cell.setClick(cell, () => ware.tap())
}

function showPrice(cell: UI_ItemMallWare, price: Ware['price']): void {
  if (typeof price === 'object') {
    cell.c_price.page = holds(price) ? 'items' : 'lacking'
    cell.m_loader_cost.url = itemOfDrop(price)?.getIcon(true) ?? ''
    cell.m_txt_price.text = price.dropNum
    cell.m_txt_price_red.text = price.dropNum
  } else {
    cell.c_price.page = typeof price === 'number' ? 'money' : price
    cell.m_txt_price.text = typeof price === 'number' ? priceText(price) : word('mall_free')
  }
}

/** These stand above every page, so their shelves show no purse. */
const ON_TOP: readonly number[] = [ItemId.gold, ItemId.diamond]

const purseFor = (wares: readonly Ware[]): Drop | undefined =>
  wares.flatMap(({ price }) => (typeof price === 'object' && !ON_TOP.includes(price.dropID) ? price : []))[0]

/** Wares under their heading. Without any that the player lacks, it would only be in the way. */
export function shelfOf(head: Heading, wares: readonly Ware[]): Line[] {
  if (wares.every(({ isOwned }) => isOwned)) return []
  const lines = Array.from({ length: Math.ceil(wares.length / PER_LINE) }, (_, at) =>
    line(UI_ItemMallWares, (view, page) =>
      view.m_list_wares.fill(wares.slice(at * PER_LINE, (at + 1) * PER_LINE), (cell, ware) =>
        showWare(cell, ware, page),
      ),
    ),
  )
  return [heading({ ...head, purse: purseFor(wares) }), ...lines]
}

/**
 * Shows the goods and their price, and goes on if the player agrees. The purse is tested after that: who can't pay yet
 * may still want to know what they would get.
 */
export function confirmGoods(goods: Drop, price: Drop, buy: () => void): void {
  const item = itemOfDrop(goods)
  if (!item) return
  const offer = [item.id, TypeItemInfoButton.TYPE_BUY, buy, undefined, itemOfDrop(price)] as const
  if (item.baseData?.type === ItemType.chest) withChestInfo(panel => panel.showInfoScene(...offer, true))
  else if (item.baseData?.type === ItemType.randomChest)
    withRandomChestInfo(panel => panel.showRewardsInfo(...offer))
  else if (item.baseData?.type === ItemType.mapSkin)
    AlertControl.getInstance().alertTextAndBtnCost(
      word('map_skin_rainbow_buy', price.dropNum, item.getName()),
      price,
      buy,
    )
  else openMallBuy(item, [price], buy)
}

/** What the player has bought, or their level, may stand in the way. */
function whyClosed({ exchangeData, isSoldOut }: ExchangeRecord): string | undefined {
  const { conditionLevel: level } = exchangeData
  if (isSoldOut) return word('UI_describe_53')
  return game.level() < level ? word('event_good_level', level) : undefined
}

/** The limit of the shortest period that has one. What can be had once for good needs no count. */
export function limitOf({ exchangeData: row, dayNum, weekNum, totleNum }: ExchangeRecord): string {
  const limits = [
    ['mall_limit_day', row.conditionDayNum, dayNum],
    ['mall_limit_week', row.conditionWeekNum, weekNum],
    ['common_limit_buy', row.conditionTotleNum, totleNum],
  ] as const
  const [key, most, used] = limits.find(([, limit]) => limit) ?? []
  return key && row.conditionTotleNum !== 1 ? word(key, Math.max(0, most - used), most) : ''
}

export function exchangeWare(record: ExchangeRecord, id: number, buy: () => void): Ware {
  const { exchangeItem, icon } = record.exchangeData
  const [goods] = exchangeItem
  const [price] = record.getCostDropItem()
  const bonus = ItemMapSkinTableData.getData(goods.dropID)?.allAttr[0]?.value
  const { isOwned } = record
  return {
    key: String(id),
    goods,
    icon,
    price: price ?? 'free',
    limit: bonus ? word('closet_crit', bonus / 100) : isOwned ? '' : limitOf(record),
    closed: whyClosed(record),
    isOwned,
    tap() {
      if (isOwned) return hint('mall_already_owned')
      if (!mayExchange(record)) return
      if (price) confirmGoods(goods, price, buy)
      else buy()
    },
  }
}

export const groupWares = (groupID: number): Ware[] =>
  VOExchangeControl.getInstance()
    .getExchangeGroupDataArray(groupID)
    .map(record => exchangeWare(record, record.exchangeData.id, () => buyExchange(record.exchangeData.id)))

/** A free exchange that takes a video, where there can be one. */
export function videoWares(exchangeID: number): Ware[] {
  const record = VOExchangeControl.getInstance().getExchange(exchangeID)
  if (!record || !VideoAdControl.getInstance().isOffered) return []
  const ware = exchangeWare(record, exchangeID, () =>
    watchAd(VideoPlace.elsewhere, () => buyExchange(exchangeID)),
  )
  return [{ ...ware, price: 'video', closed: ware.closed && word('legend_gem_get_today') }]
}

/** The one at `praisedPlace` is praised, as long as it has its bonus for the first purchase if there is one. */
export function productWares(ids: readonly number[], praisedPlace = ids.length): Ware[] {
  const store = RechargeControl.getInstance()
  const offered = ids.filter(id => id !== TEST_PURCHASE || GameConfig.isShow1Yuan)
  const rows = game.mayRecharge() ? offered.flatMap(id => RechargeTableData.getData(id) ?? []) : []
  return rows.map(row => {
    const hasBonus = row.firstPrize.length > 0 && !store.countOf(row.id).bFirstPrize
    return {
      key: `product_${row.id}`,
      goods: row.prize[0],
      name: word(row.name),
      icon: row.icon,
      price: row.money,
      closed: store.isSoldOut(row) ? word('UI_describe_53') : undefined,
      tag: hasBonus ? word('mall_first_bonus', row.first_show) : undefined,
      isPraised: row === rows.at(praisedPlace) && !row.isTicket && (hasBonus || !row.firstPrize.length),
      tap: () => store.buy(row.id),
    }
  })
}
