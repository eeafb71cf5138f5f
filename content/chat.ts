import { FightType } from '../src/modules/battle/base/fightTypes'
import { SubChannel } from '../src/modules/chat/chatKinds'
import type { Tint } from './theme'

/** The parts of the public channel: their picture, and the fight type of the rooms that they list. */
export const subChannels = {
  all: { id: SubChannel.all, drawing: 'globe-showing-asia-australia', fightType: [] },
  bounty: { id: SubChannel.bounty, drawing: 'ogre', fightType: [FightType.bountyBoss] },
  hunting: { id: SubChannel.hunting, drawing: 'bow-and-arrow', fightType: [FightType.huntingRace] },
  duel: { id: SubChannel.duel, drawing: 'crossed-swords', fightType: [FightType.duelMatch] },
  mythicPlus: { id: SubChannel.mythicPlus, drawing: 'old-key', fightType: [FightType.mythicPlus] },
} as const

export const channelIcon = (id: number): string => `ui/icon/chat/${id}.png`

export interface Bubble {
  readonly id: number
  readonly tint?: Tint
  readonly ornament?: string
  readonly quality: number
}

/** The looks of a chat line. Everybody has the first. */
export const bubbles: readonly Bubble[] = [
  { id: 624101, quality: 1 },
  { id: 624102, tint: 'green', ornament: 'four-leaf-clover', quality: 2 },
  { id: 624103, tint: 'blue', ornament: 'snowflake', quality: 3 },
  { id: 624104, tint: 'red', ornament: 'cherry-blossom', quality: 3 },
  { id: 624105, tint: 'gold', ornament: 'crown', quality: 4 },
]
