interface Row {
  readonly top: number
  height: number
  /** What is free of it, from left to right. */
  readonly gaps: Gap[]
}

interface Gap {
  from: number
  to: number
}

export interface Spot {
  readonly x: number
  readonly y: number
}

/** Heights are rounded up to these, so that a row suits more pictures than its first one. */
const STEP = 16
/** A picture may join a row that is so much higher. */
const MOST_HIGHER = 1.5

/** Finds spots for boxes in a square, side by side in rows, and takes them back. */
export class Rows {
  /** From top to bottom, without gaps between them. */
  private readonly rows: Row[]

  constructor(private readonly size: number) {
    this.rows = [{ top: 0, height: size, gaps: [{ from: 0, to: size }] }]
  }

  /** None: there is no room. */
  take(width: number, height: number): Spot | undefined {
    const needed = Math.ceil(height / STEP) * STEP
    const row = this.suited(width, needed)
    if (!row) return undefined
    if (this.isEmpty(row)) this.shorten(row, needed)
    const gap = row.gaps.find(({ from, to }) => to - from >= width)!
    const x = gap.from
    gap.from += width
    if (gap.from === gap.to) row.gaps.splice(row.gaps.indexOf(gap), 1)
    return { x, y: row.top }
  }

  giveBack({ x, y }: Spot, width: number): void {
    const row = this.rows.find(({ top }) => top === y)!
    const { gaps } = row
    const behind = gaps.findIndex(({ from }) => from > x)
    const at = behind < 0 ? gaps.length : behind
    gaps.splice(at, 0, { from: x, to: x + width })
    if (gaps[at + 1]?.from === gaps[at].to) gaps[at].to = gaps.splice(at + 1, 1)[0].to
    if (gaps[at - 1]?.to === gaps[at].from) gaps[at - 1].to = gaps.splice(at, 1)[0].to
    if (this.isEmpty(row)) this.joinEmpty()
  }

  private isEmpty({ gaps }: Row): boolean {
    return gaps.length === 1 && gaps[0].to - gaps[0].from === this.size
  }

  /** The lowest row that is begun and not much too high, else the lowest empty one. */
  private suited(width: number, height: number): Row | undefined {
    let best: Row | undefined
    let isBestEmpty = true
    for (const row of this.rows) {
      const isEmpty = this.isEmpty(row)
      if (row.height < height || (!isEmpty && row.height > height * MOST_HIGHER)) continue
      if (best && (isEmpty === isBestEmpty ? row.height >= best.height : isEmpty)) continue
      if (!row.gaps.some(({ from, to }) => to - from >= width)) continue
      best = row
      isBestEmpty = isEmpty
    }
    return best
  }

  /** What is left of an empty row becomes the next one. */
  private shorten(row: Row, height: number): void {
    const left = row.height - height
    if (!left) return
    row.height = height
    const next = { top: row.top + height, height: left, gaps: [{ from: 0, to: this.size }] }
    this.rows.splice(this.rows.indexOf(row) + 1, 0, next)
  }

  private joinEmpty(): void {
    for (let at = this.rows.length - 1; at > 0; at--)
      if (this.isEmpty(this.rows[at]) && this.isEmpty(this.rows[at - 1]))
        this.rows[at - 1].height += this.rows.splice(at, 1)[0].height
  }
}
