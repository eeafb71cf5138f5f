import { eventPage, facesBy } from '../theme/events'
import { FundSale, fundPages } from '../theme/funds'
import { TabList } from '../theme/lists'
import { Caption } from '../theme/texts'
import { trackPages } from '../theme/tracks'
import { ItemGrowFundList } from './ItemGrowFundList'

/** The funds with a free and a paid line of prizes, a tab for each. */
export const ViewGrowUpFundMain = eventPage(
  {
    ...facesBy(
      'recahrge_type',
      {
        level: {
          colour: '#2b7fd9',
          host: 'professor',
          picture: 'graduation-cap',
          motif: ['star', 'gem-stone'],
        },
        score: { colour: '#d98a1a', host: 'lion', picture: 'trophy', motif: ['gem-stone', 'sports-medal'] },
        rounds: { colour: '#1aa6a0', host: 'dog', picture: 'handshake', motif: ['water-wave', 'gem-stone'] },
        trials: {
          colour: '#c2453a',
          host: 'ninja',
          picture: 'crossed-swords',
          motif: ['shield', 'gem-stone'],
        },
      },
      { btn_state: fundPages, tracks: trackPages },
    ),
    titleSample: 'event_10523',
    line: [
      '达成目标即可领奖，购买后再解锁豪华奖励！',
      'Every goal has a free reward. Buy the fund for golden ones too!',
    ],
    lineName: 'txt_line',
    lineForMoney: true,
    time: false,
    alone: true,
    head: <FundSale />,
  },
  <>
    <row justify="between" height={32} show={{ tracks: 'both' }}>
      <Caption text="event_free" width={160} />
      <Caption text={['豪华奖励', 'With the fund']} width={256} />
    </row>
    <list name="list_reward" of={ItemGrowFundList} stretch grow={1} gap={4} selection="none" sample={5} />
    <TabList name="list_activitys" titles={['fund_tab_10522', 'fund_tab_10523']} />
  </>,
)
