import { showRedPoint } from '@/common/scene/showRedPoint'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { PageGlobals } from '@/globals/PageGlobals'
import { UI_ViewActivityMatchGuess } from '@/guicode/viewuicode/activity_match_guess'
import { EventType } from '@/modules/activitys/EventType'
import { goodsOf } from '@/modules/activitys/goods'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGoods } from '@/modules/activitys/kit/goodsShelf'
import { showPurse } from '@/modules/activitys/kit/showCost'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { liftChat } from '@/modules/chat/liftChat'
import { hint } from '@/modules/hint/hint'
import type { VoActivityExchange } from '@/modules/mall/vo/VoActivityExchange'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { settingText } from '@/modules/utils/setting'
import { DAY_SECONDS } from '@/utils/localDay'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { MatchGuessControl } from './MatchGuessControl'
import { MatchGuessMeControl } from './MatchGuessMeControl'
import { groupName, stageName } from './positions'
import { contenders, results, showLines } from './resultList'
import { showTime } from './StagePage'
import { guessScenes } from './scenes'
import { medals, tickets } from './vos/guessItems'
import { VoActivityMatchGuessControl } from './vos/VoActivityMatchGuessControl'
import type { VoMatchGuessData } from './vos/VoMatchGuessData'
import { GroupStage } from './vos/VoMatchGuessGroupData'

type Page = 'main' | 'guess' | 'me' | 'shop'

/** How the knockout stands; its buttons lead to the pairs, the own stakes and the shop. */
export class MatchGuessMainControl extends EventPage<UI_ViewActivityMatchGuess> {
  static readonly getInstance = single(
    () => new MatchGuessMainControl(UI_ViewActivityMatchGuess, guessScenes.main),
  )

  private readonly store = VoActivityMatchGuessControl.getInstance()
  declare private tabs: Tabs<Page>
  declare private pages: Partial<Record<Page, MatchGuessControl | MatchGuessMeControl>>
  /** The stage that the pages show. */
  private stage = 0
  /** The one that ran when they last turned to it. */
  private present = 0

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    const stage = () => this.stage
    this.pages = {
      guess: new MatchGuessControl(view.m_panel_match_guess, stage),
      me: new MatchGuessMeControl(view.m_panel_my, stage),
    }
    this.tabs = new Tabs<Page>(
      this,
      {
        main: { title: 'guess_tab_main' },
        guess: {
          title: 'guess_tab_guess',
          part: this.pages.guess,
          redPoint: () => store.everyDayRedPoint,
          opened: () => this.turnToNow(),
        },
        me: {
          title: 'guess_tab_me',
          part: this.pages.me,
          prizes: () => store.duePrizes,
          opened: () => this.turnToWinnings(),
        },
        shop: { title: 'guess_tab_shop', wanted: () => this.goods.length },
      },
      { list: view.m_group_tab, fillsWidth: true, pages: view.c_page },
    )
    for (const button of [view.m_btn_stake, view.m_btn_check, view.m_panel_my.m_btn_go])
      button.onClick(this, () => this.tabs.open('guess'))
    view.m_btn_me.onClick(this, () => this.tabs.open('me'))
    view.m_btn_shop.onClick(this, () => this.tabs.open('shop'))
    for (const button of [view.m_btn_stake, view.m_btn_check])
      this.redPoint(button, () => store.everyDayRedPoint)
    this.redPoint(view.m_btn_me, () => store.duePrizes.length)
  }

  override updateOnShow(): void {
    const background = settingText('match_guessing_main_page_background')
    if (background && PageGlobals.getIsReleaseMode())
      this.view.m_loader_back.url = `${background}?${ServerTimeControl.getInstance().serverUtcTime}`
    this.turnToNow()
    this.hear(this.store, 'GUESS_CHANGE', this.followStage)
    this.tabs.open('main')
  }

  override updateOnHide(): void {
    liftChat(this, false)
  }

  protected override draw(): void {
    const { view, goods } = this
    const { m_beginTime, m_lastTime, endTime } = this.activity
    const { serverdata: data } = this.store
    const page = this.tabs.current
    const days = m_lastTime > DAY_SECONDS ? [m_beginTime, endTime - 1] : [m_beginTime]
    view.m_txt_date.text = days.map(TimeUtils.getUTCDateText).join(' - ')
    view.m_btn_shop.visible = goods.length > 0
    showPurse(view.m_loader_icon, view.m_txt_coin_num, page === 'shop' ? medals() : tickets())
    liftChat(this, page === 'main')
    if (page === 'shop') {
      showGoods(view.m_list_shop, goods)
      standBelow(view.m_host, view.m_list_shop)
    } else if (data && page === 'main') this.drawStanding(data)
    else if (data) this.drawStages(data)
  }

  private get goods(): VoActivityExchange[] {
    const shop = VOActivityControl.getInstance().running(EventType.guessShop)
    return shop ? goodsOf(shop.m_atyID) : []
  }

  private get currentStage(): number {
    return this.store.serverdata?.currentGroup?.row.state ?? 0
  }

  private turnToNow(): void {
    this.stage = this.present = this.currentStage
  }

  /** The next stage begins at midnight, also for who has the page open. */
  private followStage(): void {
    if (this.currentStage !== this.present) this.turnToNow()
  }

  /** Winnings that wait in an earlier stage are shown first. */
  private turnToWinnings(): void {
    const waiting = [...(this.store.serverdata?.m_guessMap.values() ?? [])].find(
      ({ hasWinnings }) => hasWinnings,
    )
    if (waiting) this.stage = waiting.m_tabledata.state
  }

  private drawStanding(data: VoMatchGuessData): void {
    const { view } = this
    const isPlayedOut = this.store.isShowResult || data.hasChampion
    const group = data.currentGroup
    view.m_txt_line.visible = !isPlayedOut
    view.m_btn_stake.visible = group?.stage === GroupStage.guessing
    view.m_btn_check.visible = !view.m_btn_stake.visible
    if (!group) return
    view.m_txt_stage.text = groupName(group)
    showTime(this, view.m_txt_leftTime, group)
    showLines(view.m_list_result, isPlayedOut ? results(data) : contenders(data, group.row.state))
  }

  private drawStages(data: VoMatchGuessData): void {
    const { view } = this
    const stages = [...data.m_stateMap.keys()]
    for (const [at, button] of [view.m_btn_8, view.m_btn_4, view.m_btn_2, view.m_btn_1].entries()) {
      const stage = stages[at]
      const positions = data.groupsOf(stage).flatMap(({ groupVec }) => groupVec)
      const isReached = data.isReached(stage)
      button.visible = at < stages.length
      button.title = stageName(stage)
      button.c_current.page = positions[0]?.m_activity?.m_bBegin ? 'running' : isReached ? 'over' : 'to come'
      button.c_shown.pageIf('yes', stage === this.stage)
      showRedPoint(
        button,
        positions.some(({ hasWinnings }) => hasWinnings),
      )
      button.setClick(this, () => (isReached ? this.showStage(stage) : hint('match_guessing_text_not_begin')))
    }
  }

  private showStage(stage: number): void {
    this.stage = stage
    this.pages[this.tabs.current]?.turnToWinnings()
    this.redraw()
  }
}
