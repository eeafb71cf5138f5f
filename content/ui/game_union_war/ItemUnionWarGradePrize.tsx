import { component } from '#views'
import { DropList, RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Tag } from '../theme/people'

/** What a place, or a range of places, brings. */
export const ItemUnionWarGradePrize = component(
  { width: 540, height: 124, controllers: { rank: rankPages, up_type: ['none', 'up', 'down'] } },
  <Card row fill gap={4} padding={[10, 12, 16, 8]}>
    <RankPlace width={100} sample="4-10" />
    <DropList grow={1} />
    <stack width={116}>
      <Tag tint="green" text={['晋级', 'Goes up']} show={{ up_type: 'up' }} />
      <Tag tint="red" text={['降级', 'Goes down']} show={{ up_type: 'down' }} />
    </stack>
  </Card>,
)
