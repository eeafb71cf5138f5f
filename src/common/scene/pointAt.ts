import type { Component } from '@/uikit/Component'
import type { Box } from './popViewPlace'

/** So near to the ends of a bubble its corners are round, and bear no pointer. */
const CORNER = 54

/**
 * Shows the pointer of a bubble that reaches what was tapped, and puts it there. A bubble that lies on the thing has none.
 */
export function pointAt(bubble: Component, { x, y, width, height }: Box): void {
  const at = Math.max(CORNER, Math.min(x + width / 2 - bubble.x, bubble.width - CORNER))
  const reaching = {
    points_up: bubble.y >= y + height - 1,
    points_down: bubble.y + bubble.height <= y + 1,
  }
  for (const [name, reaches] of Object.entries(reaching)) {
    const pointer = bubble.getChild(name)
    if (!pointer) continue
    pointer.visible = reaches
    pointer.x = at - pointer.width / 2
  }
}
