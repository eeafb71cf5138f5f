import { SHARE_BEFORE } from './liveLine'
export interface RowRules {
  layout: 'column' | 'row' | 'grid'
  /** The lines of a grid run down instead of to the right: for grids that scroll sideways. */
  linesDown: boolean
  lineGap: number
  columnGap: number
  /** Where a line stands that does not fill its room. */
  align: 'start' | 'center' | 'end'
  /** Top, right, bottom, left. */
  padding: readonly [number, number, number, number]
  /** Rows in a line of a grid; 0: as many as fit. */
  columns: number
}

/** Forgives what rounding adds to widths that were made to fit. */
const ROUNDING = 0.5

/** "Along" runs with a line of rows, "across" from line to line. */
interface Axes {
  /** The places of the rows. */
  readonly along: Float64Array
  readonly across: Float64Array
  /** Their sizes along the line, and across it. */
  readonly sizes: Float64Array
  readonly depths: Float64Array
  readonly gap: number
  /** Rows in a line; 0: as many as fit. */
  readonly most: number
}

interface Line {
  /** Rows that take room. */
  filled: number
  length: number
  depth: number
}

/** Sets rows side by side, from the line's beginning, until it is full. Gives the first row of the next line. */
function fillLine(line: Line, first: number, count: number, room: number, axes: Axes): number {
  const { along, sizes, depths, gap, most } = axes
  line.filled = line.length = line.depth = 0
  for (let row = first; row < count; row++) {
    along[row] = line.length
    if (!sizes[row] && !depths[row]) continue
    const at = line.filled ? line.length + gap : 0
    const isFull = most ? line.filled >= most : at + sizes[row] > room + ROUNDING
    if (line.filled && isFull) return row
    along[row] = at
    line.filled++
    line.length = at + sizes[row]
    line.depth = Math.max(line.depth, depths[row])
  }
  return count
}

/**
 * Where the rows of a list stand, from their sizes alone. Rows fill lines, lines follow each other: a column
 * has one row in a line, a row has one line. A row without size takes no room and no gap.
 */
export class RowPlaces {
  count = 0
  widths = new Float64Array(0)
  heights = new Float64Array(0)
  x = new Float64Array(0)
  y = new Float64Array(0)
  /** Start and end of each row, or of its line, in the direction in which the list scrolls. Both only rise. */
  from = new Float64Array(0)
  to = new Float64Array(0)
  /** Size of the content, padding included. */
  width = 0
  height = 0
  /** The rows repeat without end in both directions: position -1 shows the last one again, `count` the first one. */
  looping = false
  /** Length after which they repeat, and where they start. */
  private round = 0
  private lead = 0
  private known = 0

  /** So many rows from now on. Sizes measured before stay as the guess for the rows to come, the others get this one. */
  reset(count: number, width: number, height: number): void {
    if (count > this.widths.length) this.grow(count)
    this.count = count
    if (count <= this.known) return
    this.widths.fill(width, this.known, count)
    this.heights.fill(height, this.known, count)
    this.known = count
  }

  /** The rows will be other ones: what was measured says nothing about them. */
  forget(): void {
    this.known = 0
  }

  /** Notes the size of a row; tells whether it was another one. */
  measure(index: number, width: number, height: number): boolean {
    if (this.widths[index] === width && this.heights[index] === height) return false
    this.widths[index] = width
    this.heights[index] = height
    return true
  }

  /** Places all rows in a view of that size. */
  arrange(rules: RowRules, viewWidth: number, viewHeight: number): void {
    const { layout } = rules
    const [top, right, bottom, left] = rules.padding
    const down = rules.linesDown && layout === 'grid'
    const most = layout === 'column' ? 1 : layout === 'row' ? Number.POSITIVE_INFINITY : rules.columns
    const axes: Axes = down
      ? { along: this.y, across: this.x, sizes: this.heights, depths: this.widths, gap: rules.lineGap, most }
      : {
          along: this.x,
          across: this.y,
          sizes: this.widths,
          depths: this.heights,
          gap: rules.columnGap,
          most,
        }
    const { along, across, sizes } = axes
    const lineGap = down ? rules.columnGap : rules.lineGap
    const start = down ? top : left
    const room = down ? viewHeight - top - bottom : viewWidth - left - right

    const line: Line = { filled: 0, length: 0, depth: 0 }
    let place = down ? left : top
    let end = place
    let longest = 0
    for (let first = 0; first < this.count; ) {
      const next = fillLine(line, first, this.count, room, axes)
      const before = start + Math.max(0, room - line.length) * SHARE_BEFORE[rules.align]
      for (; first < next; first++) {
        along[first] += before
        across[first] = place
        this.from[first] = layout === 'row' ? along[first] : place
        this.to[first] = layout === 'row' ? along[first] + sizes[first] : place + line.depth
      }
      longest = Math.max(longest, line.length)
      if (!line.filled) continue
      end = place + line.depth
      place = end + lineGap
    }
    this.width = down ? end + right : longest + left + right
    this.height = down ? longest + top + bottom : end + bottom
    this.lead = layout === 'row' || down ? left : top
    this.round = layout === 'row' ? longest + axes.gap : place - this.lead
  }

  // --- positions: indexes, and beyond them where the rows repeat ---

  has(position: number): boolean {
    return this.looping ? this.round > 0 : position >= 0 && position < this.count
  }

  indexAt(position: number): number {
    const { count } = this
    return this.looping && count ? ((position % count) + count) % count : position
  }

  /** How far the row of a position stands from that of its index, in the direction in which the list scrolls. */
  offset(position: number): number {
    return this.looping && this.count ? Math.floor(position / this.count) * this.round : 0
  }

  startOf(position: number): number {
    return this.from[this.indexAt(position)] + this.offset(position)
  }

  endOf(position: number): number {
    return this.to[this.indexAt(position)] + this.offset(position)
  }

  /** The first position whose row ends behind a place. */
  positionAt(place: number): number {
    if (!this.looping || this.round <= 0) return this.firstBehind(place)
    const turns = Math.floor((place - this.lead) / this.round)
    return turns * this.count + this.firstBehind(place - turns * this.round)
  }

  /** The first row that ends behind a place; the count when there is none. */
  private firstBehind(place: number): number {
    let low = 0
    let high = this.count
    while (low < high) {
      const middle = (low + high) >> 1
      if (this.to[middle] > place) high = middle
      else low = middle + 1
    }
    return low
  }

  private grow(count: number): void {
    const room = Math.max(16, 2 ** Math.ceil(Math.log2(count)))
    for (const key of ['widths', 'heights', 'x', 'y', 'from', 'to'] as const) {
      const before = this[key]
      this[key] = new Float64Array(room)
      this[key].set(before)
    }
  }
}
