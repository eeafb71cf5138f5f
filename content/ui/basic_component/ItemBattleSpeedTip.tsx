import { component } from '#views'
import { Bubble } from '../theme/Bubble'
import { Body } from '../theme/texts'

/** Bubble that explains sped-up battles. */
export const ItemBattleSpeedTip = component(
  {},
  <Bubble padding={[14, 20, 14, 20]}>
    <Body
      name="txt_info"
      sample={['开通月卡后，合作战斗可以加速进行。', 'With a month card, co-op battles can run faster.']}
      size={22}
      width={300}
      height={112}
      valign={undefined}
      fit="height"
      most={112}
    />
  </Bubble>,
)
