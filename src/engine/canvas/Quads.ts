import type { ChipTexture } from './ChipTexture'
import type { Blending } from './PlainNode'

/** Numbers of a vertex: those of `VERTEX_FIELDS`, of four bytes each. */
export const VERTEX = 6
export const QUAD = 4 * VERTEX

/** In pixels of the screen, from its left upper corner. */
export interface Box {
  readonly left: number
  readonly top: number
  readonly right: number
  readonly bottom: number
  /** Where what is cut off fades out. */
  readonly fading?: Fading
}

/**
 * How opaque a pixel is: so much at the screen's edge, and so much more with each pixel further on; 1 and more: wholly. First
 * for the near edge of what is cut off, then for the far one.
 */
export type EdgeFading = readonly [first: number, further: number, first: number, further: number]

/** By how far down a pixel is, then by how far to the right. */
export type Fading = readonly [...down: EdgeFading, ...right: EdgeFading]

export const OPAQUE: Fading = [1, 0, 1, 0, 1, 0, 1, 0]

/** What fades in one direction may stand in what fades in the other. */
export function joinFading(own: EdgeFading, sideways: boolean, around = OPAQUE): Fading {
  const [a, b, c, d, e, f, g, h] = around
  return sideways ? [a, b, c, d, ...own] : [...own, e, f, g, h]
}

/** The pictures of a batch: each is in the unit of its index. */
export type Units = ChipTexture[]

/** What the graphics chip draws at once. */
export class Batch {
  first = 0
  count = 0
  blending: Blending
  clip: Box | undefined
  units: Readonly<Units> = []
}

/**
 * All quads of a drawing, one behind the other as the graphics chip takes them, in as few batches as possible. Those of the
 * former drawing stay at hand: what looks the same is copied from there.
 */
export class Quads {
  floats = new Float32Array(0)
  /** The same memory, written as whole numbers. */
  words = new Uint32Array(0)
  count = 0
  /** How the next ones join those below them, where they are cut off, and where their pictures are. */
  blending: Blending
  clip: Box | undefined
  units: Units = []
  batches: Batch[] = []
  /** On: the former ones are of no use. */
  areAllNew = true

  private formerFloats = this.floats
  private formerWords = this.words
  private batch = new Batch()
  private readonly spare: Batch[] = []
  /** More than one where more pictures are in sight than a batch can have. A picture may be in several. */
  private allUnits: Units[] = [this.units]

  /** `mostPictures`: how many a batch can have. */
  constructor(private readonly mostPictures: number) {}

  /** Whether there were more pictures than a batch can have. */
  get areCrowded(): boolean {
    return this.allUnits.length > 1
  }

  /** Begins a drawing. */
  begin(areAllNew: boolean): void {
    this.areAllNew = areAllNew
    if (areAllNew) this.allUnits = [[]]
    this.units = this.allUnits[0]
    while (this.batches.length) this.spare.push(this.batches.pop()!)
    const { floats, words } = this
    this.floats = this.formerFloats
    this.words = this.formerWords
    this.formerFloats = floats
    this.formerWords = words
    if (this.floats.length < floats.length) this.grow(floats.length)
    this.count = 0
    this.blending = 'normal'
    this.clip = undefined
    this.openBatch()
  }

  /** The unit of a picture for the next quads. Those that have none are in one beyond all others. */
  unitOf(picture: ChipTexture | undefined): number {
    if (picture && !this.has(picture, this.units)) this.units = this.unitsFor(picture)
    if (!this.batchSuits()) this.closeBatch()
    if (!picture) return this.mostPictures
    const { units } = this
    const known = units.indexOf(picture)
    return known < 0 ? units.push(picture) - 1 : known
  }

  private unitsFor(picture: ChipTexture): Units {
    const known = this.allUnits.find(units => this.has(picture, units))
    if (known) return known
    const units: Units = []
    this.allUnits.push(units)
    return units
  }

  /** Whether these units hold the picture, or have room for it. */
  private has(picture: ChipTexture, units: Units): boolean {
    return units.length < this.mostPictures || units.includes(picture)
  }

  /**
   * Takes over quads of the former drawing, with pictures in these units, which have moved by so many points of the page, x
   * and y.
   */
  repeat(from: number, count: number, units: Units, move: Float64Array): void {
    if (!count) return
    this.units = units
    if (!this.batchSuits()) this.closeBatch()
    this.makeRoom(count)
    const { floats, words, formerFloats, formerWords } = this
    const begin = this.count * QUAD
    const back = from * QUAD - begin
    this.count += count
    const end = this.count * QUAD
    for (let at = begin; at < end; at++) words[at] = formerWords[at + back]
    const moveX = move[0]
    const moveY = move[1]
    if (!moveX && !moveY) return
    for (let at = begin; at < end; at += VERTEX) {
      floats[at] = formerFloats[at + back] + moveX
      floats[at + 1] = formerFloats[at + 1 + back] + moveY
    }
  }

  /** How many there are from one on; none if the next one couldn't join them all in one batch. */
  countFrom(first: number): number | undefined {
    return first >= this.batch.first && this.batchSuits() ? this.count - first : undefined
  }

  private batchSuits(): boolean {
    const { batch } = this
    return batch.blending === this.blending && batch.clip === this.clip && batch.units === this.units
  }

  closeBatch(): void {
    const { batch } = this
    batch.count = this.count - batch.first
    if (batch.count) {
      this.batches.push(batch)
      this.batch = this.spare.pop() ?? new Batch()
    }
    this.openBatch()
  }

  private openBatch(): void {
    const { batch } = this
    batch.first = this.count
    batch.blending = this.blending
    batch.clip = this.clip
    batch.units = this.units
  }

  /** Sees to it that there is room for so many more. */
  makeRoom(more: number): void {
    const needed = (this.count + more) * QUAD
    if (needed > this.floats.length) this.grow(needed * 2)
  }

  private grow(length: number): void {
    const { floats } = this
    this.floats = new Float32Array(length)
    this.floats.set(floats)
    this.words = new Uint32Array(this.floats.buffer)
  }
}
