import { component } from '#views'
import { ItemPCRank } from './ItemPCRank'

/** The ranking of a competition's room, over the player's own row. */
export const ViewPlayerCompletitionRank = component(
  { width: 608, height: 560 },
  <column fill gap={8}>
    <list name="list_rank" of={ItemPCRank} stretch gap={6} selection="none" grow={1} sample={4} />
    <ItemPCRank name="item_me" />
  </column>,
)
