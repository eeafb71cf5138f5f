import type { ListProps } from '#views'
import { ItemEquip } from '../game_hero_equip/ItemEquip'

/** Pieces in rows and columns. Give it a height or let it grow. */
export const EquipGrid = ({ name = 'equip_list', ...list }: ListProps) => (
  <list
    name={name}
    of={ItemEquip}
    layout="grid"
    gap={[4, 4]}
    padding={8}
    selection="none"
    sample={10}
    {...list}
  />
)
