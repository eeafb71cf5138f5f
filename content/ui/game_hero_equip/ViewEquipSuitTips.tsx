import { component } from '#views'
import { ItemEquipSuit } from './ItemEquipSuit'

/** The suit of a hero, beside the button that asks for it. */
export const ViewEquipSuitTips = component({}, <ItemEquipSuit name="item_suit" />)
