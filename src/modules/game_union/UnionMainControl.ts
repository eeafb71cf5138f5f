/*
 * Drives the guild page, which shows either guilds to join or the member's tab bar with the chat.
 * Showing it marks the page as open in UnionTabControl, and events from the stores and the tabs
 * then lead to draw, which picks the side by membership. The chat is a part of this view without a
 * scene of its own, so this class passes showing and closing on to it. Taps on tabs go to
 * UnionTabControl, which decides whether they open.
 */
import { pictureFiles } from '@/common/assets/pictureFiles'
import { PanelControl } from '@/common/scene/PanelControl'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { word } from '@/globals/word'
import { UI_ViewUnionMain } from '@/guicode/viewuicode/game_union'
import { hint } from '@/modules/hint/hint'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { isComing } from '@/modules/panels/replies'
import { sociaty } from '@/modules/protocol/sociaty'
import { all } from '@/modules/utils/shapes'
import { SociatyFlagTableData } from '@/staticdata/guild'
import { single } from '@/utils/single'
import { CreateUnionControl } from './create_union/CreateUnionControl'
import { hasDetailsNews } from './guildChests'
import { guildHooks } from './guildHooks'
import { JoinUnionSuccessfulControl } from './JoinUnionSuccessfulControl'
import { guildScenes } from './scenes'
import { showFlag, showGuildRow } from './showGuild'
import { UnionChatControl } from './UnionChatControl'
import { Purpose, UnionRequestControl } from './UnionRequestControl'
import { GUILD_TABS, UnionTabControl } from './UnionTabControl'
import { UnionDetailedMainControl } from './union_detailed/UnionDetailedMainControl'
import { UnionInviteControl } from './union_invite/UnionInviteControl'
import { VOUnionBoxControl } from './vo/VOUnionBoxControl'
import { EXIT_CD, VOUnionControl } from './vo/VOUnionControl'

/** The sixth tab: guilds to join, or the own one with its tabs. */
export class UnionMainControl extends PanelControl<UI_ViewUnionMain> {
  static readonly getInstance = single(() => new UnionMainControl(UI_ViewUnionMain, guildScenes.main))

  private readonly store = VOUnionControl.getInstance()
  private readonly tabs = UnionTabControl.getInstance()
  /**
   * Set once in initOnceWhenOnShow, and declare emits no field that could reset it. Both draw and
   * updateOnHide use it without a check, so it must be there before they run.
   */
  declare private chat: UnionChatControl

  /** Whoever looks for a guild sees their flags at once. */
  firstFiles(): readonly SubloadItem[] {
    return this.store.isMember ? [] : pictureFiles(all(SociatyFlagTableData).map(({ url }) => url))
  }

  override initOnceWhenOnShow(): void {
    const { view, store, tabs } = this
    const { m_item_join_union: join, m_item_union_tab: bar } = view
    // The text is read at the tap. Purpose.show asks to have the guild shown at once, but
    // takePurpose lowers that to a mere look-up if the wish has ended before the reply.
    const search = () => UnionRequestControl.getInstance().search(join.m_text_input.text, Purpose.show)
    join.m_btn_check.onClick(this, search)
    join.m_btn_refresh.onClick(store, store.refresh)
    join.m_btn_create.onClick(this, this.openFounding)
    join.m_btn_invited.onClick(this, () => UnionInviteControl.getInstance().scene.showScene())
    this.redPoint(join.m_btn_invited, () => store.invitations.length)

    bar.m_click_union_detailed.onClick(this, () => UnionDetailedMainControl.getInstance().scene.showScene())
    this.redPoint(bar.m_click_union_detailed, hasDetailsNews)
    for (const name of GUILD_TABS) {
      // The name goes along as the handler's argument, so one method serves all tabs.
      bar[`m_btn_${name}`].onClick(tabs, tabs.setUnionTabState, [name])
      this.redPoint(bar[`m_btn_${name}`], () => tabs.hasRedPoint(name))
    }
    this.chat = new UnionChatControl(view.m_item_union_chat)
  }

  override updateOnShow(): void {
    const { store, tabs } = this
    HomeControl.getInstance().setHomeBg(1)
    // The setter also puts the choice back to the chat. Until it is set, setUnionTabState neither
    // chooses nor opens a tab.
    tabs.isOpenUnionPanel = true
    this.watch(tabs, 'TAB_CHANGE')
    this.watch(VOUnionBoxControl.getInstance(), 'BOX_CHANGE')
    this.watch(store, 'CHANGE_UNION_DATA', 'CHANGE_UNION_BASICDATA', 'CHANGE_UNION_RECOMMENDEDLIST')
    this.watch(store, 'CHANGE_UNION_INVITE_LIST', 'CHANGE_UNION_APPLY_LIST', 'CHANGE_UNION_CHAT')
    this.hear(store, 'UNION_LOST', () => tabs.setUnionTabState('chat'))
    this.hear(store, 'UNION_JOINED', this.popUpCreateUnionSuccessful)
    store.markChatRead()
    // A war that ends at midnight has prizes.
    this.keepFresh(() => store.refresh())
    // The hooks run last, when the page counts as open and its listeners are in place.
    for (const hook of guildHooks.pageShown) hook()
  }

  override updateOnHide(): void {
    HomeControl.getInstance().setHomeBg()
    // The chat isn't told of the hiding by a scene, so it is closed here.
    this.chat.onClosed()
    this.tabs.isOpenUnionPanel = false
  }

  protected override draw(): void {
    const { view, store, chat } = this
    view.c_state.pageIf('member', store.isMember)
    if (store.isMember) this.drawBar()
    else this.drawJoinPage()
    // A tab with isScreen leaves the choice as it was, so the chat stays visible beneath a screen
    // opened from it.
    chat.view.visible = store.isMember && this.tabs.m_curSelect === 'chat'
    // This runs at each draw, so either call may come again without a change in between.
    if (chat.view.visible) chat.onShown()
    else chat.onClosed()
  }

  /** Nobody fills in a form that would be refused. */
  private openFounding(): void {
    if (!this.store.isWaiting) CreateUnionControl.getInstance().scene.showScene()
    else hint(this.store.wasRemoved ? 'sociaty_active_passive_leave' : 'sociaty_active_leave')
  }

  private drawJoinPage(): void {
    const join = this.view.m_item_join_union
    const { isWaiting, recommended } = this.store
    // A list that is still on its way doesn't count as empty, or the page would say that there are
    // no guilds before the reply is in.
    const isEmpty = !recommended?.length && !isComing(sociaty.Sociaty_RoleGetRecommendSociaty)
    // Waiting outranks the other two pages, whatever the list holds.
    join.c_state.page = isWaiting ? 'waiting' : isEmpty ? 'none' : 'free'
    join.m_btn_create.grayed = isWaiting
    // During the wait the list is emptied even if recommendations are at hand, since none could be
    // joined yet.
    join.m_list_recommended_union.fill((!isWaiting && recommended) || [], showGuildRow)
    this.countdown(join.m_txt_time, isWaiting ? EXIT_CD : undefined, {
      word: 'union_exit_time',
      ended: () => this.store.refresh(),
    })
  }

  private drawBar(): void {
    const { store, tabs } = this
    const bar = this.view.m_item_union_tab
    const head = bar.m_click_union_detailed
    showFlag(head.m_item_loder_union, store.sociatySynData)
    head.m_txt_union_name.text = store.sociatySynData.sociatyName
    // Until the guild's full data are there the text stays blank, so that no wrong number is
    // shown.
    head.m_txt_online.text = store.ServiceVOSociatyData
      ? word('union_online_player', store.unionMainPlayerOnline)
      : ''
    // The three states are independent: a tab that is offered but shut stays visible and grey, and
    // a tap on it tells the reason.
    for (const name of GUILD_TABS) {
      bar[`m_btn_${name}`].visible = tabs.isOffered(name)
      bar[`m_btn_${name}`].selected = name === tabs.m_curSelect
      bar[`m_btn_${name}`].grayed = !!tabs.whyShut(name)
    }
  }

  private popUpCreateUnionSuccessful(): void {
    // Without the guild's data the welcome would have nothing to draw, so it isn't opened.
    if (this.store.voRoleJoinSociaty) JoinUnionSuccessfulControl.getInstance().scene.showScene()
  }
}
