/** How an animation stands in the configuration; numbers may be written as texts. */
export interface PlistRecord {
  name: string
  /** Seconds that each frame shows. */
  delay: number | string
  flipX?: boolean | string
  flipY?: boolean | string
  scale?: number | string
  spriteFrames: readonly unknown[]
  /** For each frame, from the first one on. */
  scales?: readonly (number | string)[]
  alphas?: readonly (number | string)[]
  rotations?: readonly (number | string)[]
}

/** A frame animation: which frames of a sprite sheet show, how long, and how each is drawn. */
export class VOPlistAnimation {
  readonly name: string
  readonly delay: number
  readonly flipX: boolean
  readonly flipY: boolean
  readonly scale: number
  readonly spriteFrames: readonly string[]
  readonly scales: readonly number[]
  readonly alphas: readonly number[]
  readonly rotations: readonly number[]
  /** Seconds from the first frame to the end of the last one. */
  readonly totalDelay: number

  constructor(record: PlistRecord) {
    this.name = record.name
    this.delay = Number(record.delay)
    this.flipX = String(record.flipX) === 'true'
    this.flipY = String(record.flipY) === 'true'
    this.scale = Number(record.scale ?? 1)
    this.spriteFrames = record.spriteFrames.map(String)
    this.scales = this.forFrames(record.scales, 1)
    this.alphas = this.forFrames(record.alphas, 1)
    this.rotations = this.forFrames(record.rotations, 0)
    this.totalDelay = this.delay * this.spriteFrames.length
  }

  getFrameName(index: number): string | undefined {
    return this.spriteFrames[index]
  }

  private forFrames(values: readonly (number | string)[] = [], otherwise: number): number[] {
    return this.spriteFrames.map((_, frame) => Number(values[frame] ?? otherwise))
  }
}
