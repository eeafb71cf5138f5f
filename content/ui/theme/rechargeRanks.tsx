import { ItemRechargeRank } from '../activity_anniversary_recharge/ItemRechargeRank'
import { MilestoneTrack } from './drawing'

/** What both recharge rankings show: the list, the player's own row, and the tiers of their total. */
export const RechargeStandings = () => (
  <column grow={1} gap={6}>
    <list name="item_rank" of={ItemRechargeRank} stretch grow={1} gap={2} selection="none" sample={4} />
    <ItemRechargeRank name="item_rank_me" />
    <MilestoneTrack name="item_reward" margin={[0, -16, -12, -16]} sample={5} />
  </column>
)
