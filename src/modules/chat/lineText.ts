import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { FightType } from '@/modules/battle/base/fightTypes'
import { lookOfKey } from '@/modules/game_mythic_plus/vos/VOMythicPlusControl'
import { ChatType, type RoomText } from './chatKinds'
import type { VOChatItem } from './vos/VOChatItem'

const INVITATIONS: Readonly<Record<number, WordKey>> = {
  [FightType.cooperation]: 'chat_share_room_fight_2',
  [FightType.cooperationActivity]: 'chat_share_room_fight_9',
  [FightType.unionWarBoss]: 'chat_share_room_fight_14',
  [FightType.bountyBoss]: 'chat_share_room_fight_15',
  [FightType.huntingRace]: 'chat_share_room_fight_17',
  [FightType.duelMatch]: 'chat_share_room_fight_20',
  [FightType.mythicPlus]: 'chat_share_room_fight_22',
}

/** A guest of mythic plus plays the host's key, and so wants to know it before they join. */
function invitationOf(fightType: number, { key, level }: RoomText): string {
  const keyName = key ? lookOfKey(key, 1).name : ''
  return word(INVITATIONS[fightType] ?? 'chat_share_room_fight_3', keyName, level)
}

/** What a line says, in plain words. */
export function textOf(line: VOChatItem): string {
  if (line.room) return invitationOf(line.fightType, line.room)
  return line.type === ChatType.emoji ? word('chat_line_emoji') : line.chatContent
}
