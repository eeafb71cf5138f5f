import { label } from '#views'
import { icon } from '../../art/icons'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemOldFriendsAward } from './ItemOldFriendsAward'

/** What either side gets for an invite code. */
export const ItemOldFriendsPresent = label(
  { width: 608, height: 332 },
  <Card fill look="warm" align="center" gap={14} padding={[20, 20, 32, 20]}>
    <image src={icon('wrapped-gift', 120)} />
    <Heading
      name="title"
      sample={['首次分享即可获得', 'For your first invitation']}
      align="center"
      width={540}
      height={40}
    />
    <DropList
      name="list_bound_award"
      of={ItemOldFriendsAward}
      align="center"
      gap={16}
      width={540}
      sample={3}
    />
  </Card>,
)
