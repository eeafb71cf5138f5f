import { gearCard } from '../game_activity/ItemGear'

/** A pack in the shop looks like one on an event's shelf. */
export const ItemMallPack = gearCard()
