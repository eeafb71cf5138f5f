import { icon } from '../../art/icons'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Amount } from '../theme/Amount'
import { eventPage, FaceOf } from '../theme/events'
import { TabList } from '../theme/lists'
import { GoodsShelf } from '../theme/shelves'
import { ItemHeroGrowthReward } from './ItemHeroGrowthReward'
import { ItemHeroRoadTask } from './ItemHeroRoadTask'

const faces = {
  10110: { colour: '#e8589a', picture: 'sparkles', motif: ['rose', 'heart-with-arrow'] },
  10111: { colour: '#e07a1f', picture: 'sparkles', motif: ['peach', 'cloud'] },
  10154: { colour: '#35a86b', picture: 'seedling', motif: ['up-arrow', 'herb'] },
} as const
const ofHero = { face: ['10110', '10111'] }
const shelf = { fill: true, selection: 'none', gap: 10 } as const

/** A hero's week; for new players, the growth page alone. */
export const ViewActivityNewHeroMain = eventPage(
  {
    face: Object.entries(faces).map(([page, face]) => (
      <FaceOf key={page} face={face} show={{ face: page }} />
    )),
    titleSample: 'event_10110',
    line: ['培养英雄，步步有礼', 'Raise the heroes shown: every step pays'],
    lineName: 'txt_line',
    time: 'text_time',
    controllers: { face: Object.keys(faces), page: ['growth', 'road', 'shop'] },
    head: (
      <group show={ofHero}>
        <Amount
          held
          width={220}
          icon="loader_currency_icon"
          picture={icon('rose', 36)}
          text="text_currency_num"
          sample="120"
        />
      </group>
    ),
  },
  <>
    <loader name="NewHeroIcon" right={44} top={40} width={190} height={190} show={ofHero} />
    <ButtonSecond
      name="btn_heroDetails"
      title={['详情', 'Details']}
      right={166}
      top={232}
      width={140}
      height={60}
      show={ofHero}
    />
    <ButtonSecond name="btn_top" title={['推荐', 'Top picks']} right={16} top={232} width={144} height={60} />
    <TabList name="list" show={ofHero} />
    <stack grow={1}>
      <list
        name="ItemHeroGrowthRewardList"
        of={ItemHeroGrowthReward}
        sample={3}
        show={{ page: 'growth' }}
        {...shelf}
      />
      <list
        name="task_list"
        of={ItemHeroRoadTask}
        show={{ page: 'road' }}
        padding={[10, 0, 0, 0]}
        {...shelf}
      />
      <GoodsShelf fill show={{ page: 'shop' }} />
    </stack>
  </>,
)
