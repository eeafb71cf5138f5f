import { component } from '#views'
import { sky } from '../../art/backgrounds'
import { strip } from '../../art/frames'
import { theme } from '../../theme'
import { ButtonClose } from '../basic_component/ButtonClose'
import { ButtonLeft } from '../basic_component/ButtonLeft'
import { ButtonRight } from '../basic_component/ButtonRight'
import { ItemContainer } from '../basic_component/ItemContainer'
import { HUB_STRIP } from '../theme/events'
import { ButtonActivity, TILE } from './ButtonActivity'

const GAP = 4

/** The hub of the events: the page of the chosen one, and under the thumb the icons of all, of which five are in sight. */
export const ViewActivity = component(
  theme.stage,
  <>
    <loader name="loader_bg" fill mode="fill" sample={sky('night')} />
    <ItemContainer name="view_container" fill />
    <row left={0} right={0} bottom={0} height={HUB_STRIP} padding={[4, 8, 0, 0]}>
      <image fill src={strip('bottom')} />
      <ButtonLeft name="btn_left" margin={[0, 8, 0, 0]} />
      <list
        name="list_activitys"
        of={ButtonActivity}
        layout="row"
        align="center"
        gap={GAP}
        padding={[10, 0, 0, 0]}
        width={5 * TILE.width + 4 * GAP}
        height={142}
        sample={[{ pages: { button: 'chosen' } }, {}, {}, {}, {}]}
      />
      <ButtonRight name="btn_right" />
    </row>
    <ButtonClose name="btn_close" right={12} top={12} />
  </>,
)
