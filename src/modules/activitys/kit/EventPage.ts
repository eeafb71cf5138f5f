import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { SceneLayer } from '@/common/scene/sceneKinds'
import { Dispatcher } from '@/engine/Dispatcher'
import { openRules } from '@/modules/activity_common_info/openInfo'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { hint } from '@/modules/hint/hint'
import type { Component } from '@/uikit/Component'
import type { TextField } from '@/uikit/TextField'
import { DAY_SECONDS } from '@/utils/localDay'
import { eventNews, markSeen, shownEvent } from '../events'
import { ActivityHubPanel } from '../panel_activitys/ActivityHubPanel'
import type { VOActivityInfo } from '../vos/VOActivityInfo'

/** An event that lasts longer shows no countdown. */
const ENDLESS_SECONDS = 365 * DAY_SECONDS

/**
 * The page of an event, in the hub or by itself. Mostly it only has `draw`: it is drawn again after all that its event
 * has declared, the bag and the day. It counts down "txt_time", explains itself at "btn_help", and closes with its event.
 */
export abstract class EventPage<View extends Component> extends PanelControl<View> {
  declare activity: VOActivityInfo

  /** The begin of the round that the page shows. */
  private round = 0

  /** The text that counts down to the event's end. */
  protected readonly timeText: string = 'txt_time'
  /** Tells a draw under way that nobody watches any more. */
  readonly closing = new Dispatcher<'CLOSED'>()

  showScene(activity: VOActivityInfo): void {
    // A question may still stand there when its event is over, and be answered then.
    if (!this.isInHub && !activity.m_bBegin) return void hint('refusal_closed')
    this.activity = activity
    this.scene.showScene()
  }

  get activityID(): number {
    return this.activity.m_atyID
  }

  private get isInHub(): boolean {
    return this.scene.row.layer === SceneLayer.activity
  }

  /** While on, the page stays as it is and takes no taps; nor does the hub around it. */
  hold(on: boolean): void {
    // The newest may still wait for the frame's end, such as a wish that was chosen just now.
    if (on) this.drawAll()
    this.isHeld = on
    this.scene.layerMask = on
    if (this.isInHub) ActivityHubPanel.getInstance().activityTouch(on)
    if (!on) this.redraw()
  }

  override onMade(): void {
    super.onMade()
    const help = this.view.getChild('btn_help')
    if (help && !help.displayObject.hearers('click')?.length)
      help.onClick(this, () => openRules(this.activityID))
  }

  override onShown(): void {
    const hub = ActivityHubPanel.getInstance()
    if (this.isInHub && !hub.isOpenOn(this.activity.clientType)) {
      this.hideScene()
      hub.showChosenAgain()
      return
    }
    this.round = this.activity.m_beginTime
    this.hear(eventNews, 'EVENT_NEWS', this.follow)
    this.follow()
    super.onShown()
  }

  override onClosed(): void {
    super.onClosed()
    this.closing.event('CLOSED')
  }

  private follow(): void {
    const { activity } = this
    const isShown = this.isInHub ? shownEvent(activity.clientType) : activity.m_bBegin
    // Many events begin anew in the moment of their end. What was chosen or asked here was for the round before.
    const isOtherRound = activity.m_beginTime !== this.round
    // Our own midnight may come a little later.
    if (isOtherRound) AlertControl.getInstance().beginDay()
    if (!isShown || isOtherRound) {
      SceneControl.getInstance().popBoxesOn(this.scene)
      this.hideScene()
      if (this.isInHub && isShown) ActivityHubPanel.getInstance().showChosenAgain()
      return
    }
    markSeen(activity.clientType)
    this.showTime()
    this.redraw()
  }

  private showTime(): void {
    const text = this.view.getChild<TextField>(this.timeText)
    const hasEnd = this.activity.leftSeconds < ENDLESS_SECONDS
    const holder = this.view.getChild('time_left')
    if (holder) holder.visible = hasEnd
    if (text) this.countdown(text, hasEnd ? this.activity.endTime : undefined)
  }
}
