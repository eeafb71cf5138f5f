import { component } from '#views'
import { gradeBadge } from '../../art/badges'
import { ItemGender } from '../basic_component/ItemGender'
import { ItemHead } from '../basic_component/ItemHead'
import { ItemLv } from '../basic_component/ItemLv'
import { Caption } from '../theme/texts'

/** Who a player of a result panel is. The lower line leaves room on its right for their trophies. */
export const ItemPvpEndRole = component(
  { width: 304, height: 76 },
  <row fill gap={14}>
    <ItemHead name="itemHead" width={74} height={74} />
    <column grow={1} gap={2}>
      <Caption
        name="text_name"
        sample={['勇敢的小火龙', 'Brave Dragonling']}
        size={28}
        align={undefined}
        height={38}
      />
      <row live gap={6} height={36}>
        <ItemLv name="itemLv" width={48} />
        <ItemGender name="itemGender" />
        <loader name="loader_level" width={36} height={36} sample={gradeBadge('#c9814a', 'dagger', 2)} />
      </row>
    </column>
  </row>,
)
