import { tweens } from '@/engine/Tweens'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'

const MS = 3000

/** Runs over a long track once, so that the player sees how far it goes. A finger on the list ends it. */
export function takeFirstLook(list: UIList, turnBack: () => void): void {
  const pane = list.scrollPane!
  pane.scrollToBottom()
  const { scrollY } = pane
  pane.scrollToTop()
  list.displayObject.once('mousedown', pane, endFirstLook, [list])
  tweens.to(pane, { scrollY }, MS, 'cubicInOut', turnBack)
}

export const endFirstLook = (list: UIList): void => tweens.clearAll(list.scrollPane)
