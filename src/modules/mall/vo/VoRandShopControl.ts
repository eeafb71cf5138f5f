import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Role_SynRandShopData } from '@/modules/protocol/login'
import { RandShopItemTableData } from '@/staticdata/shop'
import { startOfDay } from '@/utils/localDay'
import { single } from '@/utils/single'

export interface VoRandShopPosition {
  readonly shopID: number
  readonly position: number
  /** 0: the place is empty. */
  readonly shopItemID: number
  readonly buyNum: number
}

export interface VoRandShopIDData {
  readonly dayRefreshNum: number
  readonly vecPositions: readonly VoRandShopPosition[]
}

/** Until a shop's goods are replaced, and until the player may ask for others. */
export const renewalCD = (shopID: number): string => `CD_MALL_RANDSHIO_EVERY_DAY_SEKECT-${shopID}`
export const refreshCD = (shopID: number): string => `CD_MALL_RANDSHIO_EVERY_REFRESH_BTN_DAY_SEKECT-${shopID}`

export function isBoughtOut({ shopItemID, buyNum }: VoRandShopPosition): boolean {
  const row = RandShopItemTableData.getData(shopItemID)
  return !row || (row.buyNum > 0 && buyNum >= row.buyNum)
}

export const isFree = (place: VoRandShopPosition): boolean =>
  !isBoughtOut(place) && !RandShopItemTableData.getData(place.shopItemID)?.cost.length

/** The shops whose goods change every day. */
export class VoRandShopControl extends Dispatcher<'RAND_SHOP_CHANGE'> {
  static readonly getInstance = single(() => new VoRandShopControl())

  private readonly role = perRole(() => ({ shops: new Map<number, VoRandShopIDData>() }))

  get classifyObj(): ReadonlyMap<number, VoRandShopIDData> {
    return this.role.shops
  }

  updateRandShopData({ shopID, shopData }: PTCL_S_Role_SynRandShopData): void {
    const { positions, dayRefreshNum, dayCDTime } = shopData
    const vecPositions = positions.keys.map((position, at) => ({ shopID, position, ...positions.values[at] }))
    GameCDControl.getInstance().update(renewalCD(shopID), untilRenewal())
    GameCDControl.getInstance().update(refreshCD(shopID), dayCDTime)
    this.role.shops.set(shopID, { dayRefreshNum, vecPositions })
    this.event('RAND_SHOP_CHANGE')
  }

  get freeGoods(): Drop[] {
    const places = [...this.role.shops.values()].flatMap(shop => shop.vecPositions)
    return places.filter(isFree).flatMap(({ shopItemID }) => RandShopItemTableData.getData(shopItemID)!.give)
  }

  get hasFreeGoods(): boolean {
    return this.freeGoods.length > 0
  }
}

/** The goods of a new day may come a moment before the clock here shows midnight; they stay for the whole day. */
const EARLY_MS = 5000

function untilRenewal(): number {
  const now = ServerTimeControl.getInstance().serverUtcTime
  return Math.ceil((startOfDay(now + EARLY_MS, 1) - now) / 1000)
}
