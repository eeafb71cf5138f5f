import { component } from '#views'
import { theme } from '../../theme'
import { ItemMoney } from '../basic_component/ItemMoney'
import { HostBelow } from '../theme/Host'
import { TabList } from '../theme/lists'
import { Page } from '../theme/Page'
import { GoodsShelf } from '../theme/shelves'

export const ViewKingLeagueShop = component(
  theme.stage,
  <Page title={['联赛商店', 'League shop']} backdrop="castle" head={<ItemMoney name="item_kingscore" />}>
    <TabList titles={['kings_league_tab_normal', 'kings_league_tab_activity']} />
    <HostBelow hero="gunner" thing="trident-emblem" bottom={16} />
    <GoodsShelf />
  </Page>,
)
