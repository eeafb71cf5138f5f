import type { ListBase } from '@/uikit/ListBase'
import type { UIObject } from '@/uikit/UIObject'

/** So much larger they stand where the rows leave much room. */
const LARGEST = 1.5

/** Somebody stands at the foot of a list, as long as its rows leave them room. */
export function standBelow(figure: UIObject, list: ListBase): void {
  const room = figure.y + figure.height - list.y - list.scrollPane!.contentHeight
  figure.visible = list.itemCount > 0 && room >= figure.height
  // A third of the room stays free above their head.
  figure.pivot(0.5, 1).scale(Math.min(LARGEST, Math.max(1, room / figure.height / 1.5)))
}
