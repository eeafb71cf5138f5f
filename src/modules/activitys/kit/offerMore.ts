import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { ask } from '@/modules/alert/ask'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { leadToPrize } from '@/modules/item_datas/unclaimed'
import { itemOfDrop } from '@/modules/mall/shelves/wares'
import { game } from '@/modules/utils/game'
import { bringFree, type Gear, hasStock } from '../gears'

/** For who lacks a coin, while their event has some that only need to be claimed. */
export const tellOfWaiting = (coin: Drop): void => hint('event_coins_wait', itemOfDrop(coin)?.getName())

/**
 * Asks who can't pay a draw whether they want to buy more of the shop's packs. While one of them brings some for nothing,
 * they are led there. Where no money is taken, they just hear what they lack, and see the shop; where it has nothing left,
 * they only hear. The coin's name fills each "%s" of the question.
 */
export function offerMore(coin: Drop, question: WordKey, openShop: () => void, packs: readonly Gear[]): void {
  if (leadToPrize(coin.dropID, coin.dropNum)) return
  if (bringFree(packs, coin)) {
    tellOfWaiting(coin)
    return void openShop()
  }
  const isOpen = hasStock(packs)
  const name = itemOfDrop(coin)?.getName()
  if (isOpen && game.mayRecharge()) return void ask(word(question, name, name), 'shop', openShop)
  hint('utils_notEnough', name)
  if (isOpen) openShop()
}
