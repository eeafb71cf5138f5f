import { component } from '#views'
import { icon } from '../../art/icons'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Card } from '../theme/Panel'
import { Body, Note } from '../theme/texts'

/** One hero with its share of the damage. */
export const ItemPveFightDamagePercent = component(
  { width: 520, height: 108 },
  <Card row fill padding={[8, 18, 14, 12]}>
    <loader name="loader_icon" width={80} height={80} sample={icon('ninja', 80)} />
    <column grow={1} gap={4}>
      <row height={34}>
        <Body name="txt_name" sample="hero_name_101" grow={1} />
        <Note text="UI_describe_152" />
      </row>
      <ProgressCommon name="progressbar" pages={{ tint: 'red' }} width={398} />
    </column>
  </Card>,
)
