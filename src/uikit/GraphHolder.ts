import type { Paint } from '@/engine/Graphics'
import type { Sprite } from '@/engine/Sprite'
import type { ChildBase, GraphEntry } from './format'
import { UIObject } from './UIObject'

/** A shape, or an empty place where code shows a sprite of its own. */
export class GraphHolder extends UIObject {
  private shape: GraphEntry['shape']
  private radius = 0
  private paint: Paint = {}
  private sprite: Sprite | undefined

  /** Colour of the filling, "#rrggbb". */
  get color(): string {
    return this.paint.color ?? ''
  }
  set color(value: string) {
    this.paint = { ...this.paint, color: value }
    this.draw()
  }

  /** Shows a sprite at this object's place and depth, in place of an earlier one; none takes it off. */
  setDisplay(sprite: Sprite | undefined | null): void {
    // Does nothing if the earlier one has another parent by now.
    if (this.sprite && this.sprite !== sprite) this.displayObject.removeChild(this.sprite)
    this.sprite = sprite ?? undefined
    if (sprite && sprite.parent !== this.displayObject) this.displayObject.addChild(sprite)
  }

  override setup(entry: ChildBase): void {
    const { shape, color, opacity, radius = 0, line } = entry as GraphEntry
    this.shape = shape
    this.radius = radius
    this.paint = { color, opacity, line }
    super.setup(entry)
  }

  protected override sizeChanged(): void {
    this.draw()
  }

  private draw(): void {
    if (!this.shape) return
    const { graphics } = this.displayObject
    graphics.clear()
    if (this.shape === 'rect') graphics.rect(0, 0, this.width, this.height, this.paint, this.radius)
    else graphics.ellipse(0, 0, this.width, this.height, this.paint)
  }
}
