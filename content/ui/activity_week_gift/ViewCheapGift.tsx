import { ButtonMain } from '../basic_component/ButtonMain'
import { eventPage } from '../theme/events'
import { TabList, TimeLeft } from '../theme/lists'
import { GearShelf } from '../theme/shelves'
import { Caption } from '../theme/texts'

const onOffer = { package_rmb: 'on offer' }

/** Packs in tabs, by how often they come again. */
export const ViewCheapGift = eventPage(
  {
    face: { colour: '#14a38b', picture: 'convenience-store', motif: ['wrapped-gift', 'label'] },
    title: 'event_10700',
    line: 'activity_cheap_gift_day_tips',
    lineName: 'txt_info',
    time: false,
    head: <TimeLeft name="text_time" show={{ show_time: 'ends' }} />,
    controllers: { show_time: ['no end', 'ends'], package_rmb: ['none', 'on offer'] },
    sample: { pages: { show_time: 'ends', package_rmb: 'on offer' } },
  },
  <>
    <TabList name="btn_list" titles={['gift_shop_tab_once', 'gift_shop_tab_day']} margin={[-56, 0, 0, 0]} />
    <column live grow={1} gap={10}>
      <row gap={12} height={76} padding={[0, 18, 0, 12]} show={onOffer}>
        <Caption name="txt_info_1" text="txt_pack_recharge_rmb" align={undefined} grow={1} height={64} />
        <ButtonMain name="btn_recharge" width={164} sample={{ title: '¥8' }} />
      </row>
      <GearShelf name="item_list" />
    </column>
  </>,
)
