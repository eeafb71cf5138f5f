import { Crate, plainPieces, RELIC_SHARD, suits, WHETSTONE } from './equipment'
import { BRAVE_TREASURE, tickets } from './events/braveTreasure'
import type { GroupDraw } from './groupDraws'
import { diamonds, gold } from './prizes'
import { item } from './rows'

const FINE = 4

export const braveTreasure: GroupDraw = {
  activityID: BRAVE_TREASURE,
  costs: { 1: tickets(1), 10: tickets(10) },
  groups: [
    {
      rate: 200,
      drawing: 'crown',
      prizes: suits.flatMap(({ pieces }) => pieces.map(({ id }) => item(id))),
      desc: 'brave_group_suits',
      isGrand: true,
      sureAt: 50,
    },
    {
      rate: 600,
      drawing: 'axe',
      prizes: plainPieces.flatMap(({ id, quality }) => (quality === FINE ? item(id) : [])),
      desc: 'brave_group_fine',
    },
    { rate: 1200, drawing: 'relic-shard', prizes: [item(RELIC_SHARD, 20)] },
    { rate: 2500, drawing: 'rock', prizes: [item(WHETSTONE, 20)] },
    { rate: 2000, drawing: 'gem-stone', prizes: [diamonds(15)] },
    { rate: 3500, drawing: 'coin', prizes: [gold(600)] },
  ],
  milestones: { 10: tickets(2), 30: item(WHETSTONE, 100), 60: item(Crate.fine, 3), 100: item(Crate.suit, 2) },
}
