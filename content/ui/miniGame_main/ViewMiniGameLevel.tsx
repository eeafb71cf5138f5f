import { component } from '#views'
import { theme } from '../../theme'
import { ButtonLeft } from '../basic_component/ButtonLeft'
import { ButtonRight } from '../basic_component/ButtonRight'
import { Foot, Page } from '../theme/Page'
import { ItemLevel } from './ItemLevel'

/** The levels of a game, twenty on a page. */
export const ViewMiniGameLevel = component(
  theme.stage,
  <Page titleName="txt_title" sample="miniGame_eliminate" backdrop="castle" padding={24}>
    <list
      name="list_level"
      of={ItemLevel}
      layout="grid"
      align="center"
      gap={16}
      grow={1}
      selection="none"
      sample={12}
    />
    <Foot gap={200}>
      <ButtonLeft name="btn_left" />
      <ButtonRight name="btn_right" />
    </Foot>
  </Page>,
)
