import { component } from '#views'
import { PlayerSide, resultPages, WornGem } from '../theme/results'

const { camp_type, is_has_stone } = resultPages

/** How a duel between friends ended for one of them. */
export const ItemPvpEndDuelResult = component(
  { width: 600, height: 200, controllers: { camp_type, is_has_stone } },
  <>
    <PlayerSide />
    <WornGem />
    <graph name="itemResult" right={78} top={100} width={1} height={1} scale={0.5} />
  </>,
)
