import { star } from '../../art/marks'
import { ItemTask } from '../basic_component/ItemTask'
import { Amount } from '../theme/Amount'
import { MilestoneTrack } from '../theme/drawing'
import { eventPage } from '../theme/events'
import { HostBelow } from '../theme/Host'
import { TimeLeft } from '../theme/lists'
import { Caption } from '../theme/texts'
import { ButtonHeroWayDay } from './ButtonHeroWayDay'

/** The hero way: rewards for stars, the days, and the tasks of one of them. */
export const ViewHeroWay = eventPage(
  {
    face: {
      colour: '#4a66e0',
      host: 'knight',
      picture: star('blue', 108),
      motif: ['star', 'crossed-swords'],
    },
    title: 'entrance_heroWay',
    line: ['做任务集星星，赢取好礼！', 'Tasks earn stars,\nand stars earn rewards!'],
    time: false,
    head: (
      <row live gap={8} width={350} height={44}>
        <TimeLeft name="last_time" show={{ time_show: 'running' }} sample={['13天0小时50分', '13d 0h 50m']} />
        <Amount held width={110} picture={star('blue', 44)} text="start_num" sample="56" />
      </row>
    ),
    alone: true,
    controllers: { time_show: ['over', 'running'] },
  },
  <>
    <MilestoneTrack name="star_num_reward" />
    <list
      name="day_list"
      of={ButtonHeroWayDay}
      layout="row"
      gap={5}
      scroll={false}
      height={80}
      padding={[8, 0, 0, 0]}
      sample={7}
    />
    <stack grow={1}>
      <HostBelow hero="monkey" thing="trophy" bottom={12} />
      <list name="task_list" of={ItemTask} stretch gap={6} selection="none" fill sample={4} />
      <Caption text={['活动已结束', 'The hero path is over']} show={{ time_show: 'over' }} />
    </stack>
  </>,
)
