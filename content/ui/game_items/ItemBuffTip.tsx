import { component } from '#views'
import { icon } from '../../art/icons'
import { ItemIconInfo } from '../basic_component/ItemIconInfo'
import { Bubble } from '../theme/Bubble'
import { Heading, Note } from '../theme/texts'

/** The season's hero, and what the season adds to co-op battles. */
export const ItemBuffTip = component(
  {},
  <Bubble padding={20} gap={4}>
    <row gap={14} padding={[0, 6, 0, 6]}>
      <loader name="loader_hero" width={80} height={80} sample={icon('ninja')} />
      <column grow={1}>
        <Heading name="txt_buff_title" sample="season_buffs" height={40} />
        <Note name="txt_info" text="UI_describe_303" height={32} />
        <Note name="txt_hero" sample="Monkey King" height={32} />
      </column>
    </row>
    <list name="list_buff" of={ItemIconInfo} selection="none" width={500} height={112} sample={1} />
  </Bubble>,
)
