import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewSelectMatchNew } from '@/guicode/viewuicode/game_match'
import { single } from '@/utils/single'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { matchScenes } from '../scenes'
import { showTeam, type Team } from './matchParts'

/** A last look at the team before a match. What follows is the business of whoever opened it. */
export class SelectMatchNewControl extends PanelControl<UI_ViewSelectMatchNew> {
  static readonly getInstance = single(
    () => new SelectMatchNewControl(UI_ViewSelectMatchNew, matchScenes.confirm),
  )

  private m_mode = 0
  private m_type = 0
  private m_okCallback: (() => void) | undefined
  private m_cancalCallback: (() => void) | undefined
  private m_times = 0
  private m_totalTimes = 0
  private m_tip = ''
  private m_activityID = 0
  private team: Team | undefined

  /** The day's matches are shown only where some are allowed. `team` is for a mode that doesn't take the chosen line-up. */
  showPopView(
    mode: number,
    type = 0,
    onMatch?: () => void,
    onClose?: () => void,
    times = 0,
    totalTimes = 0,
    tip = '',
    activityID = 0,
    team?: Team,
  ): void {
    this.m_mode = mode
    this.m_type = type
    this.m_okCallback = onMatch
    this.m_cancalCallback = onClose
    this.m_times = times
    this.m_totalTimes = totalTimes
    this.m_tip = tip
    this.m_activityID = activityID
    this.team = team
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_close.onClick(this, this.__on_btn_close_clickHandler)
    view.m_btn_match.onClick(this, this.__on_btn_match_clickHandler)
    view.m_btn_share_live.onClick(this, this.__on_btn_match_clickHandler)
  }

  override updateOnShow(): void {
    const midnight = ZeroTimeRefreshControl.getInstance()
    this.hear(midnight, 'ZERO_TIME_REFRESH', () => {
      this.m_times = 0
      this.redraw()
    })
  }

  protected override draw(): void {
    const { view } = this
    view.c_mode.selectedIndex = this.m_mode
    view.c_type.selectedIndex = this.m_type
    const activity = String(this.m_activityID)
    view.c_activity_id.selectedPage = view.c_activity_id.hasPage(activity) ? activity : 'every other activity'
    showTeam(view.m_item_hero_list, this.team)
    view.c_show_times.pageIf('shown', this.m_totalTimes > 0)
    view.m_txt_times.text = `(${this.m_times}/${this.m_totalTimes})`
    view.c_tips.pageIf('shown', this.m_tip)
    view.m_txt_tip.text = this.m_tip
  }

  __on_btn_close_clickHandler(): void {
    this.leaveBy(this.m_cancalCallback)
  }

  __on_btn_match_clickHandler(): void {
    this.leaveBy(this.m_okCallback)
  }

  private leaveBy(callback: (() => void) | undefined): void {
    this.m_okCallback = this.m_cancalCallback = undefined
    callback?.()
    this.hideScene()
  }
}
