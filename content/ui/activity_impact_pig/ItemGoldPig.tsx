import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Amount } from '../theme/Amount'
import { TimeLeft } from '../theme/lists'
import { wiggle } from '../theme/motion'
import { Body } from '../theme/texts'

/** The pig, what it holds, and the price of breaking it. */
export const ItemGoldPig = component(
  {
    width: 520,
    height: 630,
    transitions: { shake: { auto: 1, steps: wiggle({ child: 'loader_pig', at: 300 }) } },
  },
  <column fill align="center" gap={12}>
    <stack grow={1}>
      <image center src={glow()} width={400} height={340} />
      <loader name="loader_pig" width={260} height={260} sample={icon('pig', 260)} />
    </stack>
    <Amount
      held
      width={240}
      height={60}
      picture={icon('gem-stone', 48)}
      text="txt_diamonds"
      size={36}
      sample="240"
    />
    <Body
      name="txt_info"
      sample={['每场胜利都存入钻石，最多可存480', 'Every win adds diamonds, up to 480']}
      size={24}
      align="center"
      width={510}
      height={40}
    />
    <ProgressCommon
      name="bar_battles"
      width={420}
      height={38}
      pages={{ tint: 'gold' }}
      sample={{ title: '2/6' }}
    />
    <TimeLeft name="txt_left" width={300} sample={['5小时20分后离开', 'Leaves in 5h 20m']} />
    <ButtonPrice
      name="btn_recharge"
      forMoney
      width={340}
      margin={[8, 0, 0, 0]}
      sample={{ title: 'Break it: ¥12' }}
    />
  </column>,
)
