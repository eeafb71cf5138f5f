import { component } from '#views'
import { ItemRankPrize } from '../basic_component/ItemRankPrize'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'

/** What the places of a ranking get, and a line on the player's own. */
export const ViewRankPrizes = component(
  {},
  <Panel title={['排名奖励', 'Rank rewards']} tint="gold" gap={6}>
    <list
      name="list_awards"
      of={ItemRankPrize}
      stretch
      gap={4}
      selection="none"
      grow={1}
      height={770}
      sample={6}
    />
    <Note name="txt_note" sample={['我的排名：3', 'My rank: 3']} align="center" height={34} />
  </Panel>,
)
