import { component } from '#views'
import { HeroRow } from '../theme/HeroRow'
import { Body, Heading } from '../theme/texts'

/**
 * A page of the preview: a text and some heroes. They go well with this one, or they call it. Below them is room for the
 * marks of their equipment, which stand out from the cards.
 */
export const ItemHeroCultivateCollocation = component(
  { width: 568, height: 264 },
  <column fill padding={[0, 8, 8, 8]}>
    <Heading name="txt_intro" sample="UI_describe_142" height={38} />
    <Body name="introduce" sample="hero_info_140033" size={22} fit="height" most={96} height={96} />
    <row gap={12}>
      <Heading name="txt_rec" sample="UI_describe_143" size={24} grow={1} height={70} />
      <HeroRow name="list_hero" width={330} sample={3} />
    </row>
  </column>,
)
