import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'
import { ItemUnionFlagLv } from './ItemUnionFlagLv'

/** Welcomes a new member. */
export const ViewJoinUnionSuccessful = component(
  { width: 560 },
  <Panel width={560} title={['加入成功', "You're in!"]} tint="gold" close={false}>
    <stack height={190}>
      <image center src={glow()} width={260} height={260} />
      <ItemUnionFlagLv name="item_loder_union" width={160} height={160} />
    </stack>
    <Heading
      name="txt_union_name"
      sample="Night Watch"
      size={36}
      align="center"
      width={480}
      alignSelf="center"
      height={48}
    />
    <Body
      name="txt_union_treaty"
      sample="union_join_successful"
      size={24}
      align="center"
      width={480}
      alignSelf="center"
      height={110}
    />
    <ButtonMain name="btn_i_kown" title={['知道了', 'Hello!']} width={280} />
  </Panel>,
)
