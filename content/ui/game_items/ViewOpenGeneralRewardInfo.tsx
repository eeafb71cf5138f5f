import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Gains } from '../theme/gains'

/** A plain list of gains. */
export const ViewOpenGeneralRewardInfo = component(
  { width: 640, height: 1136 },
  <Gains list="list_reward">
    <ButtonMain name="btn_confirm" title="common_ensure" />
  </Gains>,
)
