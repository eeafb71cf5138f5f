import { Point } from '@/engine/Point'
import { bezierPoints, tweens } from '@/engine/Tweens'
import type { UI_ItemQueQiaoBridge } from '@/guicode/viewuicode/activity_qixi_festival'
import { BoneId } from '@/modules/bone/BoneId'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import type { UIObject } from '@/uikit/UIObject'

const STEPS = 100
const STEP_MS = 15
const LEAST_WALK_MS = 400
/** By multiple. */
const SHOWERS: Readonly<Record<number, number | undefined>> = {
  2: BoneId.bridgeTwice,
  4: BoneId.bridgeFourTimes,
  10: BoneId.bridgeTenTimes,
}

/** The bridge, on which two lovers come closer with every point. */
export class BridgeScene {
  private readonly paths: readonly (readonly [figure: UIObject, points: Point[]])[]
  private standsAt = 0
  private goal: number | undefined

  constructor(private readonly view: UI_ItemQueQiaoBridge) {
    const walk = (figure: UIObject, bend: UIObject, end: UIObject) =>
      [figure, bezierPoints(new Point(figure.x, figure.y), bend, end, STEPS + 1)] as const
    this.paths = [
      walk(view.m_loader_person_left, view.m_container_left, view.m_container_end_left),
      walk(view.m_loader_person_right, view.m_container_right, view.m_container_end_right),
    ]
  }

  get step(): number {
    return this.standsAt
  }

  set step(step: number) {
    this.standsAt = step
    for (const [figure, points] of this.paths)
      figure.setXY(points[Math.round(step)].x, points[Math.round(step)].y)
  }

  /** They walk the last steps, or are just in each other's arms. */
  get isMeeting(): boolean {
    return this.goal === STEPS && (this.standsAt < STEPS || this.view.t_perfect_ani.playing)
  }

  /** `share` of their way, 0 to 1. At the first call they stand there, later they walk. */
  personMoveAni(share: number): void {
    const goal = STEPS * Math.min(1, share)
    if (goal === this.goal) return
    const walks = this.goal !== undefined
    const arrive = (): void => {
      this.step = goal
      this.view.c_meeting.pageIf('together', goal === STEPS)
      if (walks && goal === STEPS) this.view.t_perfect_ani.play()
    }
    this.goal = goal
    tweens.clearAll(this)
    if (!walks) arrive()
    else
      tweens.to(this, { step: goal }, Math.max(LEAST_WALK_MS, (goal - this.step) * STEP_MS), 'linear', arrive)
  }

  playMultipleSpine(multiple: number): void {
    const { view } = this
    const shower = SHOWERS[multiple]
    if (!shower) return
    view.m_txt_multiple.text = `x${multiple}`
    view.t_multiple.play()
    this.bone.recover()
    this.bone.update(shower, true, () => this.bone.recover())
  }

  rest(): void {
    tweens.clearAll(this)
    this.bone.recover()
    this.goal = undefined
  }

  private get bone(): ItemBoneBase {
    return this.view.m_item_multiple as ItemBoneBase
  }
}
