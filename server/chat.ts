import { clock } from '@/engine/clock'
import { Channel } from '@/modules/chat/chatKinds'
import { chat as messages } from '@/modules/protocol/chat'
import { isSendable } from '@/modules/protocol/data/ByteArrayExt'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { DAY_SECONDS } from '@/utils/localDay'
import { singleFor } from '@/utils/single'
import { NEWSWORTHY_STREAK } from '../content/worldNotices'
import { Allowance, allowing } from './allowance'
import { attribute } from './attributes'
import { addLast } from './history'
import { kept } from './kept'
import { findRoom } from './matches/rooms'
import { blocks, cardOf, circle } from './people'
import type { Player } from './player'
import { playerOf, type Role, tell, worldOf } from './roles'
import { after, now } from './time'
import { int64Of, mapOf, mapOfOne } from './wire'
import type { World } from './world'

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

/** By its long id, for each open room that somebody was invited to: who has seen that, and hears when it closes. */
export const invited = new Map<string, Set<Role>>()

const noteInvited = (reader: Role, { room, chatText }: ChatLine): void =>
  void (room && invited.get(chatText)?.add(reader))

/** A line as messages carry it; nothing if its sender is gone, or if it is an old one that no message can carry. */
export function chatRecordOf(reader: Role, told: ChatLine) {
  const { from, to = '0', room, ...line } = told
  noteInvited(reader, told)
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

/** Hundreds hear the same line at once. Later its sender may look different, or have closed their room. */
const HOLDS_MS = 3000
const written = new WeakMap<ChatLine, { readonly at: number; readonly content?: Uint8Array }>()

function write(reader: Role, line: ChatLine): Uint8Array | undefined {
  const known = written.get(line)
  if (known && clock.now() - known.at < HOLDS_MS) return known.content
  const chat = chatRecordOf(reader, line)
  const content = chat && messages.Chat_Client.reply.encode({ chat })
  written.set(line, { at: clock.now(), content })
  return content
}

export function tellLine(reader: Role, line: ChatLine): void {
  const player = playerOf(reader)
  const content = player?.knowsRole && write(reader, line)
  if (!content) return
  noteInvited(reader, line)
  player.sendWritten(messages.Chat_Client.id, content)
}

/** What a player hears of a crowd. Beyond that only the latest lines wait, as many as a screen shows. */
const OF_CROWD = { aSecond: 10, atOnce: 20, waiting: 10 }
const crowdOf = singleFor((_: Player) => ({
  pace: new Allowance(OF_CROWD.aSecond, OF_CROWD.atOnce),
  lines: [] as ChatLine[],
}))

/**
 * Passes on what anybody may say. Strangers who all talk at once say more than can be read; friends are heard among them.
 */
export function passOn(reader: Role, line: ChatLine): void {
  const player = playerOf(reader)
  const isOfCrowd = line.channel === Channel.world || line.channel === Channel.private
  if (!player || !isOfCrowd || circle(reader).friends.includes(line.from)) {
    tellLine(reader, line)
    return
  }
  const { pace, lines } = crowdOf(player)
  if (lines.push(line) > OF_CROWD.waiting) lines.shift()
  if (lines.length === 1) tellNext()

  function tellNext(): void {
    while (lines.length && pace.take()) tellLine(reader, lines.shift()!)
    if (lines.length) after(1000, tellNext)
  }
}

const LINES_KEPT = 50

/**
 * Which line gives way to the next one. Of today's talk it is one of whoever has said most: so nobody pushes out what the
 * others say, however much they write.
 */
function placeToSpare(lines: readonly ChatLine[]): number {
  if (now() - lines[0].chatTime > DAY_SECONDS) return 0
  const counts = lines.map(({ from }) => lines.filter(other => other.from === from).length)
  return counts.indexOf(Math.max(...counts))
}

/** A player has one room at a time, so only their last call is kept: nobody's calls push out those of others. */
export function keepLine(history: ChatLine[], line: ChatLine): void {
  const former = line.room ? history.findIndex(({ room, from }) => room && from === line.from) : -1
  if (former >= 0) history.splice(former, 1)
  else if (!line.to && history.length >= LINES_KEPT) history.splice(placeToSpare(history), 1)
  addLast(history, line, LINES_KEPT)
}

/** Each runs over everybody's screen: a crowd with its streaks must not fill it. */
const mayAnnounce = allowing<World>({ aSecond: 1 / 30, atOnce: 5 })

/** News about a role for all who are online: a row of the world notices, and what fills its text. */
export function announce(role: Role, noticeID: number, value = role.name): void {
  if (!mayAnnounce(worldOf(role))) return
  const card = cardOf(role)
  const info = { ...card, headurl: card.headUrl, sendName: card.nickName }
  for (const reader of worldOf(role).online.filter(each => !blocks(each, role)))
    tell(reader, messages.Chat_Notice, { noticeID, info, param: { params: [{ str: value }] } })
}

export function announceStreak(role: Role, noticeID: number, streak: number): void {
  if (streak % NEWSWORTHY_STREAK === 0) announce(role, noticeID, `${role.name} x${streak}`)
}

const ban = kept('chatBan', () => ({ until: 0 }))

/** The seconds for which the role may not speak. */
export const banLeft = (role: Role): number => Math.max(0, ban(role).until - now())

export const tellBan = (role: Role): void =>
  tell(role, messages.Chat_DisableChat, { leftTime: banLeft(role) })

export function banFromChat(role: Role, seconds: number): void {
  ban(role).until = now() + seconds
  tellBan(role)
}
