import { component } from '#views'
import { icon } from '../../art/icons'
import { ItemPlayerRank } from '../basic_component/ItemPlayerRank'

/** A player of the ranking, and the prize of their place. */
export const ItemKingLeagueRank = component(
  { width: 608, height: 116 },
  <row fill gap={4}>
    <ItemPlayerRank name="item_player" />
    <loader name="btn_reward" width={64} height={64} sample={icon('wrapped-gift')} />
  </row>,
)
