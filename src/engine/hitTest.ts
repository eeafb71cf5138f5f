import { Point } from './Point'
import type { Sprite } from './Sprite'

const scratch = new Point()

const isHeard = (sprite: Sprite): boolean => sprite.hasListener('click') || sprite.hasListener('mousedown')

/**
 * The topmost sprite that takes a hit at a point of the parent's space; inner sprites stand for the one that
 * uses them, unless somebody listens to them.
 */
export function hitTest(sprite: Sprite, parentX: number, parentY: number): Sprite | undefined {
  if (!sprite.visible || !sprite.touchable) return undefined
  const { x, y } = sprite.fromParent(scratch.set(parentX, parentY))
  if (sprite.hitArea && !sprite.hitArea.contains(x, y)) return undefined
  const inBox = x >= 0 && y >= 0 && x < sprite.width && y < sprite.height
  if (sprite.clip && !inBox) return undefined
  const children = sprite.drawOrder
  for (let at = children.length - 1; at >= 0; at--) {
    const hit = hitTest(children[at], x, y)
    if (hit) return hit === children[at] && hit.inner && !isHeard(hit) ? sprite : hit
  }
  if (sprite.passThrough || !(sprite.hitArea || inBox)) return undefined
  return sprite.quiet && !isHeard(sprite) ? undefined : sprite
}
