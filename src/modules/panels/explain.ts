import { boxIn } from '@/common/scene/boxIn'
import { pointAt } from '@/common/scene/pointAt'
import { PopPlace, popViewPlace } from '@/common/scene/popViewPlace'
import { UI_ItemBattleSpeedTip } from '@/guicode/viewuicode/basic_component'
import { root } from '@/uikit/root'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'

/** The bubble is made for sentences of this height. */
const LONGEST_INFO = 112

const tip = single(() => UI_ItemBattleSpeedTip.createInstance())

/** A bubble above a thing, until the next tap. */
export function explain(thing: UIObject, text: string): void {
  const bubble = tip()
  const box = boxIn(root, thing)
  bubble.m_txt_info.text = text
  bubble.height = bubble.designHeight - (LONGEST_INFO - bubble.m_txt_info.height)
  bubble.setClick(bubble, () => root.hidePopup(bubble))
  root.showPopup(bubble, ...popViewPlace(PopPlace.above, box, bubble, root))
  pointAt(bubble, box)
}
