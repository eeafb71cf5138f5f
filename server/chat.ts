import { chat as messages } from '@/modules/protocol/chat'
import { isSendable } from '@/modules/protocol/data/ByteArrayExt'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { NEWSWORTHY_STREAK } from '../content/worldNotices'
import { attribute } from './attributes'
import { addLast } from './history'
import { findRoom } from './matches/rooms'
import { blocks, cardOf } from './people'
import { type Role, tell, worldOf } from './roles'
import { int64Of, mapOf, mapOfOne } from './wire'

// What other features may do with the chat.

/** A line as it is kept: plain data. Its sender's name and looks are added when it is told. */
export interface ChatLine {
  readonly from: string
  /** The one reader of a private line. */
  readonly to?: string
  readonly channel: number
  readonly chatType: number
  readonly chatTime: number
  readonly chatText: string
  readonly chatParam: number
  readonly room?: {
    readonly fightType: number
    readonly chatParam2: number
    readonly extend: string
    readonly power: number
    readonly heroes: readonly number[]
    /** Absent in old lines of the data file. */
    readonly gem?: { readonly gemID: number; readonly gemLevel: number; readonly GemStar: number }
  }
}

/** A line as messages carry it; nothing if its sender is gone, or if it is an old one that no message can carry. */
export function chatRecordOf(reader: Role, { from, to = '0', room, ...line }: ChatLine) {
  const sender = worldOf(reader).find(from)
  if (!sender || ![line.chatParam, room?.chatParam2 ?? 0].every(isSendable)) return undefined
  return {
    ...line,
    ...cardOf(sender),
    receiveRoleID: int64Of(to),
    chatBubbleID: attribute(sender, Attr.ROLE_ATTR_CHATBUBBLEID),
    ...(room && {
      ...room,
      fightPower: int64Of(room.power),
      fightRoomState: findRoom(reader, { longRoomID: line.chatText }) ? 0 : 1,
      heros: mapOf(room.heroes.map((heroID, at) => [at + 1, { heroID }])),
      gems: mapOfOne(room.gem),
    }),
  }
}

export function tellLine(reader: Role, line: ChatLine): void {
  const chat = chatRecordOf(reader, line)
  if (chat) tell(reader, messages.Chat_Client, { chat })
}

const LINES_KEPT = 50

export const keepLine = (history: ChatLine[], line: ChatLine): void => addLast(history, line, LINES_KEPT)

/** News about a role for all who are online: a row of the world notices, and what fills its text. */
export function announce(role: Role, noticeID: number, value = role.name): void {
  const card = cardOf(role)
  const info = { ...card, headurl: card.headUrl, sendName: card.nickName }
  for (const reader of worldOf(role).online.filter(each => !blocks(each, role)))
    tell(reader, messages.Chat_Notice, { noticeID, info, param: { params: [{ str: value }] } })
}

export function announceStreak(role: Role, noticeID: number, streak: number): void {
  if (streak % NEWSWORTHY_STREAK === 0) announce(role, noticeID, `${role.name} x${streak}`)
}
