import { EventType } from '../../src/modules/activitys/EventType'
import { FunctionId } from '../../src/modules/newopenfunction/FunctionId'
import { inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'
import { opensAt } from '../opening'

export const Chain = {
  trail: 852100,
  picks: 852120,
  stairs: 852140,
  gemTrail: 867100,
  runePicks: 867120,
} as const

const common = { kind: 'ACTIVITYCOIN', when: inTurn('hub'), summonerLv: 5 } as const

/** Nobody is sold tickets for a draw that isn't open to them yet. */
const withGems = { ...common, condMaxScore: opensAt(FunctionId.legendGems) }
const withRunes = { ...common, condMaxScore: opensAt(FunctionId.runeStones) }

export default [
  { ...common, id: Chain.trail, clientType: EventType.giftTrail, hub: { icon: 'footprints', order: 32 } },
  { ...common, id: Chain.picks, clientType: EventType.giftPicks, hub: { icon: 'rosette', order: 33 } },
  {
    ...withGems,
    id: Chain.gemTrail,
    clientType: EventType.gemTrail,
    hub: { icon: 'desert-island', order: 37 },
  },
  {
    ...withRunes,
    id: Chain.runePicks,
    clientType: EventType.runePicks,
    hub: { icon: 'rune-stone', order: 38 },
  },
  { ...common, id: Chain.stairs, clientType: EventType.giftStairs, hub: { icon: 'ladder', order: 34 } },
] satisfies GameEvent[]
