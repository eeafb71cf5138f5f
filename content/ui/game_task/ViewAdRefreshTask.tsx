import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonAd } from '../basic_component/ButtonAd'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** Swaps a task of chance after a video. */
export const ViewAdRefreshTask = component(
  { width: 540, height: 480 },
  <Panel fill title={['更换任务', 'Swap task']}>
    <column grow={1} align="center" justify="center" gap={12}>
      <image src={icon('counterclockwise-arrows-button', 104)} />
      <Heading name="txt_task" text="UI_describe_111" size={26} align="center" />
      <Note name="txt_warn" text="UI_describe_109" size={22} align="center" />
    </column>
    <Foot>
      <ButtonAd name="btn_ad" title={['更换', 'Swap']} width={280} />
    </Foot>
  </Panel>,
)
