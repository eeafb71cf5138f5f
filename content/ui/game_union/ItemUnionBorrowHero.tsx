import { button } from '#views'
import { ItemHeroIcon } from '../basic_component/ItemHeroIcon'
import { Body, Note } from '../theme/texts'

/** A hero to lend or to borrow. */
export const ItemUnionBorrowHero = button(
  { width: 128, height: 206, press: 0.96 },
  <column fill align="center">
    <ItemHeroIcon name="item_hero" />
    <Body
      name="txt_name"
      sample="From Ann"
      size={18}
      align="center"
      width={128}
      height={46}
      margin={[8, 0, 0, 0]}
    />
    <Note name="txt_num" sample="Loans 3" size={18} align="center" width={128} height={24} />
  </column>,
)
