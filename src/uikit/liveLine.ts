import type { LineEntry } from './format'
import type { UIObject } from './UIObject'

const SHARE_BEFORE = { start: 0, center: 0.5, end: 1 }

/**
 * Places the children of a line side by side as wide (or high) as they are now, without the hidden ones.
 * `grown` is how much the component has grown along the line since its design.
 */
export function layLine(line: LineEntry, children: readonly UIObject[], grown: number): void {
  const [along, size] = line.direction === 'row' ? (['x', 'width'] as const) : (['y', 'height'] as const)
  let length = -line.gap
  for (const index of line.children) if (children[index].shown) length += children[index][size] + line.gap
  const start = line.span[0] + (line.follow?.[0] ?? 0) * grown
  const room = line.span[1] + (line.follow?.[1] ?? 0) * grown
  let at = start + (room - length) * SHARE_BEFORE[line.align]
  for (const index of line.children) {
    const child = children[index]
    if (!child.shown) continue
    child[along] = at
    at += child[size] + line.gap
  }
}
