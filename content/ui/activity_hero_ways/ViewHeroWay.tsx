import { component } from '#views'
import { groove } from '../../art/frames'
import { star } from '../../art/marks'
import { ItemTask } from '../basic_component/ItemTask'
import { MilestoneTrack } from '../theme/drawing'
import { TimeLeft } from '../theme/lists'
import { Page } from '../theme/Page'
import { Caption, Title } from '../theme/texts'
import { ButtonHeroWayDay } from './ButtonHeroWayDay'

/** The hero way: rewards for stars, the days, and the tasks of one of them. */
export const ViewHeroWay = component(
  { width: 640, height: 1136, controllers: { time_show: ['over', 'running'] } },
  <Page
    title="entrance_heroWay"
    backdrop="rays"
    gap={8}
    head={
      <group name="group_time" row show={{ time_show: 'running' }}>
        <TimeLeft name="last_time" label="heroway_txt_time" width={290} />
      </group>
    }
  >
    <row padding={[14, 6, 8, 6]}>
      <image fill src={groove()} />
      <column width={84} align="center">
        <image src={star('blue', 72)} />
        <Title name="start_num" sample="56" width={80} height={50} />
      </column>
      <MilestoneTrack name="star_num_reward" grow={1} />
    </row>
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
      <list name="task_list" of={ItemTask} stretch gap={6} selection="none" fill sample={4} />
      <Caption text={['活动已结束', 'The hero way is over']} show={{ time_show: 'over' }} />
    </stack>
  </Page>,
)
