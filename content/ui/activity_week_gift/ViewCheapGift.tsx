import { ButtonPrice } from '../basic_component/ButtonPrice'
import { eventPage } from '../theme/events'
import { TabList, TimeLeft } from '../theme/lists'
import { GearShelf } from '../theme/shelves'

/** Packs in tabs, by how often they come again. */
export const ViewCheapGift = eventPage(
  {
    face: { colour: '#14a38b', host: 'duck', picture: 'convenience-store', motif: ['wrapped-gift', 'label'] },
    title: 'event_10790',
    line: 'activity_cheap_gift_day_tips',
    lineName: 'txt_info',
    time: false,
    head: (
      <>
        <TimeLeft name="text_time" show={{ show_time: 'ends' }} />
        <ButtonPrice
          name="btn_recharge"
          forMoney
          width={280}
          height={62}
          sample={{ title: 'All packs: ¥8' }}
          show={{ package_rmb: 'on offer' }}
        />
      </>
    ),
    controllers: { show_time: ['no end', 'ends'], package_rmb: ['none', 'on offer'] },
    sample: { pages: { show_time: 'ends', package_rmb: 'on offer' } },
  },
  <>
    <TabList name="btn_list" titles={['gift_shop_tab_once', 'gift_shop_tab_day']} />
    <GearShelf name="item_list" />
  </>,
)
