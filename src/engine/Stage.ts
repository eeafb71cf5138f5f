import { browser } from './browser'
import type { PlainNode } from './canvas/PlainNode'
import { drawing } from './drawing'
import { frameLoop } from './FrameLoop'
import { Pointer } from './Pointer'
import { Sprite } from './Sprite'
import { STAGE } from './stageSize'
import { PaintedText } from './text/PaintedText'

/**
 * The root of all that is drawn. One scale fits the design into the page: one side of the stage has the
 * design's length, the other at least that. Fires "resize" and "visibilitychange", and hears every pointer event.
 */
export class Stage extends Sprite {
  readonly designWidth = STAGE.width
  readonly designHeight = STAGE.height
  readonly pointer = new Pointer(this)
  /** How the device is to be held. */
  screenMode: 'vertical' | 'horizontal' = 'vertical'
  /** Page pixels for each stage point. */
  pageScale = 1

  constructor() {
    super()
    this.name = 'stage'
    browser.on('resize', this, this.fit)
    browser.on('visibilitychange', this, () => this.event('visibilitychange'))
    this.fit()
  }

  override get displayed(): boolean {
    return true
  }

  get pointerX(): number {
    return this.pointer.x
  }
  get pointerY(): number {
    return this.pointer.y
  }

  get isVisible(): boolean {
    return browser.isVisible
  }

  /** "slow": about 30 frames a second; "fast": as many as the display offers. */
  get frameRate(): 'slow' | 'fast' {
    return frameLoop.halfRate ? 'slow' : 'fast'
  }
  set frameRate(value: 'slow' | 'fast') {
    frameLoop.halfRate = value === 'slow'
  }

  /** From now on the renderer draws the stage by this node; nothing has been put on the stage yet. */
  drawOn(node: PlainNode): void {
    ;(this as { node: PlainNode }).node = node
  }

  /** Takes the page's present size. */
  fit(): void {
    const { clientWidth, clientHeight, pixelRatio } = browser
    this.pageScale = Math.min(clientWidth / STAGE.width, clientHeight / STAGE.height) || 1
    this.size(clientWidth / this.pageScale, clientHeight / this.pageScale)
    drawing.scale = this.pageScale * pixelRatio
    PaintedText.rescale()
    this.event('resize')
  }
}

export const stage = new Stage()
