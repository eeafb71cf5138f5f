import type { Paint } from '../Graphics'
import type { Outline } from '../outlines'
import { colorOf } from './colors'
import type { Painter } from './Painter'
import { PlainNode } from './PlainNode'
import { filled, lined, type Triangles } from './triangles'

/** Those of one colour. */
interface Shape {
  readonly triangles: Triangles
  readonly color: number
  readonly alpha: number
}

/** Filled and outlined shapes. */
export class ShapesNode extends PlainNode {
  private readonly shapes: Shape[] = []

  /** Adds a shape to those that are there. */
  draw(outline: Outline, { color, opacity = 1, line }: Paint): void {
    if (color) this.shapes.push({ triangles: filled(outline), color: colorOf(color), alpha: opacity })
    if (line) this.shapes.push({ triangles: lined(outline, line[0]), color: colorOf(line[1]), alpha: 1 })
    this.changed()
  }

  override paint(painter: Painter): void {
    for (const { triangles, color, alpha } of this.shapes) painter.addTriangles(triangles, color, alpha)
  }
}
