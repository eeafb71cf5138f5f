/*
 * Shows the live TV panel and its tabs. The tabs are built once from the table rows that aren't
 * hidden, while the store answers, tab by tab, whether one is wanted and has news. Drawing goes by
 * the current tab: it picks one of four pages, then fills the list or gift card that belongs to
 * it. The club tab is left to its own control, and packs and task lists are filled by the
 * functions in pages.ts.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ViewLiveTvActivity } from '@/guicode/viewuicode/game_live_tv'
import { EventType } from '@/modules/activitys/EventType'
import { eventNews, markSeen } from '@/modules/activitys/events'
import { showPurse } from '@/modules/activitys/kit/showCost'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { taskOf } from '@/modules/channel_extras/channelState'
import { hint } from '@/modules/hint/hint'
import { LiveControl } from '@/modules/live/LiveControl'
import { liveHost } from '@/modules/live/liveHost'
import { LiveTasks } from '@/modules/live/liveTasks'
import { mallScenes } from '@/modules/mall/scenes'
import { showDrops } from '@/modules/panels/drops'
import { standBelow } from '@/modules/panels/standBelow'
import { type Tab, Tabs } from '@/modules/panels/Tabs'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { all } from '@/modules/utils/shapes'
import { LiveTvActivityTableData } from '@/staticdata/events'
import { SortFunCollection } from '@/utils/SortFunCollection'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { isFirstDay } from './checkLiveMasterID'
import { LiveTvClubControl } from './club/LiveTvClubControl'
import { limitedPacks, shopPacks, showLiveTasks, showPacks } from './pages'
import { liveTvScenes } from './scenes'
import { type LiveTvTab, TypeLiveTvTab } from './TypeLiveTvTab'
import { VoLiveTvActivityControl } from './VoLiveTvActivityControl'

/**
 * Tabs that show a whole list of tasks. The two gift tabs are left out on purpose of draw: they
 * have a single task each, and an entry here would send them to the tasks page.
 */
const TASKS: Partial<Record<LiveTvTab, number>> = {
  Exchange_Coin: LiveTasks.normal,
  Higher_Task: LiveTasks.higher,
  Task_Chain: LiveTasks.continuous,
}

/** Tasks for streamers, what their coins buy, gifts for whoever came by a stream, and the club. */
export class LiveTvActivityMainControl extends PanelControl<UI_ViewLiveTvActivity> {
  static readonly getInstance = single(
    () => new LiveTvActivityMainControl(UI_ViewLiveTvActivity, liveTvScenes.main),
  )

  private readonly store = VoLiveTvActivityControl.getInstance()
  declare private tabs: Tabs<LiveTvTab>
  /**
   * The tab of the previous draw, by which draw notices that the limited sale ended while it was
   * on screen.
   */
  private shownTab: LiveTvTab | undefined

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    const club = new LiveTvClubControl(view.m_view_club)
    const rows = all(LiveTvActivityTableData).filter(({ hide }) => !hide)
    // The table knows a tab by number and the code by key, so the ID is looked up backwards: 3
    // becomes Limit_Activity. A row that isn't hidden needs its ID in TypeLiveTvTab, or its key is
    // undefined.
    const tabs = rows.sort(SortFunCollection.sortLiveTabs).map(({ id, name }): [LiveTvTab, Tab] => {
      const tab = (Object.keys(TypeLiveTvTab) as LiveTvTab[]).find(key => TypeLiveTvTab[key] === id)!
      return [
        tab,
        {
          title: name as WordKey,
          part: tab === 'Club' ? club : undefined,
          wanted: () => store.hasTab(tab),
          redPoint: () => store.hasNewsOn(tab),
        },
      ]
    })
    this.tabs = new Tabs(this, Object.fromEntries(tabs) as Record<LiveTvTab, Tab>, { list: view.m_list_tab })
    view.m_btn_help.onClick(this, () =>
      AlertControl.getInstance().alertOnlyText(word('live_tv_help_info'), AlertButtons.confirm),
    )
    view.m_btn_display.onClick(this, () => liveHost.startGameLive())
    // The gift is read at the tap, so it is that of the tab open then. Any state but finished, or
    // no task at all, gives the hint instead of a request.
    view.m_btn_receive.onClick(this, () => {
      const { gift } = this
      if (gift?.state === TaskState.finished) ServiceTask.getInstance().requestC_Role_TakeTask(gift.id)
      else hint('live_tv_text10')
    })
  }

  override updateOnShow(): void {
    this.watch(eventNews, 'EVENT_NEWS')
    this.watch(LiveControl.getInstance(), 'LIVE_CHANGE')
  }

  protected override draw(): void {
    const { view, gift } = this
    const tab = this.tabs.current
    const tasks = TASKS[tab]
    // Its goods can't be had any more.
    if (this.shownTab === 'Limit_Activity' && !this.store.activityInfo)
      SceneControl.getInstance().popSceneByID(mallScenes.buy.id)
    // Has to follow the check above, which still needs the tab of the previous draw.
    this.shownTab = tab
    const shop = shopPacks()
    // The purse shows the coin that the first shop pack costs, whichever tab is open.
    showPurse(view.m_loader_coin, view.m_txt_coin, shop[0]?.cost)
    view.m_btn_display.visible = !LiveControl.getInstance().getIsLiveing()
    // Task tabs go first, then a tab whose gift task exists. Shop and Limit_Activity share the
    // packs page.
    view.c_page.page = tasks ? 'tasks' : gift ? 'gift' : tab === 'Club' ? 'club' : 'packs'
    // This also clears the text left by another tab, so it must come before drawLimited, which
    // writes the sale's period into the same field.
    view.m_txt_time.text =
      tab === 'Higher_Task' && !this.store.checkFinishAllNormalTask() ? word('live_tv_higher_locked') : ''
    if (tasks) showLiveTasks(view.m_list_task, tasks)
    else if (tab === 'Shop') showPacks(view.m_list_gear, shop)
    else if (tab === 'Limit_Activity') this.drawLimited()
    else if (gift) this.drawGift(gift, tab === 'Come_Back')
    standBelow(view.m_host, tasks ? view.m_list_task : gift ? view.m_card_gift : view.m_list_gear)
  }

  /**
   * Undefined on other tabs and when the task is missing; draw takes that as the sign that there
   * is no gift page.
   */
  private get gift(): VOTask | undefined {
    const tab = this.tabs.current
    return tab === 'New_Player'
      ? taskOf(LiveTasks.newPlayer)
      : tab === 'Come_Back'
        ? taskOf(LiveTasks.comeBack)
        : undefined
  }

  /**
   * Relies on a running activity, which hasTab demands for this tab. Drawing the tab is what marks
   * the event as seen.
   */
  private drawLimited(): void {
    const { m_beginTime, endTime } = this.store.activityInfo!
    markSeen(EventType.liveTV)
    this.view.m_txt_time.text = word(
      'common_activity_time',
      ...[m_beginTime, endTime].map(TimeUtils.formaterYYDDHHMM),
    )
    showPacks(this.view.m_list_gear, limitedPacks())
  }

  private drawGift({ tableData, state }: VOTask, isBack: boolean): void {
    const { view } = this
    view.m_txt_info1.text = word(isBack ? 'live_tv_text8' : 'live_tv_welcome')
    // Until it can be had, the second line says what for.
    const later = isFirstDay() ? 'live_tv_comeback_goal' : 'live_tv_gift_goal'
    // While the task is open, a returning player reads live_tv_comeback_goal on the first day and
    // live_tv_gift_goal later; a newcomer reads live_tv_newcomer_goal on either.
    const goal = isBack ? later : 'live_tv_newcomer_goal'
    view.m_txt_info2.text = word(state === TaskState.open ? goal : 'live_tv_text9')
    view.m_btn_receive.grayed = state === TaskState.open
    showDrops(view.m_list_prize, tableData.prizeID)
  }
}
