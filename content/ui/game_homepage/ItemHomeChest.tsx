import { component } from '#views'
import { chestPicture } from '../../art/chests'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { redPoint } from '../../art/marks'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { HomePlate, PLATE } from '../theme/homePlates'
import { Caption } from '../theme/texts'

const ready = { collect: ['can be opened', 'ten can be opened'] }

/** The co-op chest: cards collected; it opens one or ten at a time. */
export const ItemHomeChest = component(
  { ...PLATE, controllers: { collect: ['not enough cards', ...ready.collect] } },
  <>
    <HomePlate
      colour="green"
      picture={<loader name="item_reward" width={56} height={56} sample={chestPicture('battle')} />}
    >
      <row height={30} gap={2} justify="center">
        <loader name="img_card" width={28} height={28} src={icon('handshake', 28)} />
        <Caption name="txt_num" sample="120" size={20} width={48} height={28} align="right" />
        <Caption name="txt_need" sample="/10" size={20} width={40} height={28} align={undefined} />
      </row>
      <ProgressCommon name="progress" width={126} />
    </HomePlate>
    <graph name="btn_open" fill color="#000000" opacity={0} />
    <image src={redPoint()} right={-6} top={-8} touchable={false} show={ready} />
    <image
      left={-6}
      top={-16}
      width={66}
      height={36}
      src={plate('gold')}
      show={ready}
      on={{ collect: { 'can be opened': { grayed: true } } }}
    />
    <Caption
      name="btn_open_ten"
      text={['x10', 'x10']}
      size={20}
      left={-12}
      top={-18}
      width={78}
      height={40}
      show={ready}
    />
  </>,
)
