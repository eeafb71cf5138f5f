import { component } from '#views'
import { icon } from '../../art/icons'
import { ItemSlot } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ItemDeedFriendSlot } from './ItemDeedFriendSlot'

/** A mark of trophies, its prize, and the friends who have reached it. */
export const ItemDeedFriendPrize = component(
  { width: 608, height: 160, controllers: { no_person: ['nobody', 'friends'] } },
  <Card fill row padding={[8, 12, 16, 14]} gap={10}>
    <column align="center" width={96}>
      <image src={icon('trophy', 60)} />
      <Heading name="text_score" sample="2500" align="center" width={96} height={38} />
    </column>
    <ItemSlot name="item_prize" />
    <stack grow={1} height={128}>
      <list name="list" of={ItemDeedFriendSlot} fill layout="row" selection="none" sample={2} />
      <Note
        text={['受邀的新玩家到达时有奖励', 'A prize when your new players get here']}
        align="center"
        fill
        show={{ no_person: 'nobody' }}
      />
    </stack>
  </Card>,
)
