import { stage } from '@/engine/Stage'
import { ListBase } from '@/uikit/ListBase'
import type { UIObject } from '@/uikit/UIObject'

/**
 * Binds a row's button that decides about whom or what the row shows. Right after, the next one moves up under the finger,
 * or the same button takes the decision back; so the second half of a double tap decides nothing. Nor does a finger that
 * goes on tapping decide about the next row of a list.
 */
export function decideOnce(button: UIObject, row: UIObject, decide: () => void): void {
  button.setClick(row, () => {
    if (stage.pointer.isDoubleTap) return
    decide()
    if (row.parent instanceof ListBase) stage.pointer.forgetThing(row.displayObject)
  })
}
