import { clock } from '@/engine/clock'
import { frameLoop } from '@/engine/FrameLoop'
import { Sprite } from '@/engine/Sprite'
import { timer } from '@/engine/Timer'
import type { Component } from './Component'
import { EventUI } from './EventUI'
import type { ScrollDirection } from './format'
import { hidesMore, MoreMark } from './MoreMark'
import { ScrollAxis } from './ScrollAxis'
import { scrollTouch } from './scrollTouch'

/** Where a content goes on. */
const FADE = 24
/** Behind the arrow, which would fade with the content. There is no more than the rim of a row. */
const FADE_BEHIND_ARROW = FADE / 2

/** Lets a component's children be scrolled inside its box, by finger, by wheel and by code. */
export class ScrollPane {
  /** Holds the children. Its place is 0 at the start of the content, negative further on. */
  readonly content = new Sprite()
  readonly horizontal: ScrollAxis | undefined
  readonly vertical: ScrollAxis | undefined
  mouseWheelEnabled = true
  /** Off: a finger doesn't move the content. */
  touchScroll = true
  /** Comes to rest on whole views only. */
  paged = false
  /** The content goes on without end in both directions. */
  endless = false
  /** The view around it has arrows that tell whether there is more. */
  hasArrows = false
  /** On: a released content stops at once. */
  inertiaDisabled = false
  /** Called before anybody hears of a new position: a list brings its rows here. */
  beforeScroll: (() => void) | undefined

  /** Tells at the content's beginning that there is more. */
  private more: MoreMark | undefined
  private _bounceBack = true
  private setWidth: number | undefined
  private setHeight: number | undefined
  private toldX = 0
  private toldY = 0
  /** Page on which the finger took the content. */
  private heldPage = 0
  /** Where an animated movement goes, when that place may still move. */
  private seek: (() => number) | undefined

  constructor(
    readonly owner: Component,
    direction: ScrollDirection,
  ) {
    if (direction !== 'vertical') this.horizontal = new ScrollAxis()
    if (direction !== 'horizontal') this.vertical = new ScrollAxis()
    this.content.passThrough = this.content.inner = true
    owner.displayObject.clip = true
    owner.displayObject.addChild(this.content)
    owner.holdChildrenIn(this.content)
    scrollTouch.serve(this)
  }

  // --- sizes ---

  get viewWidth(): number {
    return this.owner.width
  }

  get viewHeight(): number {
    return this.owner.height
  }

  /** As far as the children reach, unless it has been set. */
  get contentWidth(): number {
    return this.setWidth ?? this.reach('x', 'width')
  }
  set contentWidth(value: number) {
    this.setWidth = value
    this.contentChanged()
  }

  get contentHeight(): number {
    return this.setHeight ?? this.reach('y', 'height')
  }
  set contentHeight(value: number) {
    this.setHeight = value
    this.contentChanged()
  }

  /** The content gives way at its ends and comes back. */
  get bounceBack(): boolean {
    return this._bounceBack
  }
  set bounceBack(value: boolean) {
    this._bounceBack = value
    if (this.horizontal) this.horizontal.soft = value
    if (this.vertical) this.vertical.soft = value
  }

  setContentSize(width: number, height: number): void {
    if (width === this.setWidth && height === this.setHeight) return
    this.setWidth = width
    this.setHeight = height
    this.contentChanged()
  }

  /** Content or view has another size. The position survives until the frame's end, so that a refilled list stays. */
  contentChanged(): void {
    this.measure()
    this.content.pos(0 - (this.horizontal?.shown ?? 0), 0 - (this.vertical?.shown ?? 0))
    timer.atFrameEnd(this, this.settle)
  }

  /** Brings the edges up to date; true when there is anything to scroll. */
  measure(): boolean {
    const { horizontal, vertical } = this
    if (horizontal) this.setEdges(horizontal, this.viewWidth, this.contentWidth)
    if (vertical) this.setEdges(vertical, this.viewHeight, this.contentHeight)
    return !!horizontal?.max || !!vertical?.max
  }

  private setEdges(axis: ScrollAxis, view: number, content: number): void {
    axis.view = view
    axis.max = this.endless ? Number.POSITIVE_INFINITY : Math.max(0, content - view)
    axis.min = this.endless ? Number.NEGATIVE_INFINITY : 0
  }

  private reach(place: 'x' | 'y', size: 'width' | 'height'): number {
    let reach = 0
    for (let index = 0; index < this.owner.numChildren; index++) {
      const child = this.owner.getChildAt(index)!
      if (child.shown) reach = Math.max(reach, child[place] + child[size])
    }
    return reach
  }

  private settle(): void {
    // Where all is in view, lights around the rows may reach beyond the box.
    this.owner.displayObject.clip = this.measure()
    for (const axis of [this.horizontal, this.vertical])
      if (axis && !axis.held && !axis.moving) axis.jump(axis.position)
    this.follow()
    this.markMore()
  }

  private markMore(): void {
    const { owner, vertical } = this
    // Pages have arrows or dots of their own.
    const isScrolled = this.touchScroll && !this.paged && !this.endless && !this.hasArrows
    const isWanted = isScrolled && !this.main.clamped && hidesMore(owner, this.main, !vertical, this.fade)
    if (isWanted) this.more ??= owner.displayObject.addChild(new MoreMark(!vertical))
    if (this.more) this.more.visible = isWanted
    this.more?.placeIn(owner, this.fade && FADE_BEHIND_ARROW)
    this.fadeOut()
  }

  // --- position: points scrolled, 0 at the start, growing towards the end ---

  get scrollX(): number {
    this.measure()
    return this.horizontal?.clamped ?? 0
  }
  set scrollX(value: number) {
    this.jump(this.horizontal, value)
  }

  get scrollY(): number {
    this.measure()
    return this.vertical?.clamped ?? 0
  }
  set scrollY(value: number) {
    this.jump(this.vertical, value)
  }

  /** Goes there at once, or softly. */
  scrollTo(x: number, y: number, animated = false): void {
    if (!animated) {
      this.scrollX = x
      this.scrollY = y
      return
    }
    this.seek = undefined
    this.measure()
    this.horizontal?.pullTo(this.horizontal.clamp(x), clock.now())
    this.vertical?.pullTo(this.vertical.clamp(y), clock.now())
    frameLoop.add(this)
  }

  /** Goes softly, along the main direction, to a place that may move while rows on the way come into being. */
  scrollAfter(place: () => number): void {
    const { main } = this
    const goal = place()
    this.scrollTo(
      main === this.horizontal ? goal : this.scrollX,
      main === this.vertical ? goal : this.scrollY,
      true,
    )
    this.seek = place
  }

  scrollToTop(): void {
    this.scrollTo(this.scrollX, 0)
  }

  /** Back to the start. A list brings its rows there when it is filled next, or else at the frame's end. */
  rewind(): void {
    if (this.endless || (!this.horizontal?.position && !this.vertical?.position)) return
    this.seek = undefined
    this.horizontal?.jump(0)
    this.vertical?.jump(0)
    this.contentChanged()
    // The rows of the former place still stand: also a way back to it has to be told.
    this.toldX = this.toldY = Number.NaN
  }

  scrollToBottom(animated = false): void {
    if (animated) {
      this.scrollAfter(() => this.contentHeight - this.viewHeight)
      return
    }
    // Rows that come into view may turn out larger or smaller than expected and move the end.
    let end: number
    do {
      end = this.contentHeight
      this.scrollY = end
    } while (Math.abs(this.contentHeight - end) > 0.5)
  }

  get isAtBottom(): boolean {
    return this.scrollY >= (this.vertical?.max ?? 0) - 1
  }

  /** Moves on by so many views. */
  scrollPages(by: number): void {
    this.goToPage(this.currentPage + by, true)
  }

  /** Which whole view is the nearest, from 0. */
  get currentPage(): number {
    return this.pageAt(axis => axis.clamped)
  }
  set currentPage(value: number) {
    this.goToPage(value, false)
  }

  /** The page on which a movement comes to rest: a tap during it means that one. */
  get pageAhead(): number {
    return this.pageAt(axis => axis.ahead)
  }

  /** Where a sideways movement comes to rest. */
  get scrollXAhead(): number {
    this.measure()
    return this.horizontal?.ahead ?? 0
  }

  private pageAt(place: (axis: ScrollAxis) => number): number {
    this.measure()
    const axis = this.main
    return axis.view ? Math.round(place(axis) / axis.view) : 0
  }

  private goToPage(page: number, animated: boolean): void {
    if (this.vertical) this.scrollTo(this.scrollX, page * this.viewHeight, animated)
    else this.scrollTo(page * this.viewWidth, 0, animated)
  }

  /** The only direction, or the vertical one. */
  private get main(): ScrollAxis {
    return (this.vertical ?? this.horizontal)!
  }

  /**
   * Puts the content at a vertical offset: 0 is the top, negative values scroll down. Beyond the ends it gives
   * way by half, where it may.
   */
  setPosYByOffset(offset: number): void {
    const axis = this.vertical
    if (!axis) return
    this.measure()
    const soft = this.bounceBack && !this.inertiaDisabled
    axis.jump(-offset)
    this.follow()
    const over = offset + axis.clamped
    if (soft && over) this.content.y = Math.floor(over / 2 - axis.clamped)
  }

  private jump(axis: ScrollAxis | undefined, position: number): void {
    if (!axis || !Number.isFinite(position)) return
    this.seek = undefined
    this.measure()
    axis.jump(position)
    this.follow()
  }

  // --- movement ---

  /** One frame of a movement. */
  advance(): void {
    const now = clock.now()
    this.horizontal?.step(now)
    this.vertical?.step(now)
    this.follow()
    if (this.seek) this.main.aim(this.main.clamp(this.seek()), now)
    if (this.horizontal?.moving || this.vertical?.moving) return
    frameLoop.remove(this)
    this.seek = undefined
    if (!this.horizontal?.held && !this.vertical?.held) this.owner.event(EventUI.SCROLL_END)
  }

  get moving(): boolean {
    return !!this.horizontal?.moving || !!this.vertical?.moving
  }

  /** A finger touches the content. True: it was rolling, and the finger only means to stop it. */
  catches(): boolean {
    if (this.horizontal?.rolling || this.vertical?.rolling) return true
    this.horizontal?.stopGlide()
    this.vertical?.stopGlide()
    return false
  }

  /** Whether a finger holds the content, or it moves by itself. */
  get underWay(): boolean {
    return this.moving || !!this.horizontal?.held || !!this.vertical?.held
  }

  /** Whether a finger that goes this way scrolls the content. */
  follows(x: number, y: number): boolean {
    const sideways = Math.abs(x) > Math.abs(y)
    return !!(sideways ? this.horizontal : this.vertical)?.max
  }

  /** Whether there is more to see that way. */
  hasRoom(x: number, y: number): boolean {
    if (!this.follows(x, y)) return false
    const sideways = Math.abs(x) > Math.abs(y)
    const axis = (sideways ? this.horizontal : this.vertical)!
    return (sideways ? x : y) > 0 ? axis.clamped > axis.min : axis.clamped < axis.max
  }

  /** A turned wheel moves the content along its only or its vertical direction. False: it stood at its end. */
  roll(by: number): boolean {
    const axis = this.main
    const before = axis.clamped
    this.jump(axis, before + by)
    return axis.clamped !== before
  }

  /** A finger takes the content. */
  hold(): void {
    this.measure()
    this.seek = undefined
    this.heldPage = this.currentPage
    this.horizontal?.hold()
    this.vertical?.hold()
  }

  /** The finger moved by so many points. */
  drag(x: number, y: number): void {
    this.horizontal?.drag(-x)
    this.vertical?.drag(-y)
    this.follow()
  }

  /** The finger let go, at speeds in points per millisecond. */
  letGo(speedX: number, speedY: number): void {
    const now = clock.now()
    const rolls = !this.inertiaDisabled
    this.horizontal?.release(now, rolls ? -speedX : 0)
    this.vertical?.release(now, rolls ? -speedY : 0)
    if (this.paged) this.pullToPage(now, this.vertical ? -speedY : -speedX)
    frameLoop.add(this)
  }

  /** One page further at most, however hard the push. */
  private pullToPage(now: number, speed: number): void {
    const axis = this.main
    const page = Math.round(axis.reach(speed) / axis.view)
    const next = Math.max(this.heldPage - 1, Math.min(this.heldPage + 1, page))
    axis.pullTo(axis.clamp(next * axis.view), now, speed)
  }

  /** The content in view got another place: the position goes with it, and a movement goes on. */
  shift(x: number, y: number): void {
    this.horizontal?.shift(x)
    this.vertical?.shift(y)
    this.place()
  }

  private place(): boolean {
    const x = this.horizontal?.shown ?? 0
    const y = this.vertical?.shown ?? 0
    this.content.pos(0 - x, 0 - y)
    const changed = x !== this.toldX || y !== this.toldY
    this.toldX = x
    this.toldY = y
    if (changed && this.more) this.markMore()
    else this.fadeOut()
    return changed
  }

  /**
   * Over so many points the content fades out. Pages, rows without end and rows between arrows are whole wherever they come to
   * rest.
   */
  get fade(): number {
    const isWhole = this.paged || this.endless || (this.hasArrows && !this.vertical)
    return isWhole ? 0 : FADE
  }

  private fadeOut(): void {
    const { fade, vertical, more } = this
    if (!fade) return
    const { clamped, max } = this.main
    const far = more?.visible ? FADE_BEHIND_ARROW : max - clamped
    const near = this.cutsAt(clamped) ? clamped : 0
    this.owner.displayObject.fadeOut(Math.min(fade, near), Math.min(fade, far), !vertical)
  }

  /** Whether something lies across that line: between two rows nothing needs to fade. */
  private cutsAt(line: number): boolean {
    const [place, size] = this.vertical ? (['y', 'height'] as const) : (['x', 'width'] as const)
    for (let at = 0; at < this.owner.numChildren; at++) {
      const child = this.owner.getChildAt(at)!
      if (child.shown && child[place] < line - 1 && child[place] + child[size] > line + 1) return true
    }
    return false
  }

  /** Brings the content to the position and tells of it, if it is another one. */
  private follow(): void {
    if (!this.place()) return
    this.beforeScroll?.()
    this.owner.event(EventUI.SCROLL)
  }
}
