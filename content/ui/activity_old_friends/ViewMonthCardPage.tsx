import { component } from '#views'
import { ItemMallGift } from '../game_mall/ItemMallGift'
import { TAB } from './sizes'

/** The month cards for less. */
export const ViewMonthCardPage = component(
  TAB,
  <list name="item_card" of={ItemMallGift} fill stretch gap={10} selection="none" sample={3} />,
)
