import { icon } from '../../art/icons'
import { ItemMilestone } from '../basic_component/ItemMilestone'
import { Amount } from '../theme/Amount'
import { MilestoneTrack } from '../theme/drawing'
import { eventPage } from '../theme/events'
import { TimeLeft } from '../theme/lists'
import { TaskList } from '../theme/shelves'
import { TabDay } from './TabDay'

/** The first week: tasks by the day, and prizes for the badges that they bring. */
export const ViewActivityCreateRole = eventPage(
  {
    face: { colour: '#ee6a2c', host: 'lion', picture: 'circus-tent', motif: ['carousel-horse', 'balloon'] },
    title: 'event_51008',
    line: ['做任务集徽章，赢取传说英雄！', 'Earn badges from tasks\nto win a legend hero!'],
    lineName: 'txt_line',
    time: false,
    head: (
      <row live gap={8} width={350} height={44}>
        <TimeLeft name="txt_left" width={256} sample={['剩余6天23小时', 'Time left: 6d 23h']} />
        <Amount
          held
          width={110}
          icon="loader_score"
          picture={icon('welcome-badge', 44)}
          text="txt_score"
          sample="120"
        />
      </row>
    ),
    help: true,
    alone: true,
  },
  <>
    <row margin={[0, -16, 0, -16]}>
      <MilestoneTrack name="list_award" align="start" grow={1} />
      <ItemMilestone name="item_special" />
    </row>
    <list
      name="list_days"
      of={TabDay}
      layout="row"
      align="center"
      gap={5}
      scroll={false}
      height={72}
      sample={7}
    />
    <TaskList />
  </>,
)
