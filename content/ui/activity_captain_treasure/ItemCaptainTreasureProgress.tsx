import { component } from '#views'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Body } from '../theme/texts'

/** The way to one chest: what it takes, and on the bar what is still missing. */
export const ItemCaptainTreasureProgress = component(
  { width: 176, height: 132, controllers: { state: ['on the way', 'reached', 'last one reached'] } },
  <column fill align="center">
    <stack width={64} height={64}>
      <image src={icon('locked', 56)} show={{ state: 'on the way' }} />
      <image src={done(52)} show={{ state: 'reached' }} />
      <image src={icon('crown', 60)} show={{ state: 'last one reached' }} />
    </stack>
    <ProgressCommon
      name="prpgress_money"
      width={170}
      height={32}
      pages={{ tint: 'gold' }}
      sample={{ title: ['再充20元', '¥20 to go'] }}
    />
    <Body name="txt_moneyNum" sample="¥30" align="center" width={170} height={36} />
  </column>,
)
