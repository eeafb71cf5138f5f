import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot, Page } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemTeamPicker } from './ItemTeamPicker'

/** Picks the team of a mode. */
export const ViewCommonChooseHeroNew = component(
  { width: 640, height: 1136 },
  <Page title={['选择英雄', 'Choose heroes']} gap={8}>
    <Caption name="bubble" sample="hero_picker_tip" size={22} height={60} />
    <ItemTeamPicker name="item_picker" grow={1} />
    <Foot>
      <ButtonMain name="btn_confirm" title={['确定', 'Confirm']} width={300} />
    </Foot>
  </Page>,
)
