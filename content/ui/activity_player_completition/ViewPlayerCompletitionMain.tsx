import { banner } from '../../art/frames'
import { theme } from '../../theme'
import { eventPage, FaceOf } from '../theme/events'
import { HostBelow } from '../theme/Host'
import { SideButton } from '../theme/leagues'
import { TabList, TimeLeft } from '../theme/lists'
import { TaskList } from '../theme/shelves'
import { Caption, Count, Title } from '../theme/texts'
import { ViewPlayerCompletitionRank } from './ViewPlayerCompletitionRank'

/** In the order of the sort types. */
const contests = [
  {
    page: 'exp',
    measure: ['总经验', 'Total EXP'],
    face: { colour: '#1f8fa8', host: 'tiger', picture: 'racing-car', motif: ['star', 'chequered-flag'] },
  },
  {
    page: 'heroes',
    measure: ['英雄数量', 'Heroes owned'],
    face: {
      colour: '#c2503a',
      host: 'general',
      picture: 'military-medal',
      motif: ['crown', 'chequered-flag'],
    },
  },
  {
    page: 'cards',
    measure: ['获得英雄卡', 'Hero cards won'],
    face: { colour: '#7a4fc9', host: 'joker', picture: 'crystal-ball', motif: ['joker', 'chequered-flag'] },
  },
] as const

const label = { left: 0, right: 0, top: 0, height: 30, align: 'center' } as const
const figure = { left: 0, right: 0, top: 30, height: 56, size: 46 } as const
const ranked = { is_onRank: 'ranked' }
const unranked = { is_onRank: 'not ranked' }

/** The player's measure and place in their room, over its tasks or its ranking. */
export const ViewPlayerCompletitionMain = eventPage(
  {
    face: contests.map(({ page, face }) => <FaceOf face={face} show={{ sort_type: page }} />),
    titleSample: 'entrance_expContest',
    line: 'player_completition_line',
    alone: true,
    time: false,
    head: (
      <>
        <TimeLeft width={320} sample={['距离结束：2天23小时', 'Ends in 2d 23h']} />
        <Caption
          name="txt_area_num"
          sample={['12号赛区', 'Group 12']}
          align={undefined}
          width={300}
          height={40}
        />
      </>
    ),
    controllers: {
      type: ['tasks', 'rank'],
      sort_type: contests.map(({ page }) => page),
      is_onRank: ['ranked', 'not ranked'],
    },
  },
  <>
    <row height={128} padding={[4, 20, 10, 16]} gap={8} margin={[-16, 0, 0, 0]}>
      <image fill src={banner('navy')} />
      <stack grow={1} height={88}>
        {contests.map(({ page, measure }) => (
          <Count text={measure} {...label} show={{ sort_type: page }} />
        ))}
        <Title name="txt_exp" sample="128,600" {...figure} />
      </stack>
      <stack grow={1} height={88}>
        <Count text={['我的排名', 'My rank']} {...label} show={ranked} />
        <Title name="txt_rank" sample="3" color={theme.tints.gold[0]} {...figure} show={ranked} />
        <Count text={['已超过', 'Ahead of']} {...label} show={unranked} />
        <Title name="txt_over_value" sample="37%" {...figure} show={unranked} />
      </stack>
      <SideButton name="btn_rank" title={['奖励', 'Rewards']} picture="wrapped-gift" />
      <SideButton name="btn_rank_lists" title="entrance_ranks" picture="bar-chart" />
    </row>
    <TabList titles={['player_completition_tab_tasks', 'player_completition_tab_rank']} />
    <stack grow={1}>
      <HostBelow hero="ox" thing="sports-medal" bottom={12} show={{ type: 'tasks' }} />
      <TaskList fill show={{ type: 'tasks' }} />
      <ViewPlayerCompletitionRank name="panel_rank" fill show={{ type: 'rank' }} />
    </stack>
  </>,
)
