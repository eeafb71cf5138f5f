import { stage } from '@/engine/Stage'
import type { UIObject } from '@/uikit/UIObject'

/**
 * Binds a row's button that decides about whom or what the row shows. Right after, the next one moves up under the finger, or the
 * same button takes the decision back; so the second half of a double tap decides nothing.
 */
export function decideOnce(button: UIObject, row: UIObject, decide: () => void): void {
  button.setClick(row, () => stage.pointer.isDoubleTap || decide())
}
