import type { ChipTexture } from './ChipTexture'
import { FAR_EDGE, FAR_INSIDE, MARKS } from './shader'

/** Where the graphics chip finds a picture: on which of its textures, and the edges in shares of that. */
export class Drawable {
  // Its corners, as vertices have them.
  readonly leftTop: number
  readonly rightTop: number
  readonly rightBottom: number
  readonly leftBottom: number
  /** What may be read lies between the middles of the first pixel and of the last one. */
  readonly first: number
  readonly last: number

  constructor(
    readonly texture: ChipTexture,
    readonly left = 0,
    readonly top = 0,
    readonly right = 1,
    readonly bottom = 1,
  ) {
    this.leftTop = packPlace(left, top)
    this.rightTop = packPlace(right, top)
    this.rightBottom = packPlace(right, bottom)
    this.leftBottom = packPlace(left, bottom)
    const [x, y] = [0.5 / texture.width, 0.5 / texture.height]
    this.first = packInside(left + x, top + y)
    this.last = packInside(right - x, bottom - y)
  }
}

/** A place on a texture, as vertices have it. */
export const packPlace = (x: number, y: number): number =>
  (Math.round(y * FAR_EDGE) << 16) | Math.round(x * FAR_EDGE)

const packInside = (x: number, y: number): number =>
  ((Math.floor(y * FAR_INSIDE) & ~MARKS) << 16) | (Math.floor(x * FAR_INSIDE) & ~MARKS)
