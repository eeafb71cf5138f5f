/*
 * Shows one channel or private conversation at a time, with its input field, and a drawer to
 * switch between them. Taps and openings only change the choice, which lies partly here and partly
 * in the shared store; drawing then derives everything from the selected entry. Changes of the
 * store reach the panel through CHAT_CHANGE while it is shown. Lines go to ChatLines, and what the
 * player writes comes back from ChatInput through a callback.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { escapeMarkup } from '@/engine/escapeMarkup'
import { word } from '@/globals/word'
import { type UI_ItemChatChannel, UI_ViewChatMain } from '@/guicode/viewuicode/game_chat'
import { VoApprenticePageControl } from '@/modules/game_apprentice/vos/VoApprenticePageControl'
import { WorldChatHintControl } from '@/modules/hint/worldchat/WorldChatHintControl'
import { LiveControl } from '@/modules/live/LiveControl'
import { decideOnce } from '@/modules/panels/decideOnce'
import { showHead } from '@/modules/panels/showHead'
import type { ChatChannelTypeTableData } from '@/staticdata/player'
import type { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { Channel, SubChannel } from '../chatKinds'
import { openChannels } from '../openChannels'
import { chatScenes } from '../scenes'
import { VOChatControl } from '../vos/VOChatControl'
import type { VOChatItem } from '../vos/VOChatItem'
import type { VOChatPrivateChatSimData } from '../vos/VOChatPrivateChatSimData'
import { ChatInput } from './ChatInput'
import { ChatLines } from './ChatLines'
import { MythicFilters } from './MythicFilters'
import { chatPrompt, hasScoreToChat } from './mayWrite'

/** One row of the channel list. */
type Entry = ChatChannelTypeTableData | VOChatPrivateChatSimData

/** The chat screen: the lines of one channel, and a drawer with all channels and conversations. */
export class ChatControl extends PanelControl<UI_ViewChatMain> {
  static readonly getInstance = single(() => new ChatControl(UI_ViewChatMain, chatScenes.main))

  private readonly store = VOChatControl.getInstance()
  /**
   * Counts only while the store has no chosen conversation.
   */
  private childChannel: number = SubChannel.all
  /** With what the next opening begins. */
  private first: { readonly partnerID?: Int64; readonly childChannel?: number } = {}
  /**
   * These three are created on the first showing, because they need the view. With "declare" the
   * class emits no field of its own that would set them to undefined.
   */
  declare private lines: ChatLines
  declare private input: ChatInput
  declare private filters: MythicFilters

  /** On the conversation with this role; else on one that waits to be read, or on this part of the public channel. */
  triggerOpenPanel(partnerID?: Int64, childChannel?: number): void {
    // Kept before the scene is shown, since the showing itself reads it. A panel already on stage
    // isn't shown anew and has to select at once.
    this.first = { partnerID, childChannel }
    if (this.isOnStage) this.selectFirst()
    else this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.lines = new ChatLines(view.m_item_chat)
    this.filters = new MythicFilters(view.m_mythic_fight, () => this.redraw())
    this.input = new ChatInput(this, view.m_group_send, { maySpeak: hasScoreToChat, say: this.say })
    view.m_btn_chat_state.onClick(this, () => this.slide(view.c_channels.page === 'shut'))
    view.m_mask_channels.onClick(this, () => this.slide(false))
    this.redPoint(view.m_btn_chat_state, () => this.store.isPrivateChatList())
    // Asked anew for each use of the container, so that world news lies over the lines only while
    // this panel is on stage.
    WorldChatHintControl.getInstance().container = () => (this.isOnStage ? view.m_item_chat : undefined)
  }

  override updateOnShow(): void {
    this.watch(this.store, 'CHAT_CHANGE')
    this.view.c_channels.page = 'shut'
    // Else rooms would stay hidden by what was sought days ago.
    this.filters.clear()
    this.selectFirst()
  }

  override updateOnHide(): void {
    // Without this, a conversation would still count as chosen in the store after the panel has
    // gone.
    this.store.choose(undefined)
  }

  protected override draw(): void {
    const { view, selected } = this
    // Only conversations have a partner; this test tells the two kinds of entry apart throughout
    // the class.
    const isPrivate = 'partner' in selected
    const isMythic = !isPrivate && selected.id === SubChannel.mythicPlus
    view.c_channel.page = isPrivate ? 'private' : isMythic ? 'mythic plus' : 'public'
    view.m_group_send.visible = isPrivate || !selected.hideSend
    view.m_group_send.m_text_input.prompt = chatPrompt()
    view.m_loader_icon.url = isPrivate ? '' : selected.iconUrl
    view.m_txt_partner.text = isPrivate ? titleOf(selected) : ''
    view.m_txt_title.text = isPrivate ? '' : word(selected.desc)
    // A closed drawer isn't kept up to date, so opening it has to fill it first.
    if (view.c_channels.page === 'open') this.drawChannels()
    this.lines.show(this.linesOf(selected))
    // The entry object itself is the key of the draft. The same channel must therefore come as the
    // same object, or its unsent text isn't found again.
    this.input.turnTo(selected)
    this.input.draw(isPrivate ? undefined : 'CD_TIME_CHAT')
  }

  private get selected(): Entry {
    const rows = openChannels()
    // A chosen conversation comes first, then the remembered channel. If that channel's mode has
    // ended meanwhile, say 2004 once the duel is over, the first open one takes its place.
    return this.store.m_saveChoosePrivateObj ?? rows.find(({ id }) => id === this.childChannel) ?? rows[0]
  }

  private linesOf(entry: Entry): readonly VOChatItem[] | undefined {
    // Undefined means that the lines are still on their way; an empty list means that there are
    // none, and only then does the empty sign appear.
    if ('partner' in entry) return this.store.m_privateChatList
    const lines = this.store.getChatList(entry.id)
    return entry.id === SubChannel.mythicPlus
      ? this.store.getChatChannelMythicPlusDataByElements(lines, this.filters.wanted)
      : lines
  }

  private get entries(): readonly Entry[] {
    return [...openChannels(), ...this.store.conversations]
  }

  private drawChannels(): void {
    this.view.m_item_channels.m_list_channel.fill(this.entries, (row, entry) => this.drawEntry(row, entry))
  }

  /** Conversations stand below the channels, and often out of sight: the red point leads to the first that is unread. */
  private turnToUnread(): void {
    // Searches the same joined list that fills the drawer, so the index found is also the row to
    // scroll to.
    const unread = this.entries.findIndex(entry => 'partner' in entry && entry.noReadNum)
    if (unread >= 0) this.view.m_item_channels.m_list_channel.scrollToView(unread)
  }

  private drawEntry(row: UI_ItemChatChannel, entry: Entry): void {
    const talk = 'partner' in entry ? entry : undefined
    row.c_state.pageIf('private', talk)
    row.c_choose.pageIf('chosen', entry === this.selected)
    row.c_unread.pageIf('unread', talk?.noReadNum)
    row.c_apprentice.page = VoApprenticePageControl.getInstance().relationTo(talk?.partner.roleID)
    row.m_click.setClick(row, () => {
      // Choosing the current entry again would throw the reader back to the newest line, so it
      // only shuts the drawer.
      if (entry !== this.selected) this.select(entry)
      this.slide(false)
    })
    if ('partner' in entry) {
      showHead(row.m_item_head, entry.partner)
      row.m_txt_name.text = entry.partner.nickName
      // Capped for the room it has: 120 unread lines show as 99.
      row.m_txt_unread.text = Math.min(entry.noReadNum, 99)
      decideOnce(row.m_btn_delete, row, () => {
        // Closing the selected conversation brings up another channel, whose lines must start from
        // their end. It has to be asked before the closing, as afterwards this entry is no longer
        // the selected one.
        if (entry === this.selected) this.lines.begin()
        this.store.closeConversation(entry)
      })
    } else {
      row.m_loader_icon.url = entry.iconUrl
      row.m_txt_name.text = word(entry.desc)
    }
  }

  private selectFirst(): void {
    const { store } = this
    const { partnerID, childChannel } = this.first
    const channels = openChannels()
    // A named partner is the only conversation considered; if it isn't listed, the choice falls to
    // the channels and not to some other unread talk. Without a partner, an unread conversation
    // goes before the channel asked for.
    const wanted = partnerID
      ? store.conversationWith(partnerID)
      : store.conversations.find(talk => talk.noReadNum)
    this.select(wanted ?? channels.find(({ id }) => id === childChannel) ?? channels[0])
  }

  /** A conversation that is closed leaves the first channel selected. */
  private select(entry: Entry): void {
    this.childChannel = 'partner' in entry ? SubChannel.all : entry.id
    this.store.choose('partner' in entry ? entry : undefined)
    this.input.showEmotes(false)
    this.lines.begin()
  }

  private slide(open: boolean): void {
    const { c_channels, t_move_player_right, t_move_player_light } = this.view
    // A tap during the movement is dropped, so the two transitions never run against each other.
    if (t_move_player_right.playing || t_move_player_light.playing) return
    this.input.showEmotes(false)
    // Open in both directions: a drawer that slides out must stay visible until its transition
    // ends, and only the callback then shuts it.
    c_channels.page = 'open'
    this.drawChannels()
    if (open) {
      this.turnToUnread()
      t_move_player_right.play()
    } else t_move_player_light.play(() => c_channels.pageIf('open', false))
  }

  /**
   * An arrow function, because it is handed to the input as a bare callback and still needs this
   * panel. The receiver is read at the moment of sending, so the line goes to the conversation
   * chosen then, or else to the world channel. The live mark is 1 only for public lines during a
   * live stream.
   */
  private readonly say = (chatType: number, text: string, param: number): boolean => {
    const receiver = this.store.m_saveChoosePrivateObj?.partner.roleID
    const isLive = Number(!receiver && LiveControl.getInstance().getIsLiveing())
    const channel = receiver ? Channel.private : Channel.world
    return this.store.requestChat(channel, chatType, text, param, undefined, receiver, isLive)
  }
}

function titleOf({ partner }: VOChatPrivateChatSimData): string {
  // Names are escaped so that signs of markup in them are shown as written. A partner without a
  // guild gives an empty string, which picks the shorter title.
  const [name, guild] = [partner.nickName, partner.sociatyName ?? ''].map(text => escapeMarkup(text))
  return guild ? word('chat_private_obj_ubb', name, guild) : word('chat_private_obj_1', name)
}
