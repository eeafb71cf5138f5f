import { component } from '#views'
import { icon } from '../../art/icons'
import { ItemSlot } from '../theme/cells'
import { ROADSIDE, Road } from '../theme/invitations'
import { Card } from '../theme/Panel'
import { Caption, Note } from '../theme/texts'
import { ItemDeedFriendSlot } from './ItemDeedFriendSlot'

/** A mark of trophies on the road, the friends who have reached it, and its prize. */
export const ItemDeedFriendPrize = component(
  { width: 608, height: 172, controllers: { no_person: ['nobody', 'friends'] } },
  <>
    <Road />
    <column left={0} top={0} bottom={10} width={106} justify="center" align="center">
      <image src={icon('trophy', 76)} />
      <Caption name="text_score" sample="2500" size={28} width={106} height={38} />
    </column>
    <Card row left={ROADSIDE} right={0} top={0} bottom={0} padding={[8, 18, 16, 14]} gap={10}>
      <stack grow={1} height={146}>
        <list name="list" of={ItemDeedFriendSlot} fill layout="row" selection="none" sample={2} />
        <Note
          text={['受邀的新玩家到达时有奖励', 'A reward when your new players get here']}
          fill
          show={{ no_person: 'nobody' }}
        />
      </stack>
      <ItemSlot name="item_prize" />
    </Card>
  </>,
)
