import { EventType } from '../../src/modules/activitys/EventType'
import { firstDays } from '../calendar'
import type { GameEvent } from '../gameEvent'

export const Packets = { newcomer: 852720, usual: 852721 } as const
export const Pig = { newcomer: 852730, daily: 852731 } as const

// Each perk has one form for a role's first week, and another one from then on.
const firstWeek = firstDays(7)
const later = firstDays(3650, 8)

const packet = { kind: 'DAYREDPACKET', summonerLv: 3 } as const
const pig = {
  kind: 'BATTLEGIVEDIAMOND',
  startsAt: { level: 5 },
  hub: { icon: 'pig-face', order: 40 },
} as const

export default [
  { ...packet, id: Packets.newcomer, clientType: EventType.firstRedPackets, when: firstWeek },
  { ...packet, id: Packets.usual, clientType: EventType.dailyRedPackets, when: later },
  { ...pig, id: Pig.newcomer, clientType: EventType.firstPig, when: firstWeek },
  { ...pig, id: Pig.daily, clientType: EventType.dailyPig, when: later, daily: true },
] satisfies GameEvent[]
