import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { openGoldLeague } from './goldLeagueWays'
import { VOGoldLeagueControl } from './vos/VOGoldLeagueControl'

export const plugIn = (): void =>
  void prizePlaces.push({
    prizes: () => VOGoldLeagueControl.getInstance().duePrizes,
    open: openGoldLeague,
  })
