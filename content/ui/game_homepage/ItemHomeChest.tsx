import { button } from '#views'
import { chestPicture } from '../../art/chests'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { COUNTER, counterBar, counterCorner, leftPicture } from '../theme/homeCounters'
import { Caption, Count } from '../theme/texts'

const ready = { collect: ['can be opened', 'ten can be opened'] }

/** The co-op chest: cards collected; it opens one or ten at a time. */
export const ItemHomeChest = button(
  { ...COUNTER, controllers: { collect: ['not enough cards', ...ready.collect] } },
  <>
    <loader name="item_reward" {...leftPicture} sample={chestPicture('battle')} />
    <ProgressCommon name="progress" {...counterBar} sample={{ title: '' }} />
    <row live {...counterBar} gap={2} justify="center">
      <loader name="img_card" width={24} height={24} src={icon('handshake', 24)} />
      <row live height={32} gap={0}>
        <Count name="txt_num" sample="120" size={18} height={32} />
        <Count name="txt_need" sample="/10" size={18} height={32} />
      </row>
    </row>
    <graph name="btn_open" fill color="#000000" opacity={0} />
    <image
      left={56}
      top={28}
      width={46}
      height={28}
      src={plate('gold')}
      show={ready}
      on={{ collect: { 'can be opened': { grayed: true } } }}
    />
    <Caption
      name="btn_open_ten"
      text={['x10', 'x10']}
      size={18}
      valign="bottom"
      left={50}
      top={0}
      width={58}
      height={54}
      show={ready}
    />
    <ViewTipRedPoint name="redpoint" {...counterCorner} />
  </>,
)
