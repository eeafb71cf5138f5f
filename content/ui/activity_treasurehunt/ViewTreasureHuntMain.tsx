import { CoinPurse } from '../theme/drawBoards'
import { eventPage } from '../theme/events'
import { HostBelow } from '../theme/Host'
import { TabList } from '../theme/lists'
import { GearShelf, TaskList } from '../theme/shelves'
import { ViewTreasureHuntDraw } from './ViewTreasureHuntDraw'

/** The hunt with its three tabs. */
export const ViewTreasureHuntMain = eventPage(
  {
    face: { colour: '#5f9e32', host: 'hunter', picture: 'world-map', motif: ['compass', 'palm-tree'] },
    title: 'event_10310',
    line: ['跟着路标一圈圈深入，找到中心的宝藏！', 'Follow the signposts inwards to the treasure!'],
    lineName: 'txt_line',
    help: true,
    alone: true,
    purse: <CoinPurse coin="world-map" />,
    controllers: { type: ['draw', 'tasks', 'shop'] },
  },
  <column grow={1} gap={0}>
    <stack grow={1}>
      <ViewTreasureHuntDraw name="view_draw" show={{ type: 'draw' }} />
      <HostBelow hero="dog" thing="compass" bottom={16} show={{ type: ['tasks', 'shop'] }} />
      <TaskList fill show={{ type: 'tasks' }} />
      <GearShelf fill show={{ type: 'shop' }} />
    </stack>
    <TabList
      titles={['treasure_tab_draw', 'treasure_tab_tasks', 'treasure_tab_shop']}
      margin={[8, 0, -8, 0]}
    />
  </column>,
)
