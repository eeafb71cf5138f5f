import type { Drop } from '../src/modules/item_datas/itemKinds'
import { diamonds, gold, rainbows } from './prizes'

export const GIFT_MAIL = 823002
/** The notice board tells it to everybody. */
export const WELCOME_CODE = 'WELCOME'

/** The client knows none of them. Each role may redeem each once, in capitals or not. */
export const giftCodes: ReadonlyMap<string, readonly Drop[]> = new Map([
  [WELCOME_CODE, [diamonds(200), gold(2000)]],
  ['RAINBOW', [rainbows(30)]],
])
