import { component } from '#views'
import { emptyCell } from '../../art/frames'
import { ItemPveEquipIcon } from './ItemPveEquipIcon'

/** A slot of the bag. */
export const ItemPveEquip = component(
  { width: 64, height: 64, controllers: { haveEquip: ['free cell', 'equipment'] } },
  <>
    <image fill src={emptyCell()} alpha={0.7} show={{ haveEquip: 'free cell' }} />
    <ItemPveEquipIcon name="item_equip" center scale={0.7} show={{ haveEquip: 'equipment' }} />
  </>,
)
