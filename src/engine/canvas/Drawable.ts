import type { ChipTexture } from './ChipTexture'

/** What sixteen bits can count. */
const SHORT = 0xffff

/** Where the graphics chip finds a picture: on which of its textures, and the edges in shares of that. */
export class Drawable {
  /** What may be read lies between the middles of the first pixel and of the last one; x and y, as vertices have them. */
  readonly first: number
  readonly last: number

  constructor(
    readonly texture: ChipTexture,
    readonly left = 0,
    readonly top = 0,
    readonly right = 1,
    readonly bottom = 1,
  ) {
    const [x, y] = [0.5 / texture.width, 0.5 / texture.height]
    this.first = packed(left + x, top + y)
    this.last = packed(right - x, bottom - y)
  }
}

const packed = (x: number, y: number): number => (Math.round(y * SHORT) << 16) | Math.round(x * SHORT)
