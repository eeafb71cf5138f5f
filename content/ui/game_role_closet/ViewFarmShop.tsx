import { component } from '#views'
import { ItemMoney } from '../basic_component/ItemMoney'
import { HostBelow } from '../theme/Host'
import { TabList, TimeLeft } from '../theme/lists'
import { Page } from '../theme/Page'
import { GoodsShelf } from '../theme/shelves'
import { Quiet } from '../theme/texts'

/** The closet's shop. */
export const ViewFarmShop = component(
  { width: 640, height: 1136, controllers: { shop_type: ['weekly', 'fashions'] } },
  <Page title={['衣橱商店', 'Boutique']} backdrop="castle" gap={10} head={<ItemMoney name="item_currency" />}>
    <TabList titles={['closet_tab_weekly', 'closet_tab_fashions']} />
    <stack height={44}>
      <group name="group_time" row show={{ shop_type: 'weekly' }}>
        <TimeLeft name="txt_refresh_time" />
      </group>
      <Quiet
        name="txt_charm"
        text={['魅力越高，可买的时装越多', 'More charm unlocks finer clothes']}
        size={22}
        show={{ shop_type: 'fashions' }}
      />
    </stack>
    <HostBelow hero="timekeeper" thing="ribbon" bottom={16} />
    <GoodsShelf name="list_equipment" />
  </Page>,
)
