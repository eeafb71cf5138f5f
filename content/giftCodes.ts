import { type Drop, ItemId } from '../src/modules/item_datas/itemKinds'
import { item } from './rows'

export const GIFT_MAIL = 823_002

/** Only the server knows them. Each role may redeem each once, in capitals or not. */
export const giftCodes: ReadonlyMap<string, readonly Drop[]> = new Map([
  ['WELCOME', [item(ItemId.diamond, 200), item(ItemId.gold, 2000)]],
  ['RAINBOW', [item(ItemId.rainbow, 30)]],
])
