import { component } from '#views'
import { dusk } from '../../art/backgrounds'
import { theme } from '../../theme'
import { ViewChatEntrance } from '../basic_component/ViewChatEntrance'
import { homeBars } from '../theme/home'
import { Backdrop } from '../theme/Page'
import { ViewModeEntrance } from './ViewModeEntrance'

/** The fourth tab: a card for each mode. */
export const ViewPlayAssemble = component(
  theme.stage,
  <column fill padding={[homeBars.top, 0, homeBars.bottom, 0]}>
    <Backdrop />
    <list
      name="list_activity"
      of={ViewModeEntrance}
      grow={1}
      gap={12}
      align="center"
      selection="none"
      padding={[0, 0, 96, 0]}
      sample={3}
    />
    <image left={0} right={0} bottom={homeBars.bottom} height={104} src={dusk()} touchable={false} />
    <ViewChatEntrance name="viewchat" center="x" bottom={homeBars.bottom + 20} />
  </column>,
)
