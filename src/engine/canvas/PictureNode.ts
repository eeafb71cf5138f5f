import type { Margins, Texture } from '../Texture'
import type { Piece } from '../text/Figures'
import type { Drawable } from './Drawable'
import { boxAt, type Painter } from './Painter'
import { drawableOf } from './PictureCopy'
import { PlainNode } from './PlainNode'

/** How a picture fills a larger box: stretched, by its nine slices, or side by side. */
export type Filling = Margins | 'tile' | undefined

/** Draws one texture in a box. */
export class PictureNode extends PlainNode {
  private texture: Texture | undefined
  private left = 0
  private top = 0
  /** None: as large as the texture, and set sharply on the device's pixels. */
  private boxWidth: number | undefined
  private boxHeight: number | undefined
  private filling: Filling
  /** Several quads, where one isn't enough. */
  private mesh: Mesh | undefined
  /** Shown instead of the texture. */
  private pieces: readonly Piece[] | undefined

  show(
    texture: Texture | undefined,
    left: number,
    top: number,
    width?: number,
    height?: number,
    filling?: Filling,
  ): void {
    this.texture = texture
    this.left = left
    this.top = top
    this.boxWidth = width
    this.boxHeight = height
    this.filling = filling
    this.mesh = this.pieces = undefined
    this.changed()
  }

  /** Shows a text that is made of several painted signs. */
  spell(pieces: readonly Piece[]): void {
    this.clear()
    this.pieces = pieces
  }

  clear(): void {
    this.show(undefined, 0, 0)
  }

  get drawable(): Drawable | undefined {
    return this.texture && drawableOf(this.texture)
  }

  override paint(painter: Painter): void {
    const { texture, drawable, pieces } = this
    if (pieces) paintPieces(pieces, painter)
    if (!texture || !drawable) return
    const { boxWidth: width = texture.width, boxHeight: height = texture.height } = this
    if (!width || !height) return
    if (!this.filling) {
      this.stretch(painter, texture, drawable, width, height)
      return
    }
    this.mesh ??= new Mesh(texture, this.left, this.top, width, height, this.filling)
    const { corners, shares } = this.mesh
    painter.addQuads(drawable, corners, shares)
  }

  private stretch(
    painter: Painter,
    { part }: Texture,
    drawable: Drawable,
    width: number,
    height: number,
  ): void {
    let { left, top } = this
    let right = left + width
    let bottom = top + height
    const frame = part?.frame
    if (frame) {
      const scaleX = width / frame.width
      const scaleY = height / frame.height
      left += frame.x * scaleX
      top += frame.y * scaleY
      right = left + part.width * scaleX
      bottom = top + part.height * scaleY
    }
    painter.addBox(drawable, boxAt(left, top, right, bottom), this.boxWidth === undefined)
  }
}

function paintPieces(pieces: readonly Piece[], painter: Painter): void {
  for (let at = 0; at < pieces.length; at++) {
    const { texture, x, y } = pieces[at]
    const drawable = drawableOf(texture)
    if (drawable) painter.addBox(drawable, boxAt(x, y, x + texture.width, y + texture.height), true)
  }
}

/** A texture cut into slices, or repeated. */
class Mesh {
  /** Four of each quad, x and y each. */
  readonly corners: number[] = []
  /** Where they lie on the texture, from 0 to 1. */
  readonly shares: number[] = []

  constructor(texture: Texture, left: number, top: number, width: number, height: number, filling: Filling) {
    if (filling === 'tile') this.tile(texture, left, top, width, height)
    else this.slice(texture, left, top, width, height, filling!)
  }

  /** Corners keep their size, or shrink together where the box is too small for them. */
  private slice(
    texture: Texture,
    left: number,
    top: number,
    width: number,
    height: number,
    grid: Margins,
  ): void {
    const { width: sourceWidth, height: sourceHeight } = texture
    const [up, right, down, start] = grid
    const fitX = Math.min(1, width / (start + right || 1))
    const fitY = Math.min(1, height / (up + down || 1))
    const xs = [0, start * fitX, width - right * fitX, width]
    const ys = [0, up * fitY, height - down * fitY, height]
    const us = [0, start / sourceWidth, 1 - right / sourceWidth, 1]
    const vs = [0, up / sourceHeight, 1 - down / sourceHeight, 1]
    for (let row = 0; row < 3; row++)
      for (let column = 0; column < 3; column++)
        if (xs[column + 1] > xs[column] && ys[row + 1] > ys[row]) {
          addRectangle(
            this.corners,
            left + xs[column],
            top + ys[row],
            left + xs[column + 1],
            top + ys[row + 1],
          )
          addRectangle(this.shares, us[column], vs[row], us[column + 1], vs[row + 1])
        }
  }

  private tile(texture: Texture, left: number, top: number, width: number, height: number): void {
    for (let y = 0; y < height; y += texture.height)
      for (let x = 0; x < width; x += texture.width) {
        const right = Math.min(x + texture.width, width)
        const bottom = Math.min(y + texture.height, height)
        addRectangle(this.corners, left + x, top + y, left + right, top + bottom)
        addRectangle(this.shares, 0, 0, (right - x) / texture.width, (bottom - y) / texture.height)
      }
  }
}

function addRectangle(corners: number[], left: number, top: number, right: number, bottom: number): void {
  corners.push(left, top, right, top, right, bottom, left, bottom)
}
