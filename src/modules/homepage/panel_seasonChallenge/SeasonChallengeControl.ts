/*
 * Draws the season challenge as five tabs over three lists: one for tasks, one for packs and one
 * for exchange goods. `initOnceWhenOnShow` builds the tabs, `updateOnShow` subscribes to the
 * stores and picks a tab with prizes due, and `draw` fills the one list that belongs to the
 * current tab. The helpers below the class turn store records into rows. The panel closes itself
 * when the season's time runs out or another season begins.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { UI_ItemListConvert } from '@/guicode/viewuicode/activity_common_convert'
import { UI_ViewSeasonChallenge } from '@/guicode/viewuicode/game_season'
import { showGoodCard } from '@/modules/activitys/kit/goodsShelf'
import { type Pack, showPack, stockText } from '@/modules/activitys/kit/packRow'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import { hint } from '@/modules/hint/hint'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { openDiamondTopUp } from '@/modules/mall/mallWays'
import { buyExchange } from '@/modules/mall/purchases'
import { confirmGoods } from '@/modules/mall/shelves/wares'
import type { VOExchange } from '@/modules/mall/vo/VOExchange'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { itemsOf } from '@/modules/panels/drops'
import { inTaskOrder, type ShownTask, showTask } from '@/modules/panels/showTask'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { SendTask } from '@/modules/protocol/task'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { isTooLate, shownTask } from '@/modules/task/shownTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { duePrizesIn, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { game } from '@/modules/utils/game'
import type { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { seasonScenes } from '../season/scenes'
import { Honour, SeasonTask } from '../season/seasonRules'
import { VOSeasonChallengeControl } from '../vos/VOSeasonChallengeControl'
import { VOSeasonControl } from '../vos/VOSeasonControl'

type Tab = 'challenge' | 'feats' | 'gifts' | 'recharge' | 'exchange'

/**
 * Gifts and exchange have no entry, and `draw` tells by this that they show no tasks.
 */
const TASKS_OF: Partial<Record<Tab, number>> = {
  challenge: SeasonTask.challenge,
  feats: SeasonTask.achievement,
  recharge: SeasonTask.recharge,
}
/**
 * Keeps the order of the keys above, so with several tabs due `updateOnShow` prefers challenge to
 * feats, and feats to recharge.
 */
const TABS_OF_TASKS = Object.keys(TASKS_OF) as Tab[]
/**
 * The accessor is kept, not the instance, so the store is first asked for when a method needs it
 * and not while this module loads.
 */
const seasons = VOSeasonControl.getInstance
const till = RechargeControl.getInstance

/** The season challenge: three kinds of tasks, packs, and a shop for its coins. */
export class SeasonChallengeControl extends PanelControl<UI_ViewSeasonChallenge> {
  static readonly getInstance = single(
    () => new SeasonChallengeControl(UI_ViewSeasonChallenge, seasonScenes.challenge),
  )

  private readonly store = VOSeasonChallengeControl.getInstance()
  declare private tabs: Tabs<Tab>

  override initOnceWhenOnShow(): void {
    const { view } = this
    // Both fields are functions, so the tabs get the state of the tasks at the time they ask and
    // not that of the first show.
    const ofTasks = (showType: number) => ({
      redPoint: () => this.store.getTaskDataRedPoint(showType),
      prizes: () => duePrizesIn(this.store.getVoSeasonChallengeTaskData(showType)),
    })
    this.tabs = new Tabs(
      this,
      {
        challenge: { title: 'season_tab_challenge', ...ofTasks(SeasonTask.challenge) },
        feats: { title: 'season_tab_feats', ...ofTasks(SeasonTask.achievement) },
        gifts: {
          title: 'season_tab_gifts',
          wanted: () => game.mayRecharge(),
          redPoint: () => this.store.checkEveryGiftFirstRedPoint(),
          opened: () => this.store.refreshEveryGiftFirstRedPoint(),
        },
        recharge: {
          title: 'season_tab_recharge',
          ...ofTasks(SeasonTask.recharge),
          // What was earned on another device can be taken here.
          wanted: () => game.mayRecharge() || this.store.getTaskDataRedPoint(SeasonTask.recharge),
        },
        exchange: { title: 'season_tab_exchange' },
      },
      { list: view.m_list_tab, pages: view.c_tab, fillsWidth: true },
    )
    view.m_btn_help.onClick(this, () =>
      CommonHelpControl.getInstance().showCommonHelp(this.store.tableData!.info_word),
    )
    view.m_btn_reset.onClick(this, () =>
      SendTask.__cs__p_role_seasonchallengetaskreset({ seasonID: seasons().getCurSeasonID() }),
    )
  }

  override updateOnShow(): void {
    // Remembered for the listener below, which closes the panel only for a different season.
    // Opened in season 4, it stays for a change that still reports 4 and hides for one that
    // reports 5.
    const season = seasons().getCurSeasonID()
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
    this.watch(VOExchangeControl.getInstance(), 'EXCHANGE_UPDATE')
    this.watch(till(), 'EVENT_RECHARGE_CHANGE')
    this.watch(ZeroTimeRefreshControl.getInstance(), 'ZERO_TIME_REFRESH')
    this.hear(seasons(), 'SEASON_CHANGE', () => seasons().getCurSeasonID() !== season && this.hideScene())
    // Not just any tab with a red point: those for new packs can wait.
    const due = TABS_OF_TASKS.find(tab => this.store.getTaskDataRedPoint(TASKS_OF[tab]!))
    // With no task prize due the current tab is left as it is.
    if (due) this.tabs.open(due)
  }

  protected override draw(): void {
    const { view, tabs } = this
    const season = seasons().m_currentSeasonData
    // Without season data nothing is drawn, and what the view showed before stays.
    if (!season) return
    const bag = VOItemControl.getInstance()
    // Seasons count from 1 and controller pages from 0, so season 3 selects page 2.
    view.c_season.selectedIndex = season.seasonID - 1
    view.m_txt_coins.text = bag.getCountByStaticId(Honour.coin)
    view.m_txt_honour.text = bag.getCountByStaticId(Honour.total)
    // With no challenge tasks the maximum becomes 1, which keeps the bar's range above zero: it
    // then stands at 0 of 1.
    view.m_progress_honour.max = this.store.m_chalTaskNum || 1
    view.m_progress_honour.value = this.store.m_chalTaskRewardNum
    // The reset is offered only on the recharge tab, and only once `isAllTaskGet` holds for its
    // tasks. The end of this method reads this visibility again to hide the host.
    view.m_btn_reset.visible = tabs.current === 'recharge' && this.store.isAllTaskGet(SeasonTask.recharge)
    this.countdown(view.m_txt_time, season.seasonEndTime, { ended: () => this.hideScene() })

    // Tested for truth below, so a task kind numbered 0 would be taken for a tab without tasks.
    const showType = TASKS_OF[tabs.current]
    if (showType) {
      const tasks = this.store.getVoSeasonChallengeTaskData(showType)
      view.m_list_task.fill(inTaskOrder(tasks.map(task => this.shown(task))), showTask)
    } else if (tabs.current === 'gifts')
      view.m_list_gift.fill(this.store.getSeasonChallengeGiftData(), (row, gift) =>
        showPack(row, giftOf(gift)),
      )
    else view.m_list_goods.fill(this.store.getSeasonChallengeExchangeData(), showExchange)
    // Must choose by the same tests as the branches above, or the host would be placed by a list
    // that was not filled for this tab.
    const list = showType ? view.m_list_task : tabs.current === 'gifts' ? view.m_list_gift : view.m_list_goods
    standBelow(view.m_host, list)
    // It stands in the same place.
    if (view.m_btn_reset.visible) view.m_host.visible = false
  }

  private shown(task: VOTask): ShownTask {
    const { showType, prizeID } = task.tableData
    // The fields after the spread override what `shownTask` gives. For a challenge `slice(1, 2)`
    // leaves just the second item: [a, b, c] becomes [b], and [a] becomes an empty list. Only
    // recharge tasks get a `go`, and only where recharging is allowed.
    return {
      ...shownTask(task),
      isOver: isTooLate(task, seasons().endOfSeason),
      // The first reward of a challenge is its honour, which the bar stands for.
      rewards: showType === SeasonTask.challenge ? itemsOf(prizeID).slice(1, 2) : prizeID,
      go: showType === SeasonTask.recharge && game.mayRecharge() ? () => this.leadToPurchases() : undefined,
    }
  }

  /** Diamonds count too, and are never sold out. */
  private leadToPurchases(): void {
    // `every` is true for an empty list, so with no packs at all the player is led to the diamonds
    // too.
    const isSoldOut = this.store.getSeasonChallengeGiftData().every(gift => till().isSoldOut(gift))
    if (isSoldOut) openDiamondTopUp()
    else this.tabs.open('gifts')
  }
}

function giftOf(gift: RechargeTableData): Pack {
  // Both counts are taken, as the limit chosen next decides which one applies: a season limit goes
  // with `totalNum`, a daily one with `dayNum`.
  const { dayNum, totalNum } = till().countOf(gift.id)
  // What is limited for the season is judged by that alone.
  const [limit, used] = gift.limitSeasonNum ? [gift.limitSeasonNum, totalNum] : [gift.limitMaxDayNum, dayNum]
  // Never below zero, even if more was bought than the limit allows: limit 3 with 1 used leaves 2,
  // and with 4 used leaves 0.
  const left = Math.max(0, limit - used)
  // A limit of 0 means no limit. `left` is 0 then as well, so `state` asks for a limit first and
  // such a pack stays on sale.
  return {
    id: gift.id,
    title: word(gift.name),
    note: stockText(left, limit),
    state: limit && !left ? 'gone' : 'for money',
    prize: gift.prize,
    product: gift,
    take: () => till().buy(gift.id),
  }
}

function showExchange(row: UI_ItemListConvert, record: VOExchange): void {
  // A record may list several goods and costs, but the row shows and confirms only the first of
  // each.
  const { id, exchangeItem, commonCost } = record.exchangeData
  const [goods] = exchangeItem
  const [price] = commonCost
  const left = record.getTotleLeftExchangeNum()
  showGoodCard(row, {
    key: id,
    goods,
    note: word('new_hero_acitivity_buyCount', left, record.limitInAll),
    price,
    gone: left ? undefined : word('UI_describe_53'),
    // Uses the `left` read when the row was drawn. A sold-out row still answers a tap, with a
    // hint, and a purchase is sent only after the player confirms it.
    tap: () => (left ? confirmGoods(goods, price, () => void buyExchange(id)) : hint('UI_describe_305')),
  })
}
