import { component } from '#views'
import { ItemRewardCell } from '../basic_component/ItemRewardCell'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** Rewards for rounds that are reached in co-op. */
export const PanelFirstWin = component(
  { width: 576, height: 186 },
  <Card fill padding={[10, 16, 12, 16]} gap={6}>
    <row height={38} gap={10}>
      <Heading name="txt_title" sample="txt_battle_reward_1" size={24} width={220} height={38} />
      <Note name="txt_info" sample="txt_battle_reward_2" size={18} align="right" grow={1} height={42} />
    </row>
    <list
      name="list_reward"
      of={ItemRewardCell}
      layout="row"
      gap={16}
      align="center"
      selection="none"
      height={118}
      sample={5}
    />
  </Card>,
)
