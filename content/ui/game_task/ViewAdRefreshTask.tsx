import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonAd } from '../basic_component/ButtonAd'
import { Foot } from '../theme/Page'
import { Sheet } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** Swaps a task of chance after a video: the question is its own title. */
export const ViewAdRefreshTask = component(
  {},
  <Sheet width={540} padding={[36, 20, 26, 20]} close="btn_close">
    <image src={icon('counterclockwise-arrows-button', 104)} alignSelf="center" />
    <Heading name="txt_task" text="UI_describe_111" size={30} align="center" height={44} />
    <Note name="txt_warn" text="UI_describe_109" size={22} align="center" valign={undefined} height={50} />
    <Foot>
      <ButtonAd name="btn_ad" title={['更换', 'Swap']} width={280} />
    </Foot>
  </Sheet>,
)
