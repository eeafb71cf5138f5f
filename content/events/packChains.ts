import { FunctionId } from '../../src/modules/newopenfunction/FunctionId'
import { inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'
import { trophiesFor } from '../openingTrophies'

export const Chain = {
  trail: 852_100,
  picks: 852_120,
  stairs: 852_140,
  gemTrail: 867_100,
  runePicks: 867_120,
} as const

const common = { kind: 'ACTIVITYCOIN', when: inTurn('hub'), summonerLv: 5 } as const

/** Nobody is sold tickets for a draw that isn't open to them yet. */
const withGems = { ...common, condMaxScore: trophiesFor(FunctionId.legendGems) }
const withRunes = { ...common, condMaxScore: trophiesFor(FunctionId.runeStones) }

export default [
  { ...common, id: Chain.trail, clientType: 10156, hub: { icon: 'footprints', order: 32 } },
  { ...common, id: Chain.picks, clientType: 10187, hub: { icon: 'rosette', order: 33 } },
  { ...withGems, id: Chain.gemTrail, clientType: 10157, hub: { icon: 'desert-island', order: 37 } },
  { ...withRunes, id: Chain.runePicks, clientType: 10188, hub: { icon: 'nazar-amulet', order: 38 } },
  { ...common, id: Chain.stairs, clientType: 10521, hub: { icon: 'ladder', order: 34 } },
] satisfies GameEvent[]
