import type { Drop } from '@/modules/item_datas/itemKinds'
import { shownDrops } from '@/modules/utils/drops'
import { setting } from '@/modules/utils/setting'

/** What every match of either league brings. Its balance doesn't name them. */
export const leagueCoins = (isWon: boolean): readonly Drop[] =>
  shownDrops(setting(isWon ? 'fightwin_kings_coin_drop_id' : 'fightlost_kings_coin_drop_id'))
