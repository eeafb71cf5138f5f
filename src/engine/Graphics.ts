import type { PlainNode } from './canvas/PlainNode'
import type { ShapesNode } from './canvas/ShapesNode'
import { drawing } from './drawing'
import { ellipse, type Outline, rectangle } from './outlines'
import type { Texture } from './Texture'

/** How a shape is filled and outlined. Colours are "#rrggbb"; no colour: not filled. */
export interface Paint {
  color?: string
  /** Of the filling; 0 is allowed. */
  opacity?: number
  line?: readonly [width: number, color: string]
}

/** What a sprite draws itself, below its children: shapes and pictures, later ones above earlier ones. */
export class Graphics {
  private readonly drawn: PlainNode[] = []
  /** The topmost thing drawn, while it is a canvas for shapes. */
  private shapes: ShapesNode | undefined

  constructor(private readonly node: PlainNode | undefined) {}

  /** How many nodes lie below those of the sprite's children. */
  get count(): number {
    return this.drawn.length
  }

  clear(): this {
    for (const one of this.drawn) one.destroy()
    this.drawn.length = 0
    this.shapes = undefined
    return this
  }

  texture(texture: Texture, x = 0, y = 0, width = texture.width, height = texture.height): this {
    if (!this.node) return this
    const picture = drawing.renderer!.createPicture()
    picture.show(texture, x, y, width, height)
    this.add(picture)
    this.shapes = undefined
    return this
  }

  rect(x: number, y: number, width: number, height: number, paint: Paint, radius = 0): this {
    return this.paint(rectangle(x, y, width, height, radius), paint)
  }

  circle(x: number, y: number, radius: number, paint: Paint): this {
    return this.paint(ellipse(x, y, radius, radius), paint)
  }

  /** An ellipse that fills a box. */
  ellipse(x: number, y: number, width: number, height: number, paint: Paint): this {
    return this.paint(ellipse(x + width / 2, y + height / 2, width / 2, height / 2), paint)
  }

  /** Through points given as x0, y0, x1, y1, ..., from `x y` on. */
  polygon(x: number, y: number, points: readonly number[], paint: Paint): this {
    return this.paint(
      points.map((value, at) => value + (at % 2 ? y : x)),
      paint,
    )
  }

  private paint(outline: Outline, paint: Paint): this {
    if (!this.node) return this
    if (!this.shapes) {
      this.shapes = drawing.renderer!.createShapes()
      this.add(this.shapes)
    }
    this.shapes.draw(outline, paint)
    return this
  }

  private add(one: PlainNode): void {
    this.node!.addChildAt(one, this.drawn.length)
    this.drawn.push(one)
  }
}
