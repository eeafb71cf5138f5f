import { eventPage } from '../theme/events'
import { TimeLeft } from '../theme/lists'
import { TaskList } from '../theme/shelves'

/** One period of the hero road: its tasks in their order, and its prize last. */
export const ViewHeroRoad = eventPage(
  {
    face: {
      colour: '#3d9e6b',
      picture: 'snow-capped-mountain',
      motif: ['triangular-flag', 'evergreen-tree'],
    },
    title: 'event_51009',
    line: ['一步一个脚印，走完一程就有大奖！', 'One step after the other, and a big prize for each leg!'],
    time: false,
    head: <TimeLeft name="txt_period" picture="triangular-flag" sample={['第1/3程', 'Leg 1 of 3']} />,
    alone: true,
  },
  <TaskList />,
)
