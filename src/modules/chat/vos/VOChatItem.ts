import { word } from '@/globals/word'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { MeControl } from '@/modules/me_data/MeControl'
import { PTCL_T_Chat_Record } from '@/modules/protocol/chat'
import { ChatChannelTypeTableDataUtils } from '@/modules/utils/guild'
import { RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { FightChatWordTableData } from '@/staticdata/monsters'
import { WordTableData } from '@/staticdata/words'
import { Int64 } from '@/utils/Int64'
import { Channel, ChatType, type RoomText, readRoomText } from '../chatKinds'

const GREETING = 'apprentice_greeting'

/** One line, as every chat shows it. All of its texts are another player's: they go into plain fields only. */
export class VOChatItem {
  readonly self: boolean
  readonly childChannel: number
  /** 1 once the shared room has closed. */
  fightRoomState: number
  /** It has been in view. */
  isRead = false

  private constructor(
    readonly data: PTCL_T_Chat_Record,
    /** What `extend` says. */
    readonly room?: RoomText,
  ) {
    this.self = MeControl.getInstance().isMe(data.roleID)
    this.childChannel =
      ChatChannelTypeTableDataUtils.getChannelTypeInfo(data.channel, data.fightType)?.id ?? 0
    this.fightRoomState = data.fightRoomState
  }

  /** Nothing for an invitation that can't be read. */
  static of(record: PTCL_T_Chat_Record): VOChatItem | undefined {
    if (record.chatType !== ChatType.room) return new VOChatItem(record)
    const room = readRoomText(record.fightType, record.extend)
    return room && new VOChatItem(record, room)
  }

  /** `roleID`: who has done what it tells. */
  static notice(chatType: number, chatText: string, roleID = new Int64()): VOChatItem {
    return new VOChatItem(
      Object.assign(new PTCL_T_Chat_Record(), { channel: Channel.world, chatType, chatText, roleID }),
    )
  }

  get channel(): number {
    return this.data.channel
  }

  /** One of `ChatType`. */
  get type(): number {
    return this.data.chatType
  }

  get isNotice(): boolean {
    return this.type >= ChatType.marquee
  }

  get name(): string {
    return this.data.nickName
  }

  /**
   * The text, or the long id of a shared room. What the game has written for the sender, a quick word of a battle or a
   * master's greeting, is told in the reader's language.
   */
  get chatContent(): string {
    const { channel, chatText, chatParam } = this.data
    const isWord = channel === Channel.battle && this.type === ChatType.text
    const quick = isWord ? FightChatWordTableData.getData(chatParam) : undefined
    if (quick) return word(quick.text_word)
    const greeting = channel === Channel.private ? WordTableData.getData(GREETING) : undefined
    return greeting && [greeting.ch, greeting.en].includes(chatText) ? word(GREETING) : chatText
  }

  get m_expressionId(): number {
    return this.type === ChatType.emoji ? this.data.chatParam : 0
  }

  get fightType(): number {
    return this.data.fightType
  }

  get bossID(): number {
    return this.data.chatParam2
  }

  get teamList(): number[] {
    return this.data.heros.values.map(({ heroID }) => heroID)
  }

  /** The legend gem of a shared team. */
  get gemData(): RealItem | undefined {
    const [gem] = this.data.gems.values
    return gem && VOItemFactory.createItemDataBy(gem.gemID, false, 1, gem.gemLevel, gem.GemStar)
  }

  /** The step of the trophy ladder on which its sender stands. */
  get scoreRow() {
    return RoleScoreTableDataUtils.getRoleScoreDataByScore(this.data.score)
  }
}
