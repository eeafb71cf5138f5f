import { ListBase } from '@/uikit/ListBase'
import type { UIObject } from '@/uikit/UIObject'

/** Where much room is left, they are drawn up to so much larger. */
const LARGEST = 1.5

/** Somebody stands below a card or a list's rows, as long as these leave them room. */
export function standBelow(figure: UIObject, above: UIObject): void {
  const isList = above instanceof ListBase
  const end = above.y + (isList ? above.scrollPane!.contentHeight : above.height)
  const room = figure.y + figure.height - end
  // Where a list has no rows, words stand in their place.
  figure.visible = !(isList && !above.itemCount) && room >= figure.height
  // A third of the room stays free above their head.
  figure.pivot(0.5, 1).scale(Math.min(LARGEST, Math.max(1, room / figure.height / 1.5)))
}
