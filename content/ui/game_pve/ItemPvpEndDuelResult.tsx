import { component } from '#views'
import { Deck, resultPages, SideGround } from '../theme/results'
import { ItemPvpEndRole } from './ItemPvpEndRole'
import { ItemStoneFigthShow } from './ItemStoneFigthShow'

const { camp_type, is_has_stone } = resultPages

/** How a duel between friends ended for one of them. */
export const ItemPvpEndDuelResult = component(
  { width: 600, height: 200, controllers: { camp_type, is_has_stone } },
  <>
    <SideGround />
    <ItemPvpEndRole name="item_role" left={20} top={16} />
    <Deck left={18} top={100} />
    <ItemStoneFigthShow
      name="item_stone"
      left={362}
      top={22}
      scale={0.6}
      show={{ is_has_stone: 'gem shown' }}
    />
    <graph name="itemResult" right={78} top={100} width={1} height={1} scale={0.5} />
  </>,
)
