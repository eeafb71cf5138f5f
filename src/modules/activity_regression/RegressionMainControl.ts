import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { word } from '@/globals/word'
import { UI_ViewRegression } from '@/guicode/viewuicode/game_regression'
import { gearsOf, sellsOn } from '@/modules/activitys/gears'
import { type DayGift, showDayGifts } from '@/modules/activitys/kit/dayGifts'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGears } from '@/modules/activitys/kit/gearShelf'
import { withWay } from '@/modules/activitys/kit/taskList'
import { duePrizes } from '@/modules/activitys/milestones'
import { taskPrizes, tasksOf } from '@/modules/activitys/tasks'
import { mayInvite } from '@/modules/deedfriend/deedFriendWays'
import { MeControl } from '@/modules/me_data/MeControl'
import { inTaskOrder, showTask } from '@/modules/panels/showTask'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { INVITATION, ShareControl } from '@/modules/share/ShareControl'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { ActivityOldRoleBackSharePrizeTableDataUtils } from '@/modules/utils/signIn'
import { single } from '@/utils/single'
import { COMEBACK_TASKS } from './comeback'
import { regressionScenes } from './scenes'
import { VoRegressionControl } from './VoRegressionControl'

/** All that a returning player is offered, on four tabs. */
export class RegressionMainControl extends EventPage<UI_ViewRegression> {
  static readonly getInstance = single(
    () => new RegressionMainControl(UI_ViewRegression, regressionScenes.main),
  )

  private readonly store = VoRegressionControl.getInstance()
  declare private tabs: Tabs<'signIn' | 'vip' | 'gift' | 'task'>

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.tabs = new Tabs(
      this,
      {
        signIn: {
          title: 'comeback_tab_signIn',
          prizes: () => duePrizes(this.store.giftsOf(this.activity)),
        },
        vip: { title: 'comeback_tab_vip', wanted: () => game.mayRecharge() },
        gift: { title: 'comeback_tab_gift', wanted: mayInvite },
        task: {
          title: 'comeback_tab_task',
          prizes: () => taskPrizes(this.activityID),
        },
      },
      { list: view.m_list_tab, fillsWidth: true, pages: view.c_tab },
    )
    view.m_btn_invite.onClick(this, () => ShareControl.getInstance().shareMessageByID(undefined, INVITATION))
  }

  override updateOnShow(): void {
    this.tabs.openLit('signIn')
  }

  override updateOnHide(): void {
    go.nextPopUp()
  }

  protected override draw(): void {
    const { view, activity } = this
    view.m_txt_away.text = this.leftDays > 0 ? word('comeback_away', this.leftDays) : word('comeback_welcome')
    this.countdown(view.m_txt_left, activity.endTime, { word: 'regression_come_back_share_left_time' })
    showDayGifts(view.m_list_day, this.store.giftsOf(activity))
    const offers = gearsOf(activity.clientType)
    view.m_txt_once.visible = sellsOn(offers)
    showGears(view.m_list_gear, offers)
    const { shares } = this
    view.m_txt_invite.visible = view.m_btn_invite.visible = shares.some(({ state }) => state === 'by mail')
    showDayGifts(view.m_list_share, shares)
    const tasks = tasksOf(this.activityID).map(task => {
      const shown = withWay(task)
      const isForGift = task.tableData.clientType === COMEBACK_TASKS
      return isForGift ? { ...shown, go: () => this.tabs.open('signIn') } : shown
    })
    view.m_list_task.fill(inTaskOrder(tasks), showTask)
    standBelow(view.m_host, view.m_list_task)
  }

  /** How long the player was away before the event began. */
  private get leftDays(): number {
    const { logoutTime } = MeControl.getInstance().voRole
    return (
      logoutTime && ServerTimeControl.getInstance().getPassDaysByZero(logoutTime) - (this.activity.day - 1)
    )
  }

  private get shares(): DayGift[] {
    const rows = ActivityOldRoleBackSharePrizeTableDataUtils.getActivityOldRoleBackSharePrizeDataByID(
      this.activityID,
    )
    const mailed = this.store.recordOf(this.activityID)?.friendScores
    return (rows ?? []).map(({ score, showScore, prize }) => ({
      day: 0,
      title: showScore,
      prize,
      state: mailed?.includes(score) ? 'claimed' : 'by mail',
    }))
  }
}
