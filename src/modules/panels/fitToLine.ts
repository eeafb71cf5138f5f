import type { Component } from '@/uikit/Component'
import type { UIObject } from '@/uikit/UIObject'
import { DisplayUtils } from '@/utils/DisplayUtils'

/** Makes a dialog as high as what shows in the live column in which `child` stands. */
export function fitToLine(view: Component, child: UIObject): void {
  view.height += child.height - view.roomInLine(child)
  DisplayUtils.centerGObjectByStage(view)
}
