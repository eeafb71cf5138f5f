import { component } from '#views'
import { icon } from '../../art/icons'
import { Card } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** News that slides in at the top of the screen, and out again. It leaves the corners free: head and close button. */
export const ItemPopUpWindow = component(
  {
    width: 460,
    height: 80,
    transitions: {
      Popup: [
        { property: 'move', ms: 260, from: [0, -110], to: [0, 12], ease: 'backOut' },
        { property: 'move', at: 2000, ms: 220, from: [0, 12], to: [0, -110] },
      ],
    },
  },
  <Card fill row look="warm" padding={[4, 16, 10, 14]}>
    <loader name="loader_task_icon" width={52} height={52} sample={icon('trophy', 60)} />
    <column live grow={1} justify="center">
      <Heading name="task_info2" size={22} sample={['任务完成：常胜将军', 'Task complete: Champion']} />
      <Body name="task_info" size={20} sample={['赢得3场战斗', 'Win 3 battles']} />
    </column>
  </Card>,
)
