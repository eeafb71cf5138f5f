import { component } from '#views'
import { Bubble } from '../theme/Bubble'
import { ItemEquipSuit } from './ItemEquipSuit'

/** The suit of a hero, beside the button that asks for it, and off the screen's edge. */
export const ViewEquipSuitTips = component(
  {},
  <Bubble padding={6}>
    <ItemEquipSuit name="item_suit" />
  </Bubble>,
)
