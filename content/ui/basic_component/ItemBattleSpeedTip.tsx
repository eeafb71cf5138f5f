import { component } from '#views'
import { bubble } from '../../art/frames'
import { Body } from '../theme/texts'

/** Bubble that explains sped-up battles. */
export const ItemBattleSpeedTip = component(
  { width: 340, height: 140 },
  <>
    <image fill src={bubble('light')} />
    <Body
      name="txt_info"
      sample={['开通月卡后，合作战斗可以加速进行。', 'With a month card, co-op battles can run faster.']}
      size={22}
      left={20}
      right={20}
      top={14}
      bottom={14}
    />
  </>,
)
