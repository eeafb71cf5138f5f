import { component } from '#views'
import { ItemEquipSuit } from './ItemEquipSuit'

/** The suit of a hero, beside the button that asks for it, and off the screen's edge. */
export const ViewEquipSuitTips = component(
  {},
  <column padding={12}>
    <ItemEquipSuit name="item_suit" />
  </column>,
)
