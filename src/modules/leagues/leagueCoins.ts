import type { Drop } from '@/modules/item_datas/itemKinds'
import { setting } from '@/modules/utils/setting'
import { DropTableData } from '@/staticdata/items'

/** What every match of either league brings. Its balance doesn't name them. */
export const leagueCoins = (isWon: boolean): readonly Drop[] =>
  DropTableData.getData(setting(isWon ? 'fightwin_kings_coin_drop_id' : 'fightlost_kings_coin_drop_id'))
    ?.showDropItemList ?? []
