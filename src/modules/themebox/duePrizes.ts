/*
 * Reports the season prizes that could be taken now to the shared list of unclaimed prizes, with
 * the way to open the track.
 */
import type { Drop } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { openThemeBox } from './themeBoxWays'
import { VoThemeBoxControl } from './vos/VoThemeBoxControl'

function duePrizes(): Drop[] {
  const store = VoThemeBoxControl.getInstance()
  const due = store.getList().filter(entry => store.hasPrize(entry))
  // An entry may be due for one track only, so each prize is checked again by itself.
  return due.flatMap(({ tableData, isPrize, isRechargePrize }) => [
    ...(isPrize ? [] : tableData!.prize),
    ...(store.m_dataThemebox!.isRecharge && !isRechargePrize ? tableData!.rechargePrize : []),
  ])
}

export const plugIn = (): void => void prizePlaces.push({ prizes: duePrizes, open: openThemeBox })
