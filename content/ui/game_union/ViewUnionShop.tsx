import { component } from '#views'
import { bubble } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ProgressNum } from '../basic_component/ProgressNum'
import { Amount } from '../theme/Amount'
import { Quiet } from '../theme/texts'
import { ItemUnionHeroStrip } from './ItemUnionHeroStrip'
import { ItemUnionShopBox } from './ItemUnionShopBox'
import { ItemUnionShopLog } from './ItemUnionShopLog'

/** The guild's shop. */
export const ViewUnionShop = component(
  {
    width: 608,
    height: 680,
    controllers: { reward_state: ['filling', 'full'], msg_state: ['nobody', 'winners'] },
  },
  <column fill gap={8}>
    <column align="center" gap={2} padding={[8, 14, 14, 14]}>
      <image fill src={bubble()} />
      <ItemUnionHeroStrip name="hero_list" />
      <row gap={12} alignSelf="stretch">
        <ProgressNum name="progress_bar" pages={{ tint: 'gold' }} grow={1} />
        <ButtonMain
          name="btn_reward"
          title={['领取', 'Claim']}
          width={150}
          height={60}
          on={{ reward_state: { filling: { grayed: true } } }}
        />
      </row>
    </column>
    <row gap={10}>
      <Quiet text="txt_union_shop_info" size={20} grow={1} height={66} margin={[0, 0, 0, 6]} />
      <Amount
        held
        justify="end"
        text="txt_coin_num"
        picture={icon('guild-coin', 40)}
        sample="2000"
        width={160}
      />
    </row>
    <list
      name="list_box"
      of={ItemUnionShopBox}
      layout="row"
      gap={10}
      scroll={false}
      selection="none"
      height={248}
      sample={3}
    />
    <stack grow={1}>
      <image fill src={bubble()} />
      <list
        name="item_info_list"
        of={ItemUnionShopLog}
        left={14}
        right={14}
        top={8}
        bottom={4}
        selection="none"
        sample={3}
      />
      <Quiet text="txt_no_roleInfo_msg" align="center" show={{ msg_state: 'nobody' }} />
    </stack>
  </column>,
)
