import { component } from '#views'
import { Quiet } from '../theme/texts'
import { ItemPCRank } from './ItemPCRank'

/** The ranking of a competition's room, over the player's own row. */
export const ViewPlayerCompletitionRank = component(
  { width: 608, height: 560, controllers: { empty: ['players', 'none'] } },
  <column fill gap={8}>
    <stack grow={1}>
      <list name="list_rank" of={ItemPCRank} stretch gap={6} selection="none" fill sample={4} />
      <Quiet text="rank_empty" size={26} show={{ empty: 'none' }} />
    </stack>
    <ItemPCRank name="item_me" />
  </column>,
)
