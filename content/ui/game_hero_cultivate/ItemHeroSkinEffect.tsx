import { component } from '#views'
import { Body, Note } from '../theme/texts'

/** One thing that a skin gives. */
export const ItemHeroSkinEffect = component(
  { width: 280, height: 78 },
  <column fill>
    <Note name="txt_attr" sample="txt_have_effect" size={20} height={26} />
    <Body
      name="txt_attr_num"
      sample="Crit damage of all heroes +6%"
      size={21}
      valign={undefined}
      height={52}
    />
  </column>,
)
