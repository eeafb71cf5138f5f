import { component } from '#views'
import { groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { MilestoneTrack } from '../theme/drawing'
import { TaskList } from '../theme/shelves'
import { Title } from '../theme/texts'
import { TAB } from './sizes'

/** Gifts for hearts, and the tasks that pay them. */
export const ViewCelebrationGift = component(
  TAB,
  <column fill gap={10}>
    <row padding={[14, 6, 8, 6]}>
      <image fill src={groove()} />
      <column width={84} align="center">
        <image src={icon('heart-with-ribbon', 72)} />
        <Title name="txt_total" sample="140" size={34} width={80} height={50} />
      </column>
      <MilestoneTrack name="list_total" grow={1} />
    </row>
    <TaskList />
  </column>,
)
