import { component } from '#views'
import { chestPicture } from '../../art/chests'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { redPoint } from '../../art/marks'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { COUNTER, HomeCounter } from '../theme/homeCounters'
import { Caption } from '../theme/texts'

const ready = { collect: ['can be opened', 'ten can be opened'] }

/** The co-op chest: cards collected; it opens one or ten at a time. */
export const ItemHomeChest = component(
  { ...COUNTER, controllers: { collect: ['not enough cards', ...ready.collect] } },
  <>
    <HomeCounter
      picture={
        <loader
          name="item_reward"
          width={48}
          height={48}
          margin={[0, 0, 8, 0]}
          sample={chestPicture('battle')}
        />
      }
    >
      <row live height={26} gap={4} justify="center">
        <loader name="img_card" width={28} height={28} src={icon('handshake', 28)} />
        <row live height={28} gap={0}>
          <Caption name="txt_num" sample="120" size={20} height={28} />
          <Caption name="txt_need" sample="/10" size={20} height={28} />
        </row>
      </row>
      <ProgressCommon name="progress" width={130} height={30} />
    </HomeCounter>
    <graph name="btn_open" fill color="#000000" opacity={0} />
    <image src={redPoint()} left={34} top={-8} touchable={false} show={ready} />
    <image
      left={1}
      top={36}
      width={46}
      height={26}
      src={plate('gold')}
      show={ready}
      on={{ collect: { 'can be opened': { grayed: true } } }}
    />
    <Caption
      name="btn_open_ten"
      text={['x10', 'x10']}
      size={18}
      left={-15}
      top={27}
      width={78}
      height={40}
      show={ready}
    />
  </>,
)
