import { component } from '#views'
import { ItemHeroEquipMark } from './ItemHeroEquipMark'

/** Row of small marks for the equipment of a hero. */
export const ItemHeroEquipStrip = component(
  { width: 92, height: 20, passThrough: true, controllers: { lock: ['open', 'hero level too low'] } },
  <list
    name="list_equip"
    of={ItemHeroEquipMark}
    layout="row"
    scroll={false}
    align="center"
    gap={-2}
    fill
    on={{ lock: { 'hero level too low': { alpha: 0.5 } } }}
    sample={[
      { pages: { state: 'worn', quality: 'orange' } },
      { pages: { state: 'worn', quality: 'blue' } },
      { pages: { state: 'empty' } },
      {},
    ]}
  />,
)
