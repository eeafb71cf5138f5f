import { EventType } from '../../../src/modules/activitys/EventType'
import { icon } from '../../art/icons'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Amount } from '../theme/Amount'
import { eventPage, FaceOf } from '../theme/events'
import { HostBelow } from '../theme/Host'
import { TabList, TimeLeft } from '../theme/lists'
import { GoodsShelf, TaskList } from '../theme/shelves'
import { ItemHeroGrowthReward } from './ItemHeroGrowthReward'

const faces = {
  [EventType.cupid]: { colour: '#e8589a', picture: 'sparkles', motif: ['rose', 'heart-with-arrow'] },
  [EventType.monkeyKing]: { colour: '#e07a1f', picture: 'sparkles', motif: ['peach', 'cloud'] },
  [EventType.risingHeroes]: {
    colour: '#35a86b',
    host: 'sprout',
    picture: 'seedling',
    motif: ['up-arrow', 'herb'],
  },
} as const
const ofHero = { face: ['10110', '10111'] }
/** With the gap below them. Newcomers have one page and no tabs, and its list takes their room. */
const TABS = 94
const shelf = { fill: true, selection: 'none', gap: 10 } as const

/** A hero's week; for new players, the growth page alone. */
export const ViewActivityNewHeroMain = eventPage(
  {
    face: Object.entries(faces).map(([page, face]) => (
      <FaceOf key={page} face={face} show={{ face: page }} />
    )),
    titleSample: 'event_10110',
    line: ['培养英雄，步步有礼', 'Level up heroes:\nevery step earns a reward'],
    lineName: 'txt_line',
    time: false,
    controllers: { face: Object.keys(faces), page: ['growth', 'road', 'shop'] },
    head: (
      <>
        <row live gap={8} width={350} height={44}>
          <TimeLeft name="text_time" holder="time_left" />
          <Amount
            held
            width={170}
            icon="loader_currency_icon"
            picture={icon('rose', 36)}
            text="text_currency_num"
            sample="120"
            show={ofHero}
          />
        </row>
        <row live gap={8} width={350} height={58}>
          <ButtonSecond
            name="btn_heroDetails"
            title={['详情', 'Details']}
            width={150}
            height={58}
            show={ofHero}
          />
          <ButtonSecond name="btn_top" title={['推荐', 'Top picks']} width={150} height={58} />
        </row>
      </>
    ),
  },
  <>
    <loader name="NewHeroIcon" right={44} top={58} width={210} height={210} show={ofHero} />
    <TabList name="list" show={ofHero} />
    <stack grow={1}>
      <list
        name="ItemHeroGrowthRewardList"
        of={ItemHeroGrowthReward}
        sample={3}
        show={{ page: 'growth' }}
        on={{ face: { [EventType.risingHeroes]: { move: [0, -TABS], extend: [0, TABS] } } }}
        {...shelf}
      />
      <TaskList fill name="task_list" show={{ page: 'road' }} padding={[10, 0, 0, 0]} />
      <HostBelow hero="hen" thing="shopping-bags" bottom={12} show={{ page: 'shop' }} />
      <GoodsShelf fill show={{ page: 'shop' }} />
    </stack>
  </>,
)
