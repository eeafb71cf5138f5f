import { EventType } from '../../../src/modules/activitys/EventType'
import { icon } from '../../art/icons'
import { TabCommon } from '../basic_component/TabCommon'
import { Purse } from '../theme/drawing'
import { eventPage, type Face, FaceOf } from '../theme/events'
import { HostBelow } from '../theme/Host'
import { TabBar } from '../theme/Panel'
import { GearShelf, GoodsShelf } from '../theme/shelves'
import { ViewBingoGame } from './ViewBingoGame'

/** By client type. */
const faces: Record<string, Face> = {
  [EventType.bingo]: {
    colour: '#2aa876',
    host: 'elf',
    picture: 'bullseye',
    motif: ['pool-8-ball', 'hibiscus'],
  },
  [EventType.beachBingo]: {
    colour: '#17a5d8',
    host: 'dog',
    picture: 'beach-with-umbrella',
    motif: ['pool-8-ball', 'spiral-shell'],
  },
}

export const ViewBingoMain = eventPage(
  {
    face: Object.entries(faces).map(([typeActivityClient, face]) => (
      <FaceOf key={typeActivityClient} face={face} show={{ typeActivityClient }} />
    )),
    titleSample: 'event_10162',
    line: 'bingo_line',
    lineName: 'txt_line',
    help: true,
    alone: true,
    purse: <Purse picture={icon('pool-8-ball', 36)} />,
    controllers: { type: ['game', 'exchange', 'shop'], typeActivityClient: Object.keys(faces) },
  },
  <>
    <column grow={1} margin={[-20, 0, 0, 0]}>
      <ViewBingoGame name="viewGame" fill />
      <HostBelow hero="mech" thing="pool-8-ball" bottom={12} show={{ type: ['exchange', 'shop'] }} />
      <GoodsShelf name="list_goods" fill show={{ type: 'exchange' }} />
      <GearShelf name="list_shop" fill show={{ type: 'shop' }} />
    </column>
    <TabBar>
      <TabCommon name="btn_game" title={['宾果', 'Bingo']} width={192} />
      <TabCommon name="btn_exchange" title={['兑换', 'Trade']} width={192} />
      <TabCommon name="btn_shop" title={['商店', 'Shop']} width={192} />
    </TabBar>
  </>,
)
