import type { ListBase } from '@/uikit/ListBase'
import type { UIObject } from '@/uikit/UIObject'

/** Somebody stands at the foot of a list, as long as its rows leave them room. */
export function standBelow(figure: UIObject, list: ListBase): void {
  figure.visible = list.itemCount > 0 && list.scrollPane!.contentHeight + figure.height <= list.height
}
