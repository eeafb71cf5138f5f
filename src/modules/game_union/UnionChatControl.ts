/*
 * Runs the chat part of the guild page: the messages, the mythic-plus filters, the input and the
 * menu that calls guild mates to a battle. Messages and membership come from VOUnionControl, and
 * each draw derives the layout and the shown lines from them. The two menu entries check whether
 * their mode is open and then pass it to host, which replaces any earlier room through MateCall.
 */
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import type { UI_ViewUnionChatMain } from '@/guicode/viewuicode/game_union'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { FightType } from '@/modules/battle/base/fightTypes'
import { ChatInput } from '@/modules/chat/panel_chat/ChatInput'
import { ChatLines } from '@/modules/chat/panel_chat/ChatLines'
import { MythicFilters } from '@/modules/chat/panel_chat/MythicFilters'
import { VOChatControl } from '@/modules/chat/vos/VOChatControl'
import type { VOChatItem } from '@/modules/chat/vos/VOChatItem'
import { VOMythicPlusControl } from '@/modules/game_mythic_plus/vos/VOMythicPlusControl'
import { today } from '@/modules/gameMatch/cooperation/coopDay'
import { cooperateWarned } from '@/modules/gameMatch/cooperation/mayCooperate'
import { forOneReward } from '@/modules/gameMatch/panel_room/invitations'
import { hasBattleFor, roomHooks } from '@/modules/gameMatch/panel_room/roomHooks'
import { hint } from '@/modules/hint/hint'
import { PartControl } from '@/modules/panels/PartControl'
import { Enum_ACTIVITY_TYPE } from '@/modules/protocol/data/enum/activity'
import { setting } from '@/modules/utils/setting'
import { guildSpeaker, SEND_CD } from './guildSpeaker'
import { MateCall } from './MateCall'
import { VOUnionControl } from './vo/VOUnionControl'

const GAP = 8

/** The first tab: the guild's chat, and a room in which the player waits for a guild mate as long as it is in view. */
export class UnionChatControl extends PartControl<UI_ViewUnionChatMain> {
  private readonly store = VOUnionControl.getInstance()
  private readonly lines = new ChatLines(this.view.m_item_chat)
  private readonly filters = new MythicFilters(this.view.m_mythic_fight, () => this.redraw())
  /**
   * The callback reads the filters only when it is called. The fields above are built first, from
   * the view that the base class has set.
   */
  private readonly input = new ChatInput(
    this,
    this.view.m_group_send,
    guildSpeaker(this, () => this.filters.clear()),
  )
  /**
   * The waiting time is read from the settings once, when this part is built. Without clockWord
   * the clock shows bare seconds, and without showsTeam the room is posted without its team.
   */
  private readonly call = this.addInner(
    new MateCall(this, {
      cd: 'CD_UNION_SHARE_ROOM_FIGHT_CHAT',
      seconds: setting('union_fight_room_wait_time'),
      clock: this.view.m_txt_time,
      farewell: 'union_call_over',
    }),
  )

  override initOnceWhenOnShow(): void {
    const { view } = this
    // The page is read at the tap, so the same button opens the menu and shuts it.
    view.m_btn_model.onClick(this, () => this.showModes(view.c_model.page === 'shut'))
    view.m_btn_cooperation.onClick(this, this.hostCooperation)
    view.m_btn_advance.onClick(this, this.hostEvent)
    // The call is passed as the listener so that giveUp runs on it and not on this control.
    view.m_btn_waiting.onClick(this.call, this.call.giveUp)
    view.m_group_send.on('mousedown', this, () => view.c_model.pageIf('open', false))
    // What was begun for one guild isn't offered to the next.
    this.store.on('UNION_LOST', this, () => {
      view.m_group_send.m_text_input.text = ''
    })
  }

  override updateOnShow(): void {
    this.watch(VOChatControl.getInstance(), 'CHAT_CHANGE')
    this.showModes(false)
    // What mates have said since must not stay hidden.
    this.filters.clear()
    this.lines.begin()
  }

  override updateOnHide(): void {
    // What came in while the chat was in view counts as read once it is left.
    this.store.markChatRead()
  }

  protected override draw(): void {
    const { view } = this
    view.m_group_send.visible = view.m_btn_model.visible = !PageGlobals.isShieldShareAndChat()
    view.c_mythic.pageIf(
      'filters',
      VOMythicPlusControl.getInstance().checkCanEnter() && this.mythicRooms.length > 0,
    )
    view.c_room.pageIf('waiting', this.call.isWaiting)
    view.m_txt_online.text = word('union_online_player', this.store.unionMainPlayerOnline)
    // This reads the pages of c_room and c_mythic, so it must follow both pageIf calls. The same
    // goes for shownLines, which reads c_mythic.
    this.placeLines()
    this.lines.show(this.shownLines)
    this.input.draw(SEND_CD)
  }

  /** They begin below the filters or the waiting room, which would hide the oldest ones. */
  private placeLines(): void {
    const { c_room, c_mythic, m_item_chat: lines, m_mythic_fight, m_card_waiting } = this.view
    // The waiting room wins when both pages are set. With a bar 60 high the list begins at 68,
    // without one at 0.
    const bar = c_room.page === 'waiting' ? m_card_waiting : c_mythic.page === 'filters' && m_mythic_fight
    const top = bar ? bar.height + GAP : 0
    if (lines.y === top) return
    // The lower edge stays where it is: a list at 0 with a height of 500 that moves to 68 becomes
    // 432 high. The height goes first, while y still holds the old top.
    lines.height += lines.y - top
    lines.y = top
    // A lower list would lose sight of its end, and take the player for one who reads further up.
    this.lines.begin()
  }

  /** The filters are for these. Without any, they would seem to filter what people say. */
  private get mythicRooms(): VOChatItem[] {
    return this.store.vecUnionChatData.filter(({ fightType }) => fightType === FightType.mythicPlus)
  }

  /** While a filter is set, only the mythic-plus rooms that pass it. */
  private get shownLines(): VOChatItem[] {
    const { wanted } = this.filters
    // Filters that are out of view are ignored even if they are still set.
    if (this.view.c_mythic.page === 'none' || !Object.values(wanted).some(Boolean))
      return this.store.vecUnionChatData
    return VOChatControl.getInstance().getChatChannelMythicPlusDataByElements(this.mythicRooms, wanted)
  }

  /**
   * The buttons turn grey or not when the menu opens or shuts, not at each draw. Things may change
   * in between, so the handlers ask for the reasons again at the tap.
   */
  private showModes(isOpen: boolean): void {
    const { view } = this
    view.c_model.pageIf('open', isOpen)
    view.m_btn_cooperation.grayed = !!this.whyNoCooperation
    view.m_btn_advance.grayed = !!this.whyNoEvent || !hasBattleFor(FightType.cooperationActivity)
    this.input.showEmotes(false)
  }

  private get whyNoCooperation(): WordKey | undefined {
    const { cooperationDayNum, cooperationDayLeftNum } = today()
    // Being alone comes before the daily limits, so a sole member reads that reason even when none
    // are left.
    if (this.store.isAlone) return 'union_alone'
    // Either limit is enough: with a maximum of 3, a cooperationDayNum of 3 refuses, and so does a
    // cooperationDayLeftNum of 0.
    return cooperationDayLeftNum <= 0 || cooperationDayNum >= setting('match_cooperation_day_max_num')
      ? 'union_cooperation_max'
      : undefined
  }

  private get whyNoEvent(): WordKey | undefined {
    if (this.store.isAlone) return 'union_alone'
    const isOn = VOActivityControl.getInstance().isOn(Enum_ACTIVITY_TYPE.ACTIVITY_TYPE_COOPERATION)
    return isOn ? undefined : 'union_model_not_open'
  }

  private hostCooperation(): void {
    if (this.whyNoCooperation) hint(this.whyNoCooperation)
    else cooperateWarned(() => this.host(FightType.cooperation, forOneReward()))
  }

  private hostEvent(): void {
    const mode = roomHooks.modes[FightType.cooperationActivity]
    // A mode that isn't plugged in gives no params and counts as joinable below, as does one
    // without mayJoin. The params that mayJoin tests are the ones that are hosted.
    const params = mode?.createParams?.() ?? []
    if (this.whyNoEvent) hint(this.whyNoEvent)
    else if (mode?.mayJoin?.(params) ?? true) this.host(FightType.cooperationActivity, params)
  }

  private host(fightType: number, params: number[]): void {
    // The earlier room must be left first, since begin overwrites the call's room and the service
    // would never be told to leave it.
    this.call.giveUp()
    this.showModes(false)
    this.call.begin(fightType, params)
  }
}
