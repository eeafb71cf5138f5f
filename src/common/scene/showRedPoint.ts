import { UI_ViewTipRedPoint } from '@/guicode/viewuicode/basic_component'
import type { Component } from '@/uikit/Component'

const NAME = 'redpoint'
/** How far the point reaches over its owner's corner. */
const OVERHANG = 8

/** Lights a red point, or that of a button or row. One that has none gets it at its upper right corner. */
export function showRedPoint(owner: Component, isLit: unknown): void {
  const own = owner instanceof UI_ViewTipRedPoint ? owner : owner.getChild<UI_ViewTipRedPoint>(NAME)
  const point = own ?? (isLit ? addPoint(owner) : undefined)
  if (!point) return
  point.c_isShow.pageIf('shown', isLit)
  // On a button, a tap on the point is one on the button. On anything else it would keep taps from what lies below.
  point.touchable = !!point.parent?.displayObject.hasListener('click')
}

function addPoint(owner: Component): UI_ViewTipRedPoint {
  const point = owner.addChild(UI_ViewTipRedPoint.createInstance())
  point.name = NAME
  return point.setXY(owner.width - point.width + OVERHANG, -OVERHANG)
}
