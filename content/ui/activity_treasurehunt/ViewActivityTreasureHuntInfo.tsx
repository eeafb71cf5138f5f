import { component } from '#views'
import { itemSkinProbability } from '../activity_common_info/itemSkinProbability'
import { Panel } from '../theme/Panel'
import { Note, Sentences } from '../theme/texts'

/** The rules of the hunt, and the odds of its rings. */
export const ViewActivityTreasureHuntInfo = component(
  { width: 570, height: 920 },
  <Panel fill title={['玩法与概率', 'Rules and odds']} tint="green">
    <stack height={170}>
      <Sentences text="treasure_hunt_text_help_info" size={22} most={170} />
    </stack>
    <Note text="event_rule_end" size={20} align="center" height={56} />
    <list
      name="list_info"
      of={itemSkinProbability}
      gap={4}
      align="center"
      selection="none"
      grow={1}
      sample={3}
    />
  </Panel>,
)
