import { GraphicsContext } from 'pixi.js'
import type { Painter } from './Painter'
import { PlainNode } from './PlainNode'

/** Filled and outlined shapes. */
export class ShapesNode extends PlainNode {
  private readonly shapes = new GraphicsContext()

  /** Adds shapes to those that are there. */
  draw(trace: (shapes: GraphicsContext) => void): void {
    trace(this.shapes)
    this.changed()
  }

  override paint(painter: Painter): void {
    painter.addShapes(this.shapes)
  }

  override destroy(): void {
    super.destroy()
    this.shapes.destroy()
  }
}
