import { eventPage } from '../theme/events'
import { TimeLeft } from '../theme/lists'
import { TaskList } from '../theme/shelves'

/** One period of the hero road: its tasks in their order, and its prize last. */
export const ViewHeroRoad = eventPage(
  {
    face: {
      colour: '#3d9e6b',
      host: 'anubis',
      picture: 'snow-capped-mountain',
      motif: ['triangular-flag', 'evergreen-tree'],
    },
    title: 'event_51009',
    // Nobody should save chests or upgrades for a task that is still locked.
    line: ['后面的任务已在计数，走完一程有大奖！', 'Later steps already count. A big reward for each stage!'],
    lineName: 'txt_line',
    time: false,
    head: <TimeLeft name="txt_period" picture="triangular-flag" sample={['第1/3程', 'Stage 1 of 3']} />,
    alone: true,
  },
  <TaskList />,
)
