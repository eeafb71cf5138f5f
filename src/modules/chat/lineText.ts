import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { ChatType } from './chatKinds'
import type { VOChatItem } from './vos/VOChatItem'

const INVITATIONS: Readonly<Record<number, WordKey>> = {
  2: 'chat_share_room_fight_2',
  9: 'chat_share_room_fight_9',
  14: 'chat_share_room_fight_14',
  15: 'chat_share_room_fight_15',
  17: 'chat_share_room_fight_17',
  20: 'chat_share_room_fight_20',
  22: 'chat_share_room_fight_22',
}

/** What a line says, in plain words. */
export function textOf(line: VOChatItem): string {
  if (line.room) return word(INVITATIONS[line.fightType] ?? 'chat_share_room_fight_3')
  return line.type === ChatType.emoji ? word('chat_line_emoji') : line.chatContent
}
