import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { TimeLeft } from '../theme/lists'
import { Foot } from '../theme/Page'
import { ItemTaskAchievement } from './ItemTaskAchievement'
import { ItemTaskBoxes } from './ItemTaskBoxes'

/** The tasks of the day. */
export const ItemTaskDailyPage = component(
  { width: 542, height: 770 },
  <column fill gap={10}>
    <ItemTaskBoxes name="item_boxes" alignSelf="center" />
    <list
      name="list_task"
      of={ItemTaskAchievement}
      gap={8}
      align="center"
      selection="none"
      grow={1}
      sample={4}
    />
    <Foot>
      <TimeLeft sample="08:15:30" justify="start" />
      <ButtonMain
        name="btn_get_all"
        title={['一键领取', 'Claim all']}
        icon={icon('wrapped-gift', 42)}
        grow={1}
      />
    </Foot>
  </column>,
)
