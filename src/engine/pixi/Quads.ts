import type { TextureSource } from 'pixi.js'
import type { Blending } from './PlainNode'

/** Numbers of a vertex: where it stands and where it lies on its picture, its colour, its picture's unit with its looks. */
export const VERTEX = 6
export const QUAD = 4 * VERTEX

/** In pixels of the screen, from its left upper corner. */
export interface Box {
  readonly left: number
  readonly top: number
  readonly right: number
  readonly bottom: number
}

/** The pictures that the graphics chip has at hand, each in a unit of its own. */
class Units {
  private static marks = 0
  /** The pictures bear it. */
  readonly mark = ++Units.marks
  readonly pictures: TextureSource[] = []
}

/** What the graphics chip draws at once. */
export class Batch {
  first = 0
  count = 0
  blending: Blending
  clip: Box | undefined
  pictures: readonly TextureSource[] = []
}

/**
 * All quads of a drawing, one behind the other as the graphics chip takes them, in as few batches as possible. Those of the
 * former drawing stay at hand: what looks the same is copied from there.
 */
export class Quads {
  floats = new Float32Array(0)
  /** The same memory. */
  words = new Uint32Array(0)
  count = 0
  /** How the next ones join those below them, and where they are cut off. */
  blending: Blending
  clip: Box | undefined
  batches: Batch[] = []
  /** On: the former ones are of no use. */
  areAllNew = true

  private formerFloats = this.floats
  private formerWords = this.words
  private batch = new Batch()
  private readonly spare: Batch[] = []
  private units = new Units()
  private ranOutOfUnits = false

  /** `mostPictures`: how many a batch can have. */
  constructor(private readonly mostPictures: number) {}

  /** Begins a drawing. */
  begin(areAllNew: boolean): void {
    this.areAllNew = areAllNew || this.ranOutOfUnits
    this.ranOutOfUnits = false
    if (this.areAllNew) this.units = new Units()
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

  /** The unit of a picture for the next quads. */
  unitOf(picture: TextureSource): number {
    if (!this.batchSuits()) this.closeBatch()
    if (picture._batchTick === this.units.mark) return picture._textureBindLocation
    if (this.units.pictures.length === this.mostPictures) this.emptyUnits()
    const { pictures, mark } = this.units
    picture._batchTick = mark
    picture._textureBindLocation = pictures.length
    return pictures.push(picture) - 1
  }

  /** Quads that were painted before name units that have other pictures from now on. */
  private emptyUnits(): void {
    this.units = new Units()
    this.areAllNew = this.ranOutOfUnits = true
    this.closeBatch()
  }

  /** Takes over quads of the former drawing, which have moved by so many points of the page. */
  repeat(from: number, count: number, moveX: number, moveY: number): void {
    if (!count) return
    if (!this.batchSuits()) this.closeBatch()
    this.makeRoom(count)
    const { floats, words, formerFloats, formerWords } = this
    const begin = this.count * QUAD
    const back = from * QUAD - begin
    this.count += count
    const end = this.count * QUAD
    for (let at = begin; at < end; at++) words[at] = formerWords[at + back]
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
    return this.batch.blending === this.blending && this.batch.clip === this.clip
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
    batch.pictures = this.units.pictures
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
