import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { chestPicture } from '../../art/chests'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ItemSlot } from '../theme/cells'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** So many chests bought make one for free. */
export const ViewOpenBoxRebate = component(
  {
    width: 580,
    height: 600,
    controllers: { receive: ['none', 'ready'] },
    sample: { pages: { receive: 'ready' } },
  },
  <Panel fill tint="gold" title="mall_rebate_due">
    <row justify="center" gap={14} grow={1}>
      <loader name="loader_box" width={170} height={170} sample={chestPicture('diamond', 170)} />
      <Heading name="txt_batch" sample="x10" size={36} width={80} height={50} />
      <image src={mark('right', 56, theme.tints.green[0])} />
      <stack width={150} height={150}>
        <image center src={glow()} width={220} height={220} />
        <ItemSlot name="item_prize" />
      </stack>
    </row>
    <ButtonHelp name="btn_help" right={14} top={14} />
    <Body
      name="txt_info"
      sample={['每购买10个钻石宝箱，就送一份返利！', 'Buy 10 × Diamond Chest,\nget a gift every time!']}
      align="center"
      fit="height"
      most={72}
      height={72}
    />
    <ProgressCommon name="bar_count" width={440} height={40} alignSelf="center" sample={{ title: '3/10' }} />
    <Foot live>
      <ButtonSecond name="btn_buy" title={['去商店', 'To the shop']} width={240} />
      <ButtonMain name="btn_receive" width={240} sample={{ title: 'Claim x1' }} show={{ receive: 'ready' }} />
    </Foot>
  </Panel>,
)
