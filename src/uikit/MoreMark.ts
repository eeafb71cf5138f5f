import { Sprite } from '@/engine/Sprite'
import type { Component } from './Component'
import type { ScrollAxis } from './ScrollAxis'
import type { UIObject } from './UIObject'

/** So flat that it lies beside the last row in view, and covers no number on it. */
const DEPTH = 14
/** Golden with a dark rim, as the lessons' arrows: it shows on paper as on colours, and points down. */
const RIM = { points: [-20, -9, 20, -9, 0, 9], paint: { color: '#20304f' } }
const ARROW = { points: [-12, -6, 12, -6, 0, 5], paint: { color: '#ffc93e' } }
/** Where the edge cuts through a row, and so much of it lies on either side, everybody sees that the content goes on. */
const TELLING = 20

/**
 * Whether a content at its start goes on behind an edge that cuts nothing off, so that nobody would know. `fade`: over so many
 * points it fades out there. A row tells enough if it begins before their midst, and loses more than its rim to them.
 */
export function hidesMore(
  owner: Component,
  { max, view }: ScrollAxis,
  sideways: boolean,
  fade: number,
): boolean {
  if (max <= TELLING) return false
  const [place, size] = sideways ? (['x', 'width'] as const) : (['y', 'height'] as const)
  const [inner, outer] = fade ? [view - fade / 2, view - fade / 4] : [view - TELLING, view + TELLING]
  // The edge may fall between two lines of a long text.
  const isCutOff = (child: UIObject): boolean =>
    child.shown && child[size] <= view && child[place] < inner && child[place] + child[size] > outer
  for (let at = 0; at < owner.numChildren; at++) if (isCutOff(owner.getChildAt(at)!)) return false
  return true
}

/** The middle; in a grid beside its middle column, where the arrow would lie on a name. */
function clearOfNames(owner: Component, edge: number): number {
  const middle = owner.width / 2
  for (let at = 0; at < owner.numChildren; at++) {
    const { shown, x, y, width, height } = owner.getChildAt(at)!
    const isBehind = shown && x < middle && x + width > middle && y < edge && y + height > edge - DEPTH
    if (isBehind && width < middle) return x + width
  }
  return middle
}

/** An arrow at the far edge of a scroll pane, above its content. It takes no taps. */
export class MoreMark extends Sprite {
  constructor(private readonly sideways: boolean) {
    super()
    this.touchable = false
    this.rotation = sideways ? -90 : 0
    for (const { points, paint } of [RIM, ARROW]) this.graphics.polygon(0, -DEPTH / 2, points, paint)
  }

  /** `fade`: over so many points the content fades out behind the arrow. */
  placeIn(owner: Component, fade: number): void {
    const { width, height } = owner
    if (this.sideways) this.pos(width - fade, height / 2)
    else this.pos(clearOfNames(owner, height - fade), height - fade)
  }
}
