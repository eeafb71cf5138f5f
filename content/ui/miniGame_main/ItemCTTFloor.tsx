import { component } from '#views'
import { ItemContainer } from '../basic_component/ItemContainer'
import { storey } from './art'
import { ItemCTTRole } from './ItemCTTRole'

/** One floor of a tower; a tap attacks it. */
export const ItemCTTFloor = component(
  { width: 264, height: 152, controllers: { hold: ['enemy', 'held'] } },
  <>
    <image fill src={storey('#6f7ba3')} on={{ hold: { held: { src: storey('#e9b95c') } } }} />
    <ItemContainer name="hero_place" left={20} top={4} touchable={false} />
    <ItemCTTRole name="item_role" right={20} top={4} touchable={false} />
  </>,
)
