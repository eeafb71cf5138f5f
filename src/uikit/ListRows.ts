import { guarded } from '@/engine/report'
import { Sprite } from '@/engine/Sprite'
import { Component } from './Component'
import type { ChildBase, ListEntry } from './format'
import { findComponent } from './packages'
import { RowPlaces, type RowRules } from './RowPlaces'
import { RowPool } from './RowPool'
import { ScrollPane } from './ScrollPane'
import type { UIObject } from './UIObject'

/** A row that came into view may be larger than expected and push others out, or bring others in. */
const MOST_PASSES = 8

/**
 * Shows rows of a component in a column, a row or a grid. Writing `itemCount` renders them at once, in order.
 * A virtual list has children only for the rows in view; a looping one repeats its rows without end in both
 * directions. There the rows are counted on: position `count` shows index 0 again, position -1 the last index.
 */
export class ListRows extends Component {
  /** Holds the rows; code that drops all listeners of the list doesn't reach it. */
  protected rows = new Sprite()
  private readonly pool = new RowPool()
  private readonly places = new RowPlaces()
  /** By index: the address of the row to which the size that is known there belongs. */
  private kinds: string[] = []
  private readonly rules: RowRules = {
    layout: 'column',
    linesDown: false,
    lineGap: 0,
    columnGap: 0,
    align: 'start',
    padding: [0, 0, 0, 0],
    columns: 0,
  }
  private _defaultItem = ''
  private stretch = false
  private virtual = false
  /** Position of the first child. */
  private first = 0
  /** Counts the renderings, so that one that a renderer started ends the one under way. */
  private turn = 0
  private opened: readonly [shelf?: unknown, opening?: number] = []
  /** While rows are being made and placed, their changes are measured afterwards. */
  private busy = false

  override setup(entry: ChildBase): void {
    super.setup(entry)
    const { of, layout, gap, align, stretch, scroll, padding, passThrough } = entry as ListEntry
    const { rules } = this
    rules.layout = layout
    ;[rules.lineGap, rules.columnGap] = gap
    rules.linesDown = scroll === 'horizontal'
    // A grid's short last line stands in the middle.
    rules.align = align ?? (layout === 'grid' && !rules.linesDown ? 'center' : 'start')
    rules.padding = padding ?? rules.padding
    this.stretch = !!stretch
    this._defaultItem = of ?? ''
    this.displayObject.passThrough = !!passThrough
    if (scroll) {
      this.scrollPane = new ScrollPane(this, scroll)
      this.scrollPane.beforeScroll = () => {
        if (this.virtual && !this.busy) this.layRows(false)
      }
      this.rows = this.scrollPane.content
    } else {
      this.rows.passThrough = this.rows.inner = true
      this.displayObject.addChild(this.rows)
      this.holdChildrenIn(this.rows)
    }
  }

  // --- for subclasses to fill ---

  /** Address of the row for an index; nothing: the index keeps its number but has no row. */
  protected rowAddress(_index: number): string | undefined | null {
    return this.defaultItem
  }

  protected renderRow(_index: number, _row: UIObject): void {}

  /** Brings the selection to a row before it is rendered. */
  protected showSelected(_index: number, _row: UIObject): void {}

  // --- rows ---

  get itemCount(): number {
    return this.places.count
  }
  set itemCount(count: number) {
    this.expectRows(Math.max(0, Math.trunc(count) || 0))
    this.layRows(true)
  }

  /** Rows out of view have the size that was last measured at their index, unless they are of another kind now. */
  private expectRows(count: number): void {
    const { places, kinds } = this
    places.reset(count, ...this.rowSize)
    if (!this.virtual) return
    for (let index = 0; index < count; index++) {
      const kind = this.kindAt(index)
      if (kind === kinds[index]) continue
      kinds[index] = kind
      places.measure(index, ...this.sizeOf(kind))
    }
  }

  /** The address of an index's row; empty if it has none. */
  private kindAt(index: number): string {
    return (guarded('row provider', this.rowAddress, this, [index]) as string | undefined) ?? ''
  }

  /** Tells whether the row was of another size before. */
  private measure(index: number, row: UIObject): boolean {
    this.kinds[index] = (row as Component).resourceUrl
    return this.places.measure(index, row.width, row.height)
  }

  /** Address of the rows that no provider names. */
  get defaultItem(): string {
    return this._defaultItem
  }
  set defaultItem(address: string) {
    if (address === this._defaultItem) return
    this._defaultItem = address
    this.places.forget()
  }

  get looping(): boolean {
    return this.places.looping
  }

  /** Only rows in view exist from now on. Set before the first rows. */
  setVirtual(): void {
    this.virtual = !!this.scrollPane
  }

  /** Like a virtual list, and the rows follow each other without end. */
  setVirtualAndLoop(): void {
    this.setVirtual()
    this.places.looping = this.virtual
    if (this.scrollPane) this.scrollPane.endless = true
  }

  /** Index of the row that the first child shows. */
  get firstInView(): number {
    return this.places.indexAt(this.first)
  }

  /** The index that a row shows, -1 for anything else. */
  indexOfRow(row: UIObject): number {
    const place = this.childIndex(row)
    return place < 0 ? -1 : this.places.indexAt(this.first + place)
  }

  /** The row that shows an index now. */
  rowOfIndex(index: number): UIObject | undefined {
    const place = index - this.firstInView
    return this.getChildAt(place < 0 && this.places.looping ? place + this.itemCount : place)
  }

  /** A row to use, of the list's own kind unless an address is given. */
  getFromPool(address = this.defaultItem): Component | undefined {
    return this.pool.take(address)
  }

  returnToPool(row: Component): void {
    row.removeFromParent()
    this.pool.give(row)
  }

  // --- layout ---

  get lineGap(): number {
    return this.rules.lineGap
  }
  set lineGap(value: number) {
    this.rules.lineGap = value
    this.layRows(false)
  }

  get columnGap(): number {
    return this.rules.columnGap
  }
  set columnGap(value: number) {
    this.rules.columnGap = value
    this.layRows(false)
  }

  /** Rows side by side. Where nobody has set it, as many as fit. */
  get columnCount(): number {
    const { layout, columns, columnGap } = this.rules
    if (layout === 'column') return 1
    if (layout === 'row') return this.itemCount
    const width = findComponent(this.defaultItem)?.size[0] ?? 0
    return columns || Math.max(1, Math.floor((this.innerWidth + columnGap + 0.5) / (width + columnGap)) || 1)
  }
  set columnCount(value: number) {
    this.rules.columns = value
    this.layRows(false)
  }

  /** Makes the list as high as its rows and gaps, and so much higher. */
  fitHeight(extra = 0): void {
    this.height = this.places.height + extra
  }

  private get innerWidth(): number {
    return this.width - this.rules.padding[1] - this.rules.padding[3]
  }

  /** Width and height of a row of the list's own kind, before code changes it. */
  get rowSize(): [width: number, height: number] {
    return this.sizeOf(this.defaultItem)
  }

  private sizeOf(address: string): [width: number, height: number] {
    const size = findComponent(address)?.size
    return size ? [this.stretchedWidth ?? size[0], size[1]] : [0, 0]
  }

  private get stretchedWidth(): number | undefined {
    if (!this.stretch || this.rules.layout === 'row') return undefined
    const columns = this.columnCount
    return (this.innerWidth - this.rules.columnGap * (columns - 1)) / columns
  }

  protected override sizeChanged(): void {
    const width = this.stretchedWidth
    if (width !== undefined) {
      this.busy = true
      this.places.forget()
      this.kinds = []
      this.expectRows(this.itemCount)
      for (let place = 0; place < this.numChildren; place++) {
        const row = this.getChildAt(place)!
        if ((row as Component).resourceUrl) row.width = width
        this.measure(this.places.indexAt(this.first + place), row)
      }
    }
    this.scrollPane?.contentChanged()
    this.layRows(false)
  }

  override childResized(row: UIObject): void {
    if (this.busy) return
    if (this.measure(this.indexOfRow(row), row)) this.layRows(false)
  }

  protected override childrenChanged(): void {}

  // --- rendering ---

  /** Whether the list scrolls to the right rather than down. */
  private get sideways(): boolean {
    return !this.scrollPane?.vertical
  }

  /** Where the view begins in the content. */
  private get viewStart(): number {
    const { scrollPane } = this
    return (this.sideways ? scrollPane?.horizontal : scrollPane?.vertical)?.shown ?? 0
  }

  private get viewEnd(): number {
    return this.viewStart + (this.sideways ? this.width : this.height)
  }

  /** Brings a row to every place that has one now; with `anew`, all of them are rendered, in order. */
  private layRows(anew: boolean): void {
    const turn = ++this.turn
    this.busy = true
    this.arrange()
    if (anew) this.renderAll(turn)
    if (this.virtual && turn === this.turn) this.completeView(turn)
    // A renderer has filled the list anew: that is how it stands.
    if (turn !== this.turn) return
    if (!this.virtual) this.arrange()
    this.placeRows()
    this.busy = false
  }

  private renderAll(turn: number): void {
    const { places } = this
    this.first = this.virtual ? places.positionAt(this.viewStart) : 0
    let place = 0
    for (; places.has(this.first + place); place++) {
      if (this.virtual && places.startOf(this.first + place) >= this.viewEnd) break
      if (!this.showRow(this.first + place, place, turn, this.getChildAt(place) as Component)) return
    }
    while (this.numChildren > place) this.dropRow(this.numChildren - 1)
  }

  /** Takes away the rows of a virtual list that left the view and adds those that came into it. */
  private completeView(turn: number): void {
    const { places } = this
    while (this.numChildren && places.endOf(this.first) <= this.viewStart) {
      this.dropRow(0)
      this.first++
    }
    while (this.numChildren && places.startOf(this.first + this.numChildren - 1) >= this.viewEnd)
      this.dropRow(this.numChildren - 1)
    if (!this.numChildren) this.first = places.positionAt(this.viewStart)

    while (places.has(this.first - 1) && places.endOf(this.first - 1) > this.viewStart) {
      const before = places.startOf(this.first)
      this.first--
      if (!this.showRow(this.first, 0, turn)) return
      this.keepInPlace(this.first + 1, before)
    }
    for (;;) {
      const position = this.first + this.numChildren
      if (!places.has(position) || places.startOf(position) >= this.viewEnd) break
      if (!this.showRow(position, this.numChildren, turn)) return
    }
  }

  /** What a finger or a roll moves doesn't jump because a row that came in before it was larger than expected. */
  private keepInPlace(position: number, before: number): void {
    const { scrollPane } = this
    const by = this.places.startOf(position) - before
    if (!by || !scrollPane?.underWay) return
    scrollPane.shift(this.sideways ? by : 0, this.sideways ? 0 : by)
  }

  /** Makes a row child number `place`, in the stead of `old`, and renders it. False when that filled the list anew. */
  private showRow(position: number, place: number, turn: number, old?: Component): boolean {
    const { places, pool } = this
    const index = places.indexAt(position)
    const address = this.kindAt(index)
    let row = old
    if (!row || row.resourceUrl !== address) {
      if (old) this.dropRow(place)
      row = this.addChildAt((address && pool.take(address)) || pool.takeEmpty(), place)
    }
    if (row.resourceUrl) {
      const width = this.stretchedWidth
      if (width !== undefined) row.width = width
      this.showSelected(index, row)
      guarded('row', this.renderRow, this, [index, row])
      if (turn !== this.turn) return false
    }
    if (this.measure(index, row) && this.virtual) this.arrange()
    return true
  }

  private dropRow(place: number): void {
    this.returnToPool(this.getChildAt(place) as Component)
  }

  private arrange(): void {
    const { places, scrollPane } = this
    places.arrange(this.rules, this.width, this.height)
    scrollPane?.setContentSize(places.width, places.height)
  }

  private placeRows(): void {
    const { places, sideways } = this
    for (let place = 0; place < this.numChildren; place++) {
      const index = places.indexAt(this.first + place)
      const offset = places.offset(this.first + place)
      const row = this.getChildAt(place)!
      row.setXY(places.x[index] + (sideways ? offset : 0), places.y[index] + (sideways ? 0 : offset))
    }
  }

  // --- scrolling ---

  override rewind(): void {
    super.rewind()
    this.scrollPane?.rewind()
    this.opened = []
  }

  /** Whether a finger scrolls the list. */
  get touchScroll(): boolean {
    return !!this.scrollPane?.touchScroll
  }
  set touchScroll(value: boolean) {
    if (this.scrollPane) this.scrollPane.touchScroll = value
  }

  /** Scrolls as little as shows the whole row, or brings it to the top. Without animation the row exists afterwards. */
  scrollToView(index: number, animated = false, toTop = false): void {
    const { scrollPane, places } = this
    if (!scrollPane || !places.count) return
    const at = Math.max(0, Math.min(places.count - 1, index))
    const [start, end] = this.spanOf(at)
    const view = this.viewEnd - this.viewStart
    const first = toTop || start < this.viewStart || end - start > view
    if (!first && end <= this.viewEnd) return
    const goal = (): number => (first ? this.spanOf(at)[0] : this.spanOf(at)[1] - view)
    if (animated) {
      scrollPane.scrollAfter(goal)
      return
    }
    // Rows that come into view may turn out larger than expected. That moves the goal, or makes room to reach it.
    for (let pass = 0; pass < MOST_PASSES; pass++) {
      const [before, { width, height }] = [goal(), places]
      if (this.sideways) scrollPane.scrollX = before
      else scrollPane.scrollY = before
      if (goal() === before && places.width === width && places.height === height) return
    }
  }

  /**
   * `scrollToView` for what is drawn again and again: it scrolls once an opening, then the list stays where the player has
   * left it. A list that shows several shelves names the present one: each begins at a row of its own.
   */
  openAt(index: number, toTop = false, shelf?: unknown): void {
    if (!this.itemCount) return
    const opening = timesAdded(this)
    const [lastShelf, lastOpening] = this.opened
    this.opened = [shelf, opening]
    if (shelf !== lastShelf || opening !== lastOpening) this.scrollToView(index, false, toTop)
  }

  /** The same, and also scrolls when another row has become the one that matters. */
  turnTo(index: number, toTop = false): void {
    this.openAt(index, toTop, index)
  }

  /**
   * Start and end of a row with the padding around it: it stands as far from the view's edge as the first one does. If there
   * is room, it stands clear of where the list fades out.
   */
  private spanOf(index: number): [start: number, end: number] {
    const { places, sideways, rules } = this
    const [top, right, bottom, left] = rules.padding
    const start = places.from[index] - (sideways ? left : top)
    const end = places.to[index] + (sideways ? right : bottom)
    const spare = this.viewEnd - this.viewStart - (end - start)
    const clear = Math.max(0, Math.min(this.scrollPane?.fade ?? 0, spare / 2))
    // Nothing fades where the list begins between two rows.
    const gap = index ? places.from[index] - places.to[index - 1] : 0
    return [start - Math.min(clear, gap), end + clear]
  }
}

/** Another number at each opening: a panel is put on the stage anew, with all that stands in it. */
function timesAdded(object: UIObject): number {
  return object.timesAdded + (object.parent ? timesAdded(object.parent) : 0)
}
