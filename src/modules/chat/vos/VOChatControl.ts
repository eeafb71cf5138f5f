import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import type { Given } from '@/common/net/Message'
import { Dispatcher } from '@/engine/Dispatcher'
import { stage } from '@/engine/Stage'
import { PageGlobals } from '@/globals/PageGlobals'
import { FightType } from '@/modules/battle/base/fightTypes'
import { VOMythicPlusControl } from '@/modules/game_mythic_plus/vos/VOMythicPlusControl'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import {
  type PTCL_C_Chat_Client,
  type PTCL_S_Chat_GetPrivateChatData,
  type PTCL_S_Chat_PrivateChatSimData,
  type PTCL_T_Chat_Record,
  SendChat,
} from '@/modules/protocol/chat'
import { setting } from '@/modules/utils/setting'
import type { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { Channel, ChatType, isPaced } from '../chatKinds'
import { roomFields } from '../sharedRooms'
import { ChatCheatControl } from './ChatCheatControl'
import { ChatTimeLimitControl } from './ChatTimeLimitControl'
import { VOChatItem } from './VOChatItem'
import type { Partner, VOChatPrivateChatSimData } from './VOChatPrivateChatSimData'

export const MOST_LINES = 100_000

const SEND_COUNTDOWNS: Readonly<Record<number, string>> = {
  [Channel.world]: 'CD_TIME_CHAT',
  [Channel.battle]: 'CD_TIME_PVP_CHAT',
}

/** By fight type: how many trophies a room's host may have above the player's. */
const SCORE_WINDOWS = {
  [FightType.roomDuel]: 'share_chat_channel_playroom_score_1',
  [FightType.cooperation]: 'share_chat_channel_playroom_score_2',
  [FightType.cooperationActivity]: 'share_chat_channel_playroom_score_2',
  [FightType.bountyBoss]: 'share_chat_channel_playroom_score_3',
} as const

/** The team that a room's card shows. */
export type SharedTeam = Pick<Given<PTCL_C_Chat_Client>, 'heros' | 'gems'>

/** The least power, the key and the least level of the mythic-plus rooms that are wanted; 0: any. */
export type MythicFilter = Readonly<Record<'power' | 'key' | 'level', number>>

/**
 * "GUILD_LINE" and "BATTLE_LINE" come with the `VOChatItem`, "ROOM_CLOSED" with the room's long id, "SENDER_BLOCKED" with
 * the player's show id.
 */
type ChatEvent = 'CHAT_CHANGE' | 'GUILD_LINE' | 'BATTLE_LINE' | 'ROOM_CLOSED' | 'SENDER_BLOCKED'

/** The lines of the chat, and the one way to send. Sending adds nothing: a line is there when the server repeats it. */
export class VOChatControl extends Dispatcher<ChatEvent> {
  static readonly getInstance = single(() => new VOChatControl())

  private readonly role = perRole(() => ({
    world: [] as VOChatItem[],
    subChannels: new Map<number, VOChatItem[]>(),
    private: undefined as VOChatItem[] | undefined,
    battle: [] as VOChatItem[],
    /** By the digits of the partner's id. */
    conversations: new Map<string, VOChatPrivateChatSimData>(),
    chosen: undefined as VOChatPrivateChatSimData | undefined,
    takeBack: undefined as (() => void) | undefined,
  }))

  // --- sending ---

  /** Whether it has left. If not, the player is told why. For a room, `chatParam` is its fight type. */
  requestChat(
    channel: number,
    chatType: number,
    chatText: string,
    chatParam = 0,
    team?: SharedTeam | null,
    receiveRoleID?: Int64 | null,
    isLiveState = 0,
  ): boolean {
    const limits = ChatTimeLimitControl.getInstance()
    if (PageGlobals.isShieldShareAndChat()) return refuse('txt_share_chat_shield')
    if (this.getIsDisable()) return refuse('chat_disable')
    if (isPaced(channel, chatType) && limits.checkIsTimeLimit(channel)) return refuse('chat_cd')
    SendChat.__cs__p_chat_client({
      channel,
      chatType,
      chatText,
      chatParam,
      isLiveState,
      ...(receiveRoleID && { receiveRoleID }),
      ...(chatType === ChatType.room && { heros: team?.heros, gems: team?.gems, ...roomFields(chatParam) }),
      isSendSelf: chatType === ChatType.text && isFlooding(chatText),
    })
    const countdown = SEND_COUNTDOWNS[channel]
    if (countdown) GameCDControl.getInstance().update(countdown, limits.intervalOf(channel))
    return true
  }

  /** What to do if the server refuses the text that has just left. */
  set takeBack(work: () => void) {
    this.role.takeBack = work
  }

  // --- what the server tells ---

  /** What was sent last. */
  answered(isOver: boolean): void {
    const { takeBack } = this.role
    this.role.takeBack = undefined
    if (!isOver) takeBack?.()
  }

  addChatItem(record: PTCL_T_Chat_Record): void {
    const line = VOChatItem.of(record)
    if (!line) return
    if (line.channel === Channel.private) this.addPrivate(line)
    else if (line.channel === Channel.guild) this.event('GUILD_LINE', line)
    else if (line.channel === Channel.battle) this.addBattle(line)
    else if (!this.isChatPlayRoomScore(record)) this.addPublic(line)
  }

  addPublic(line: VOChatItem): void {
    const { world } = this.role
    world.push(line)
    this.getChatList(line.childChannel).push(line)
    if (world.length > MOST_LINES) this.getChatList(world.shift()!.childChannel).shift()
    this.event('CHAT_CHANGE')
  }

  /** Every login tells the latest public lines again, also one in the middle of a battle. */
  forgetPublic(): void {
    Object.assign(this.role, { world: [], subChannels: new Map() })
  }

  /** Whom the player has blocked is gone from the open page too. A login doesn't tell their lines any more. */
  forgetSender(showID: string): void {
    const isOthers = ({ data }: VOChatItem): boolean => data.showID !== showID
    const { world, subChannels } = this.role
    this.role.world = world.filter(isOthers)
    for (const [id, lines] of subChannels) subChannels.set(id, lines.filter(isOthers))
    this.event('SENDER_BLOCKED', showID)
    this.event('CHAT_CHANGE')
  }

  /** A login in the middle of a battle tells its lines again. Those of a robot battle have no time. */
  private addBattle(line: VOChatItem): void {
    const { chatTime, roleID } = line.data
    const isSame = ({ data }: VOChatItem) => data.chatTime === chatTime && data.roleID.equal(roleID)
    if (chatTime && this.role.battle.some(isSame)) return
    this.role.battle.push(line)
    this.event('BATTLE_LINE', line)
  }

  private addPrivate(line: VOChatItem): void {
    const { data, self } = line
    const conversation = self ? this.conversationWith(data.receiveRoleID) : this.beginConversation(data)
    if (!conversation) return
    if (conversation === this.role.chosen) this.role.private?.push(line)
    if (!self) conversation.noReadNum++
    this.readChosen()
    this.event('CHAT_CHANGE')
  }

  /** What came to a hidden page waits until somebody looks: the device may end the page before that. */
  readChosen(): void {
    const { chosen } = this.role
    if (!chosen?.noReadNum || !stage.isVisible) return
    chosen.noReadNum = 0
    SendChat.__cs__p_chat_setprivatechatread({ roleID: chosen.partner.roleID })
    this.event('CHAT_CHANGE')
  }

  recievePrivateChatSimdata({ simData }: PTCL_S_Chat_PrivateChatSimData): void {
    this.role.conversations.clear()
    for (const [at, roleID] of simData.keys.entries()) {
      if (roleID.isZero() || MeControl.getInstance().isMe(roleID)) continue
      const { noReadNum, ...partner } = simData.values[at]
      this.beginConversation({ ...partner, roleID }).noReadNum = noReadNum
    }
    this.event('CHAT_CHANGE')
  }

  /** The player may have turned to somebody else since they asked. */
  receivePrivateChatData({ roleID, chats }: PTCL_S_Chat_GetPrivateChatData): void {
    if (!this.role.chosen?.partner.roleID.equal(roleID)) return
    this.role.private = chats.flatMap(record => VOChatItem.of(record) ?? [])
    this.event('CHAT_CHANGE')
  }

  receiveCloseChatShareRoomFightItem(longRoomID: string): void {
    for (const line of this.role.world)
      if (line.room && line.chatContent === longRoomID) line.fightRoomState = 1
    this.event('ROOM_CLOSED', longRoomID)
    this.event('CHAT_CHANGE')
  }

  // --- private conversations ---

  get conversations(): VOChatPrivateChatSimData[] {
    return [...this.role.conversations.values()]
  }

  conversationWith(roleID: Int64): VOChatPrivateChatSimData | undefined {
    return this.role.conversations.get(keyOf(roleID))
  }

  /** Or gives the one that there is, with the partner's newest name and head. */
  beginConversation(partner: Partner): VOChatPrivateChatSimData {
    const conversation = Object.assign(this.conversationWith(partner.roleID) ?? { noReadNum: 0 }, { partner })
    this.role.conversations.set(keyOf(partner.roleID), conversation)
    return conversation
  }

  /** The conversation that is in view. */
  get m_saveChoosePrivateObj(): VOChatPrivateChatSimData | undefined {
    return this.role.chosen
  }

  /** It counts as read, and its lines are fetched. */
  choose(conversation: VOChatPrivateChatSimData | undefined): void {
    this.role.chosen = conversation
    this.role.private = undefined
    if (conversation) {
      const { roleID } = conversation.partner
      conversation.noReadNum = 0
      SendChat.__cs__p_chat_setprivatechatread({ roleID })
      SendChat.__cs__p_chat_getprivatechatdata({ roleID })
    }
    this.event('CHAT_CHANGE')
  }

  closeConversation(conversation: VOChatPrivateChatSimData): void {
    const { roleID } = conversation.partner
    this.role.conversations.delete(keyOf(roleID))
    SendChat.__cs__p_chat_deleteprivatechatdata({ roleID })
    SendChat.__cs__p_chat_setprivatechatread({ roleID })
    if (conversation === this.role.chosen) this.choose(undefined)
    else this.event('CHAT_CHANGE')
  }

  // --- what screens ask ---

  /** The lines of one of `SubChannel`; without one, all public lines. */
  getChatList(childChannel?: number): VOChatItem[] {
    const { world, subChannels } = this.role
    if (childChannel === undefined) return world
    if (!subChannels.has(childChannel)) subChannels.set(childChannel, [])
    return subChannels.get(childChannel)!
  }

  /** Of the conversation in view; absent until they have come. */
  get m_privateChatList(): VOChatItem[] | undefined {
    return this.role.private
  }

  /** Each new battle empties it. */
  get m_cooperationChatList(): VOChatItem[] {
    return this.role.battle
  }

  getIsDisable(): boolean {
    return GameCDControl.getInstance().getLeftSecond('CD_DISABLE_CHAT') > 0
  }

  /** A private line waits to be read. */
  isPrivateChatList(): boolean {
    return this.conversations.some(({ noReadNum }) => noReadNum > 0)
  }

  /** The room's host is out of the player's league, so its card is not listed. */
  isChatPlayRoomScore({ fightType, score }: PTCL_T_Chat_Record): boolean {
    const name = SCORE_WINDOWS[fightType as keyof typeof SCORE_WINDOWS]
    return !!name && score > MeControl.getInstance().voRole.score + setting(name)
  }

  /** The rooms that are wanted, and for which the player's team is strong enough. */
  getChatChannelMythicPlusDataByElements(lines: readonly VOChatItem[], wanted: MythicFilter): VOChatItem[] {
    return lines.filter(
      ({ room }) =>
        room &&
        VOMythicPlusControl.getInstance().getFightValue(room.key) >= room.power &&
        room.power >= wanted.power &&
        room.level >= wanted.level &&
        (!wanted.key || room.key === wanted.key),
    )
  }
}

const keyOf = (roleID: Int64): string => roleID.toStringKey()

function refuse(why: 'txt_share_chat_shield' | 'chat_disable' | 'chat_cd'): false {
  hint(why)
  return false
}

function isFlooding(text: string): boolean {
  const throttle = ChatCheatControl.getInstance()
  const verdict = throttle.checkIsCheatContent(text)
  throttle.addContentToList(text)
  return verdict
}
