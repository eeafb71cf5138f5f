import { component } from '#views'
import { Body } from '../theme/texts'
import { ItemBraveTreasureDraw } from './ItemBraveTreasureDraw'

/** A group of prizes and its chance. */
export const ItemBraveTreasureRateGoods = component(
  { width: 100, height: 130 },
  <column fill align="center">
    <ItemBraveTreasureDraw name="group" />
    <Body name="txt_rate" sample="25%" size={24} align="center" width={100} height={36} />
  </column>,
)
