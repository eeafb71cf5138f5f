import { EventType } from '../../../src/modules/activitys/EventType'
import { eventPage, facesBy } from '../theme/events'
import { FundSale, fundPages } from '../theme/funds'
import { TaskList } from '../theme/shelves'

/** A fund whose tasks pay once it is bought. */
export const ViewGroupFund = eventPage(
  {
    ...facesBy(
      'fund',
      {
        [EventType.growthFund]: {
          colour: '#2fa85a',
          host: 'owl',
          picture: 'chart-increasing',
          motif: ['gem-stone', 'trophy'],
        },
        [EventType.heroFund]: {
          colour: '#e2483f',
          host: 'king',
          picture: 'rainbow',
          motif: ['star', 'trophy'],
        },
        [EventType.summonerFund]: {
          colour: '#7a4fd6',
          host: 'wizard',
          picture: 'crystal-ball',
          motif: ['gem-stone', 'sparkles'],
        },
      },
      { btn_state: fundPages },
    ),
    titleSample: 'event_10032',
    line: ['购买一次，达成目标就有丰厚回报！', 'Buy once, and every goal you reach pays you back!'],
    lineName: 'txt_line',
    time: false,
    head: <FundSale />,
  },
  <TaskList name="item_list" />,
)
