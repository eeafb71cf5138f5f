import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ShownPrize } from '../theme/invitations'
import { wiggle } from '../theme/motion'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'
import { ItemDeedFriendSlot } from './ItemDeedFriendSlot'

/** A box for each of the first friends. */
export const ViewDeedFriendNew1 = component(
  {
    width: 570,
    controllers: { btn_state: ['invite', 'claim'] },
    transitions: {
      shake: { auto: -1, page: ['btn_state', 'claim'], steps: wiggle({ child: 'btn_info', at: 700 }) },
    },
  },
  <Panel width={570} tint="purple" title={['好友礼盒', 'Friend boxes']} gap={12}>
    <ShownPrize name="btn_info" />
    <Body name="txt_desc" sample="deed_friend_box_desc" align="center" height={44} />
    <list
      name="list_deed"
      of={ItemDeedFriendSlot}
      layout="row"
      gap={8}
      align="center"
      selection="none"
      height={146}
      sample={3}
    />
    <Foot>
      <ButtonSecond name="btn_more" title={['更多奖励', 'More']} width={190} />
      <ButtonMain name="btn_getordeed" sample={{ title: 'cond_share_btn_share' }} grow={1} />
    </Foot>
  </Panel>,
)
