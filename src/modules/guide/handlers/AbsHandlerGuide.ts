import type { Handler } from '@/engine/Callback'
import type { Point } from '@/engine/Point'
import { Rectangle } from '@/engine/Rectangle'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { timer } from '@/engine/Timer'
import type { CSVGuideTableData } from '@/staticdata/guide'
import type { UIObject } from '@/uikit/UIObject'
import { LogUtils } from '@/utils/LogUtils'
import { GuideControl } from '../GuideControl'
import { GuideTransitionControl } from '../panel_guide/GuideTransitionControl'
import { GuideUIControl } from '../panel_guide/GuideUIControl'
import type { VOGuide } from '../vos/VOGuide'
import type { IHandlerGuide } from './IHandlerGuide'
import { findTarget, isReachable, objectOf, rectOf } from './targets'

const PATIENCE_MS = 8000
/** The finger still lies on a button that has moved or shrunk by less. */
const LEAST_MOVE = 3

/** What all steps can do. Whatever one listens to or waits for ends with it. */
export abstract class AbsHandlerGuide implements IHandlerGuide {
  m_isTouchable = false
  protected readonly overlay = GuideUIControl.getInstance()
  private readonly heard: (readonly [source: Sprite | UIObject, type: string, fn: Handler])[] = []
  private readonly missing = new Set<string>()
  private pointedAt: { readonly target: Sprite; readonly rect: Rectangle } | undefined

  constructor(protected m_voGuide: VOGuide) {}

  get patience(): number {
    return this.row.delayTIme || PATIENCE_MS
  }

  onStart(): void {}

  /** A target that has moved, gone or been covered lets the player go, until it is found again. */
  follow(): void {
    if (!this.pointedAt || stage.pointer.isDown) return
    const { target, rect } = this.pointedAt
    const { x, y, width } = rectOf(target)
    const moved = Math.hypot(x - rect.x, y - rect.y, width - rect.width)
    if (moved < LEAST_MOVE && this.canBeTapped(target)) return
    this.onEnd()
    this.overlay.hideGuide()
    this.m_voGuide.isHasRunned = false
    GuideControl.getInstance().resumeBattle()
    GuideControl.getInstance().start()
  }

  onEnd(): void {
    this.pointedAt = undefined
    timer.clearAll(this)
    for (const [source, type, fn] of this.heard.splice(0)) source.off(type, this, fn)
    GuideTransitionControl.getInstance().removeTransition()
  }

  onComplete(): void {}

  guideNext(): void {
    if (this.isCurrent) GuideControl.getInstance().next()
  }

  playTransition(finished: () => void, end?: Point, start?: Point): void {
    GuideTransitionControl.getInstance().update(this.m_voGuide, finished, end, start)
  }

  getVOGuide(): VOGuide {
    return this.m_voGuide
  }

  setVOGuide(step: VOGuide): void {
    this.m_voGuide = step
  }

  protected get row(): CSVGuideTableData {
    return this.m_voGuide.guideTableData
  }

  /** The tap that completes a step may have led the guide elsewhere already. */
  protected get isCurrent(): boolean {
    return GuideControl.getInstance().getCurrentHandler() === this
  }

  /** The step takes hold. `target` is what the player must be able to touch from now on. */
  protected hold(target?: Sprite): void {
    this.m_voGuide.isHasRunned = true
    this.pointedAt = target && { target, rect: rectOf(target) }
  }

  protected pauseIfAsked(): void {
    if (this.row.stop) GuideControl.getInstance().pauseBattle()
  }

  protected resumeAndGoOn(): void {
    if (!this.isCurrent) return
    GuideControl.getInstance().resumeBattle()
    this.guideNext()
  }

  protected show(rect = new Rectangle(), second?: Rectangle): void {
    this.overlay.updateMaskArea(rect, this.row, second, this.m_voGuide)
  }

  /** Lights all that the row names, and points at the target, or else at the last of them. */
  protected highlight(target?: Rectangle): void {
    const rects = this.row.buttonName.flatMap(name => this.find(name) ?? []).map(rectOf)
    this.overlay.updateMaskArea(
      target ?? rects.at(-1) ?? new Rectangle(),
      this.row,
      undefined,
      this.m_voGuide,
      rects,
      !target,
    )
  }

  protected find(path: string, byTooltips = false): Sprite | undefined {
    const target = findTarget(path, byTooltips)
    if (!target && !this.missing.has(path)) LogUtils.log(`The guide waits for ${path}`)
    if (!target) this.missing.add(path)
    return target
  }

  protected canBeTapped(target: Sprite | undefined): target is Sprite {
    return !!target && isReachable(target, this.overlay.m_guideMaskMC)
  }

  protected listen(target: Sprite, type: string, fn: Handler): void {
    const source = objectOf(target) ?? target
    this.heard.push([source, type, fn])
    source.on(type, this, fn)
  }
}
