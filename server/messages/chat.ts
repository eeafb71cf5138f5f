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
import { sumOf } from '@/utils/sumOf'
import { fitsWidth } from '@/utils/textWidth'
import { inOneLine } from '@/utils/typed'
import { settings } from '../../content/settings'
import { allowing } from '../allowance'
import { answering, DONE } from '../answering'
import { attribute } from '../attributes'
import { countOf } from '../bag'
import { banLeft, type ChatLine, chatRecordOf, invited, keepLine, passOn, tellBan, tellLine } from '../chat'
import { did } from '../deeds'
import { askFeatures, type Feature } from '../features'
import { kept, shared } from '../kept'
import { type Match, openMatchOf } from '../matches/Match'
import { findRoom, recordOf, roomOf } from '../matches/rooms'
import type { Caller } from '../net/callers'
import { areAtOdds, blocks, cardOf, circle, findAll } from '../people'
import { hears, isResident, playerOf, type Role, tell, worldOf } from '../roles'
import { rowOf } from '../tables'
import { now } from '../time'
import { int64Of, mapOf } from '../wire'

declare module '../deeds' {
  interface Deeds {
    chatted: { channel: number }
  }
}

const MOST_CONVERSATIONS = 40
/** Of all of them together: else hundreds of roles that write to each other would fill the data file. */
const MOST_LINES = 300
const MOST_EXTEND = 200
/** Two lines may come closer together than they were sent; the next one then counts from when the second was due. */
const SLACK_MS = 700

const worldLines = shared('chat', (): ChatLine[] => [])
/** Apart from them: fifty lines of talk may come while a room still waits for a guest, and a closed one is no news. */
const worldRooms = shared('chat rooms', (): ChatLine[] => [])

interface Conversation {
  readonly partner: string
  readonly lines: ChatLine[]
  unread: number
}

/** The latest is the last. Each of the two has a copy of their own. */
const conversations = kept('conversations', (): Conversation[] => [])

/** What partners and rivals have written. A page that is loaded anew in their battle has it again. */
const battleLines = singleFor((_: Match): ChatLine[] => [])

/** Calls to the guild have no fixed pace. But somebody who calls all the time would bury what their mates say. */
const mayCall = allowing<Role>({ aSecond: 0.1, atOnce: 5 })

/**
 * Hundreds of names that speak from one address must not drown what all others say; a whole school says less. Who has been
 * silent has turns apart: else a few who always talk would silence their neighbours.
 */
const ofAddress = () => allowing<Caller>({ aSecond: 1, atOnce: 60 })
const [mayTalkOn, mayBeginToTalk] = [ofAddress(), ofAddress()]
const SILENT_MS = 20_000

/**
 * So much a player hears of strangers at one address whom they have not answered: a crowd has more to say, and others must be
 * heard beside it. The rest waits in their talks.
 */
const mayApproach = singleFor((_: Role) => allowing<Caller>({ aSecond: 0.1, atOnce: 20 }))
/** Nor does one of them take it all: who has so much that is unread is heard again once it is read. */
const MOST_UNREAD = 5

/** By channel: when the role last spoke. */
const spokenAt = singleFor((_: Role): Record<number, number> => ({}))

const messages = answering(chat, {
  __cs__p_chat_client(asked, { role }) {
    const receiver = worldOf(role).find(asked.receiveRoleID)
    const errorcode = refusalOf(role, asked, receiver)
    const line = errorcode ? undefined : lineOf(role, asked, receiver)
    // Last of all: nobody takes a neighbour's turn with what is none.
    if (line && isForAll(asked) && !mayTellAll(role)) return { errorcode: ChatRefusal.tooFast }
    const readers = line && (asked.isSendSelf ? [] : post(role, line, receiver))
    if (!line || !readers) return { errorcode: errorcode || Refusal.notAllowed }
    if (isPaced(line.channel, line.chatType)) noteSpoken(role, line.channel)
    if (line.room && !invited.has(line.chatText)) invited.set(line.chatText, new Set())
    for (const reader of readers) if (reader !== role && !blocks(reader, role)) passOn(reader, line)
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

const isForAll = ({ channel, isSendSelf }: PTCL_C_Chat_Client): boolean =>
  channel === Channel.world && !isSendSelf

function mayTellAll(role: Role): boolean {
  const hasBeenSilent = silenceOf(role, Channel.world) > SILENT_MS
  return (hasBeenSilent ? mayBeginToTalk : mayTalkOn)(playerOf(role)!.caller)
}

const intervalMs = (channel: number): number => settings[intervalSetting(channel)].value * 1000

/** In milliseconds. */
const silenceOf = (role: Role, channel: number): number =>
  clock.now() - (spokenAt(role)[channel] ?? Number.NEGATIVE_INFINITY)

function noteSpoken(role: Role, channel: number): void {
  const due = (spokenAt(role)[channel] ?? Number.NEGATIVE_INFINITY) + intervalMs(channel)
  spokenAt(role)[channel] = Math.max(clock.now(), due)
}

const conversationWith = (role: Role, partner: Int64): Conversation | undefined =>
  conversations(role).find(each => partner.equal(int64Of(each.partner)))

const isToOne = (channel: number): boolean => channel === Channel.private || channel === Channel.battle

function refusalOf(role: Role, asked: PTCL_C_Chat_Client, receiver: Role | undefined): number {
  const { channel, chatType, chatText } = asked
  const needsScore = chatType !== ChatType.room && (channel === Channel.world || channel === Channel.private)
  if (banLeft(role)) return ChatRefusal.banned
  if (
    needsScore &&
    attribute(role, Attr.ROLE_ATTR_SCORE) < settings.chat_send_txt_and_expression_private.value
  )
    return ChatRefusal.score
  if (chatType === ChatType.text && !chatText.trim()) return ChatRefusal.empty
  if (!fitsWidth(chatText, MOST_WIDTH) || asked.extend.length > MOST_EXTEND) return ChatRefusal.tooLong
  if (isPaced(channel, chatType) && silenceOf(role, channel) < intervalMs(channel) - SLACK_MS)
    return ChatRefusal.tooFast
  if (channel === Channel.guild && chatType === ChatType.room && !mayCall(role)) return ChatRefusal.tooFast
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
    return rowOf(ItemExpressionTableData, chatParam) && countOf(role, chatParam)
      ? { ...line, chatText: '' }
      : undefined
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
    keepLine(line.room ? worldRooms(role) : worldLines(role), line)
    return worldOf(role).online
  }
  if (line.channel === Channel.private) {
    remember(role, receiver!, line)
    if (isResident(receiver!)) return [receiver!]
    const talk = remember(receiver!, role, line)
    talk.unread++
    const isHeard =
      !isOneSided(receiver!, talk) ||
      (talk.unread <= MOST_UNREAD && mayApproach(receiver!)(playerOf(role)!.caller))
    return isHeard ? [receiver!] : []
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
  if (all.length >= MOST_CONVERSATIONS) {
    const oneSided = all.findIndex(each => isOneSided(role, each))
    all.splice(Math.max(0, oneSided), 1)
  }
  all.push(conversation)
  keepLine(conversation.lines, line)
  if (sumOf(all, ({ lines }) => lines.length) > MOST_LINES) longestOf(role).lines.shift()
  return conversation
}

/** The one that can best do without its first line. What strangers have written, and had no answer, goes first. */
function longestOf(role: Role): Conversation {
  const all = conversations(role)
  const oneSided = all.filter(each => each.lines.length > 1 && isOneSided(role, each))
  return (oneSided.length ? oneSided : all).reduce((longest, each) =>
    each.lines.length > longest.lines.length ? each : longest,
  )
}

/** A stranger has written, and had no answer. Those go first, or any forty of them would push out all other talks. */
const isOneSided = (role: Role, { partner, lines }: Conversation): boolean =>
  !circle(role).friends.includes(partner) && lines.every(({ from }) => from === partner)

function welcome(role: Role): void {
  const simData = conversations(role).flatMap(({ partner, unread }) =>
    findAll(role, [partner]).map(
      other => [int64Of(partner), { ...cardOf(other), noReadNum: unread }] as const,
    ),
  )
  tell(role, chat.Chat_PrivateChatSimData, { simData: mapOf(simData) })
  tell(role, chat.Chat_Notice, { noticeMsg: 'chat_welcome' })
  const publicLines = [...worldLines(role), ...worldRooms(role)]
    .filter(({ room, chatText }) => !room || findRoom(role, { longRoomID: chatText }))
    .sort((a, b) => a.chatTime - b.chatTime)
  for (const line of publicLines)
    if (!findAll(role, [line.from]).some(sender => blocks(role, sender))) tellLine(role, line)
  const match = openMatchOf(role)
  for (const line of match ? battleLines(match) : []) tellLine(role, line)
  if (banLeft(role)) tellBan(role)
}

export const feature: Feature = {
  messages,
  welcome,
  roomClosed(_, longRoomID) {
    for (const reader of invited.get(longRoomID) ?? [])
      tell(reader, chat.Chat_CloseShareRoomFight, { longRoomID })
    invited.delete(longRoomID)
  },
}
