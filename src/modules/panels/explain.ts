import { Point } from '@/engine/Point'
import { UI_ItemBattleSpeedTip } from '@/guicode/viewuicode/basic_component'
import { root } from '@/uikit/root'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'

const tip = single(() => UI_ItemBattleSpeedTip.createInstance())

/** A bubble above a thing, until the next tap. */
export function explain(thing: UIObject, text: string): void {
  const bubble = tip()
  const { x, y } = root.displayObject.globalToLocal(thing.displayObject.localToGlobal(new Point()))
  const left = Math.min(Math.max(0, x - bubble.width / 2), root.width - bubble.width)
  bubble.m_txt_info.text = text
  bubble.setClick(bubble, () => root.hidePopup(bubble))
  root.showPopup(bubble, left, y - bubble.height - 20)
}
