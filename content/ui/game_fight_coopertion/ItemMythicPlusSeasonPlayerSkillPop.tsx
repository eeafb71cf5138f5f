import { component } from '#views'
import { Sheet } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemMythicPlusSkillInfo } from './ItemMythicPlusSkillInfo'

/** The effects of the player's skill. It grows with their number. */
export const ItemMythicPlusSeasonPlayerSkillPop = component(
  { width: 508, height: 216 },
  <Sheet fill gap={8}>
    <Heading name="txt_title" text="mythic_player_skill" align="center" height={44} />
    <list
      name="list_skill"
      of={ItemMythicPlusSkillInfo}
      scroll={false}
      selection="none"
      grow={1}
      sample={1}
    />
  </Sheet>,
)
