import { icon } from '../../art/icons'
import { Amount } from '../theme/Amount'
import { eventPage } from '../theme/events'
import { HostBelow } from '../theme/Host'
import { TabList } from '../theme/lists'
import { GearShelf, GoodsShelf } from '../theme/shelves'
import { ViewQueQiaoGame } from './ViewQueQiaoGame'

/** The Qixi festival and its three tabs. */
export const ViewQixiFestival = eventPage(
  {
    face: {
      colour: '#c457c9',
      host: 'weaver',
      picture: 'revolving-hearts',
      motif: ['blackbird', 'sparkles'],
    },
    title: 'event_10146',
    line: ['搭起鹊桥，让牛郎织女相会！', 'Build the magpie bridge\nso the lovers can meet!'],
    lineName: 'txt_line',
    help: true,
    alone: true,
    controllers: { tab: ['bridge', 'shop', 'gifts'] },
    purse: (
      <Amount
        held
        width={220}
        icon="loader_currency"
        picture={icon('feather', 36)}
        text="txt_currency_num"
        sample="60"
      />
    ),
  },
  <>
    <stack grow={1}>
      <ViewQueQiaoGame name="view_game" fill />
      <HostBelow hero="cupid" thing="bouquet" bottom={12} show={{ tab: ['shop', 'gifts'] }} />
      <GoodsShelf name="list_convert" fill show={{ tab: 'shop' }} />
      <GearShelf name="recharge_list" fill show={{ tab: 'gifts' }} />
    </stack>
    <TabList name="list_btn" titles={['qixi_tab_bridge', 'qixi_tab_shop', 'qixi_tab_gifts']} />
  </>,
)
