import { clock } from '@/engine/clock'
import { timer } from '@/engine/Timer'
import type { UI_ViewQueQiaoGame } from '@/guicode/viewuicode/activity_qixi_festival'
import { hasFreeGear } from '@/modules/activitys/gears'
import { DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import type { EventPage } from '@/modules/activitys/kit/EventPage'
import { showMilestones } from '@/modules/activitys/kit/milestoneTrack'
import { tellOfWaiting } from '@/modules/activitys/kit/offerMore'
import { waitsInTasks } from '@/modules/activitys/tasks'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { counters, middleOf } from '@/modules/gameItems/flyItem/counters'
import { FlyItemControl } from '@/modules/gameItems/flyItem/FlyItemControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { canPay } from '@/modules/mall/purchases'
import { itemOfDrop } from '@/modules/mall/shelves/wares'
import { PartControl } from '@/modules/panels/PartControl'
import { activity, SendActivity } from '@/modules/protocol/activity'
import { holds } from '@/modules/utils/owned'
import type { Component } from '@/uikit/Component'
import type { UIObject } from '@/uikit/UIObject'
import { ActivityFestivalTask } from '../ActivityQiXiTask/ActivityFestivalTask'
import { Qixi, qixiPart, qixiTaskRedPoint } from '../qixiParts'
import { BridgeScene } from './BridgeScene'
import { QueQiaoGamePreviewControl } from './QueQiaoGamePreviewControl'
import { VoQueQiaoGameControl } from './VoQueQiaoGameControl'

const SET_UP_GUARD_MS = 350
const WISH_MS = 1000
/** How far flying feathers swing aside, each a little more. */
const SWING = 24

/** The magpie bridge: a feather builds it on, for points, or makes a wish, for a prize. */
export class ActivityQueQiaoGameControl extends PartControl<UI_ViewQueQiaoGame> {
  private readonly store = VoQueQiaoGameControl.getInstance()
  private readonly bridge: BridgeScene
  private nextSetUp = 0
  /** Where feathers land, while some set out. */
  private flyTarget: UIObject | undefined

  constructor(
    view: UI_ViewQueQiaoGame,
    private readonly page: EventPage<Component>,
    private readonly openGifts: () => void,
  ) {
    super(view)
    this.bridge = new BridgeScene(view.m_bridge)
  }

  /** The tab is there only while it runs. */
  private get game(): VOActivityInfo {
    return qixiPart('bridge')!
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    counters.push(() => ({ target: this.flyTarget, landed() {} }))
    this.redPoint(view.m_btn_task, qixiTaskRedPoint)
    view.m_btn_setUp.onClick(this, this.setUp)
    view.m_btn_bless.onClick(this, this.bless)
    view.m_btn_award_show.onClick(this, () => QueQiaoGamePreviewControl.getInstance().showScene(this.game))
    view.m_btn_task.onClick(this, this.openTasks)
  }

  override updateOnShow(): void {
    this.hear(this.store, 'POINTS_SCORED', this.setUpPlayFlyAni)
  }

  override updateOnHide(): void {
    this.bridge.rest()
  }

  protected override draw(): void {
    const { view, store } = this
    const { score, prizes } = store
    const { id: activityID } = this.game.m_activityTableData
    const top = prizes.at(-1)?.score
    if (!top) return
    view.m_txt_progress.text = `${Math.min(score, top)}/${top}`
    view.c_btn_type.pageIf('finished', score >= top)
    this.bridge.personMoveAni(score / top)
    showMilestones(view.m_list_award, store.milestones, need => {
      const prizeID = prizes.find(row => row.score === need)?.prizeID
      SendActivity.__cs__p_acticity_festival_receivepointsreward({ activityID, prizeID })
    })
  }

  private openTasks(): void {
    const tasks = qixiPart('tasks')
    if (tasks) ActivityFestivalTask.getInstance().showScene(tasks)
  }

  /** Whoever has none is led to those that wait among the tasks, or among the gifts. */
  private leadToFeathers([feather]: readonly Drop[]): boolean {
    const inTasks = waitsInTasks(qixiPart('tasks')?.m_atyID ?? 0, feather.dropID)
    if (holds(feather) || !(inTasks || hasFreeGear(Qixi.gifts))) return false
    tellOfWaiting(feather)
    if (inTasks) this.openTasks()
    else this.openGifts()
    return true
  }

  private setUp(): void {
    const { id: activityID, excLuckDrawNeed: cost } = this.game.m_activityTableData
    if (clock.now() < this.nextSetUp || this.leadToFeathers(cost) || !canPay(cost)) return
    this.nextSetUp = clock.now() + SET_UP_GUARD_MS
    SendActivity.__cs__p_acticity_festival_increasepoints({ activityID })
  }

  private setUpPlayFlyAni(multiple: number): void {
    const { m_bridge: scene, m_btn_setUp: from } = this.view
    for (const figure of [scene.m_loader_person_left, scene.m_loader_person_right])
      this.fly(from, figure, multiple)
    this.bridge.playMultipleSpine(multiple)
  }

  private bless(): void {
    // The button has just moved to where the finger was building.
    if (this.bridge.isMeeting) return
    const { id: activityID, excLuckDrawNeed: cost } = this.game.m_activityTableData
    if (this.leadToFeathers(cost)) return
    DrawCourse.getInstance().start(this.page, {
      message: activity.Acticity_Festival_DrawPrize,
      request: { activityID },
      cost,
      play: (_, done) => {
        this.fly(this.view.m_btn_bless, this.view.m_bridge.m_moon, 1)
        timer.once(WISH_MS, this, done)
      },
      stop: () => timer.clearAll(this),
    })
  }

  private fly(from: UIObject, to: UIObject, count: number): void {
    const feather = this.store.cost && itemOfDrop(this.store.cost)
    if (!feather) return
    this.flyTarget = to
    for (let at = 0; at < count; at++)
      FlyItemControl.getInstance().addFlyItem(middleOf(from), feather, (at - count / 2) * SWING)
    this.flyTarget = undefined
  }
}
