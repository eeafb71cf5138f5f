import { component } from '#views'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemSlot } from '../theme/cells'
import { Foot, Page } from '../theme/Page'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemDeedFriendPrize } from './ItemDeedFriendPrize'
import { ItemDeedFriendSlot } from './ItemDeedFriendSlot'

/** The friends whom the player has invited, and what they bring. */
export const ViewDeedFriend = component(
  { ...theme.stage },
  <Page title={['结缘好友', 'Invited friends']} gap={12}>
    <list name="list" of={ItemDeedFriendPrize} gap={10} selection="none" grow={1} sample={4} />
    <Card look="warm" gap={4} padding={[14, 14, 20, 18]}>
      <Heading name="text_succeed_length" sample="deed_friend_bind_length" size={25} height={38} />
      <row gap={12}>
        <ItemSlot name="item_prize" />
        <list
          name="list_deed"
          of={ItemDeedFriendSlot}
          layout="row"
          selection="none"
          grow={1}
          height={146}
          sample={3}
        />
      </row>
    </Card>
    <Foot gap={10}>
      <ButtonSecond name="btn_task" title={['任务', 'Goals']} width={160} />
      <ButtonSecond name="btn_daily" title={['每日', 'Daily']} width={160} />
      <ButtonMain name="btn_share" title="cond_share_btn_share" grow={1} />
    </Foot>
  </Page>,
)
