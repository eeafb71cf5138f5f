/*
 * Puts an invitation before the main page and then steps aside. The event list opens this class,
 * and showScene chooses by a flag in the role's state whether to show itself or pass the activity
 * straight on.
 */
import { UI_ViewQQNewYearAlert } from '@/guicode/viewuicode/activity_qq_new_year'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { single } from '@/utils/single'
import { QQNewYearControl } from '../QQNewYearControl'
import { newYearScenes } from '../scenes'
import { VoQQNewYearControl } from '../VoQQNewYearControl'

/** Large numbers are told in tens of thousands. */
const MYRIAD = 10_000

/** The invitation. It stands before the event's page once after each login. */
export class QQNewYearAlertControl extends EventPage<UI_ViewQQNewYearAlert> {
  static readonly getInstance = single(
    () => new QQNewYearAlertControl(UI_ViewQQNewYearAlert, newYearScenes.invitation),
  )

  private readonly store = VoQQNewYearControl.getInstance()

  override showScene(activity: VOActivityInfo): void {
    if (this.store.role.isShowAlertQQNewYear) super.showScene(activity)
    else QQNewYearControl.getInstance().showScene(activity)
  }

  override initOnceWhenOnShow(): void {
    // This goes to the main page directly, without asking the flag again.
    this.view.m_btn_go_to.onClick(this, () => {
      this.hideScene()
      QQNewYearControl.getInstance().showScene(this.activity)
    })
  }

  /**
   * The flag falls when the invitation is really on show, not when it is asked for.
   */
  override updateOnShow(): void {
    this.store.role.isShowAlertQQNewYear = false
  }

  protected override draw(): void {
    const { view } = this
    const players = this.store.role.newYearCashInfo?.participantsNum ?? 0
    // Hundredths become tens of thousands, rounded up: 150,000,000 gives 150.
    view.m_txt_money_num.text = Math.ceil(this.activity.m_activityTableData.param1 / 100 / MYRIAD)
    view.c_is_max.pageIf('tens of thousands', players >= MYRIAD)
    // 9,999 players are told as they are, while 10,001 round up to 2 on the page for tens of
    // thousands.
    view.m_txt_pople_num.text = players >= MYRIAD ? Math.ceil(players / MYRIAD) : players
  }
}
