import { type ComponentSource, component } from '#views'
import { ItemMythicPlusSkillInfo } from '../game_fight_coopertion/ItemMythicPlusSkillInfo'
import { Sheet } from './Panel'
import { Heading } from './texts'

/** Skills of a mythic-plus battle with what they do. It grows with their number. */
export const skillPop = (title: Parameters<typeof Heading>[0]): ComponentSource =>
  component(
    { width: 508, height: 216 },
    <Sheet fill gap={8}>
      <Heading name="txt_title" align="center" height={44} {...title} />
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
