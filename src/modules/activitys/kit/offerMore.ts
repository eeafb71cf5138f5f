import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { itemOfDrop } from '@/modules/mall/shelves/wares'

/** Asks who can't pay a draw whether they want to get more. The coin's name fills each "%s" of the question. */
export function offerMore(coin: Drop, question: WordKey, openShop: () => void): void {
  const name = itemOfDrop(coin)?.getName()
  AlertControl.getInstance().alertOnlyText(word(question, name, name), AlertButtons.both, openShop)
}
