import { clock } from '@/engine/clock'
import {
  Channel,
  ChatRefusal,
  ChatType,
  gemFields,
  intervalSetting,
  isPaced,
  MOST_WIDTH,
  readRoomText,
} from '@/modules/chat/chatKinds'
import { chat, type PTCL_C_Chat_Client } from '@/modules/protocol/chat'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { ItemExpressionTableData } from '@/staticdata/fashion'
import type { Int64 } from '@/utils/Int64'
import { singleFor } from '@/utils/single'
import { fitsWidth } from '@/utils/textWidth'
import { inOneLine } from '@/utils/typed'
import { settings } from '../../content/settings'
import { answering, DONE, SILENCE } from '../answering'
import { attribute } from '../attributes'
import { countOf } from '../bag'
import { type ChatLine, chatRecordOf, keepLine, tellLine } from '../chat'
import { did } from '../deeds'
import { askFeatures, type Feature } from '../features'
import { addLast } from '../history'
import { kept, shared } from '../kept'
import { type Match, openMatchOf } from '../matches/Match'
import { findRoom, recordOf, roomOf } from '../matches/rooms'
import { areAtOdds, blocks, cardOf, findAll } from '../people'
import { hears, isResident, type Role, tell, worldOf } from '../roles'
import { rowOf } from '../tables'
import { now } from '../time'
import { int64Of, mapOf } from '../wire'

const MOST_CONVERSATIONS = 40
/** Two lines may come closer together than they were sent. */
const SLACK_MS = 700

const worldLines = shared('chat', (): ChatLine[] => [])

interface Conversation {
  readonly partner: string
  readonly lines: ChatLine[]
  unread: number
}

/** The latest is the last. Each of the two has a copy of their own. */
const conversations = kept('conversations', (): Conversation[] => [])

/** What partners and rivals have written. A page that is loaded anew in their battle has it again. */
const battleLines = singleFor((_: Match): ChatLine[] => [])

/** By channel: when the role last spoke. */
const spokenAt = singleFor((_: Role): Record<number, number> => ({}))

const messages = answering(chat, {
  __cs__p_chat_client(asked, { role }) {
    const receiver = worldOf(role).find(asked.receiveRoleID)
    const errorcode = refusalOf(role, asked, receiver)
    // A mate who called at the same moment has come into the room before anybody could read of it.
    if (asked.chatType === ChatType.room && openMatchOf(role)) return SILENCE
    const line = errorcode ? undefined : lineOf(role, asked, receiver)
    const readers = line && (asked.isSendSelf ? [] : post(role, line, receiver))
    if (!line || !readers) return { errorcode: errorcode || Refusal.notAllowed }
    if (isPaced(line.channel, line.chatType)) spokenAt(role)[line.channel] = clock.now()
    for (const reader of readers) if (reader !== role && !blocks(reader, role)) tellLine(reader, line)
    did(role, 'chatted', { channel: line.channel })
    return { ...DONE, chat: chatRecordOf(role, line) }
  },

  __cs__p_chat_getprivatechatdata({ roleID }, { role }) {
    const lines = conversationWith(role, roleID)?.lines ?? []
    return { ...DONE, roleID, chats: lines.flatMap(line => chatRecordOf(role, line) ?? []) }
  },

  __cs__p_chat_setprivatechatread({ roleID }, { role }) {
    const conversation = conversationWith(role, roleID)
    if (conversation) conversation.unread = 0
    return { ...DONE, roleID }
  },

  __cs__p_chat_deleteprivatechatdata({ roleID }, { role }) {
    const [all, conversation] = [conversations(role), conversationWith(role, roleID)]
    if (conversation) all.splice(all.indexOf(conversation), 1)
    return { ...DONE, roleID }
  },
})

const intervalMs = (channel: number): number => settings[intervalSetting(channel)].value * 1000

/** In milliseconds. */
const silenceOf = (role: Role, channel: number): number =>
  clock.now() - (spokenAt(role)[channel] ?? Number.NEGATIVE_INFINITY)

const conversationWith = (role: Role, partner: Int64): Conversation | undefined =>
  conversations(role).find(each => partner.equal(int64Of(each.partner)))

const isToOne = (channel: number): boolean => channel === Channel.private || channel === Channel.battle

function refusalOf(role: Role, asked: PTCL_C_Chat_Client, receiver: Role | undefined): number {
  const { channel, chatType, chatText } = asked
  const needsScore = chatType !== ChatType.room && (channel === Channel.world || channel === Channel.private)
  if (
    needsScore &&
    attribute(role, Attr.ROLE_ATTR_SCORE) < settings.chat_send_txt_and_expression_private.value
  )
    return ChatRefusal.score
  if (chatType === ChatType.text && !chatText.trim()) return ChatRefusal.empty
  if (!fitsWidth(chatText, MOST_WIDTH)) return ChatRefusal.tooLong
  if (isPaced(channel, chatType) && silenceOf(role, channel) < intervalMs(channel) - SLACK_MS)
    return ChatRefusal.tooFast
  if (!isToOne(channel)) return 0
  if (!receiver || receiver === role) return Refusal.invalid
  if (areAtOdds(role, receiver)) return ChatRefusal.blocked
  return channel === Channel.battle && hasLeft(receiver, openMatchOf(role)) ? ChatRefusal.away : 0
}

/** A robot plays for them, and nobody reads what is written. */
const hasLeft = (partner: Role, match: Match | undefined): boolean =>
  !!match && (match !== openMatchOf(partner) || !hears(partner))

/** Nothing for an emote or a room that the role doesn't have. */
function lineOf(role: Role, asked: PTCL_C_Chat_Client, receiver: Role | undefined): ChatLine | undefined {
  const { channel, chatType, chatText, chatParam, chatParam2, extend } = asked
  const to = isToOne(channel) ? receiver?.id : undefined
  const line = { from: role.id, to, channel, chatType, chatTime: now(), chatText, chatParam }
  if (chatType === ChatType.text) return { ...line, chatText: inOneLine(chatText) }
  if (chatType === ChatType.emoji)
    return rowOf(ItemExpressionTableData, chatParam) && countOf(role, chatParam) ? line : undefined
  const room = roomOf(role)
  if (chatType !== ChatType.room || room?.longRoomID !== chatText) return undefined
  const { fightType, team } = recordOf(room)
  if (!readRoomText(fightType, extend)) return undefined
  const heroes = team.heros.values.map(({ heroID }) => heroID)
  const [gem] = team.gems.values.map(gemFields)
  return { ...line, room: { fightType, chatParam2, extend, power: asked.fightPower.toNumber(), heroes, gem } }
}

/** Keeps a line where its channel does, and gives who reads it now. Nothing, if the role may not write there. */
function post(role: Role, line: ChatLine, receiver: Role | undefined): readonly Role[] | undefined {
  if (line.channel === Channel.world) {
    keepLine(worldLines(role), line)
    return worldOf(role).online
  }
  if (line.channel === Channel.private) {
    remember(role, receiver!, line)
    if (!isResident(receiver!)) remember(receiver!, role, line).unread++
    return [receiver!]
  }
  if (line.channel === Channel.battle) {
    const match = openMatchOf(role)
    if (!match || match !== openMatchOf(receiver!)) return undefined
    keepLine(battleLines(match), line)
    return [receiver!]
  }
  return askFeatures('chatLine', role, line).find(readers => readers)
}

function remember(role: Role, partner: Role, line: ChatLine): Conversation {
  const all = conversations(role)
  const at = all.findIndex(each => each.partner === partner.id)
  const conversation = at < 0 ? { partner: partner.id, lines: [], unread: 0 } : all.splice(at, 1)[0]
  addLast(all, conversation, MOST_CONVERSATIONS)
  keepLine(conversation.lines, line)
  return conversation
}

function welcome(role: Role): void {
  const simData = conversations(role).flatMap(({ partner, unread }) =>
    findAll(role, [partner]).map(
      other => [int64Of(partner), { ...cardOf(other), noReadNum: unread }] as const,
    ),
  )
  tell(role, chat.Chat_PrivateChatSimData, { simData: mapOf(simData) })
  tell(role, chat.Chat_Notice, { noticeMsg: 'chat_welcome' })
  // A closed room is no news.
  const publicLines = worldLines(role).filter(
    ({ room, chatText }) => !room || findRoom(role, { longRoomID: chatText }),
  )
  for (const line of publicLines)
    if (!findAll(role, [line.from]).some(sender => blocks(role, sender))) tellLine(role, line)
  const match = openMatchOf(role)
  for (const line of match ? battleLines(match) : []) tellLine(role, line)
}

export const feature: Feature = {
  messages,
  welcome,
  roomClosed(host, longRoomID) {
    for (const reader of worldOf(host).online) tell(reader, chat.Chat_CloseShareRoomFight, { longRoomID })
  },
}
