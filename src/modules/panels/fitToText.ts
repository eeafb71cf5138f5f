import type { Component } from '@/uikit/Component'
import type { TextField } from '@/uikit/TextField'
import { DisplayUtils } from '@/utils/DisplayUtils'

/**
 * Makes a dialog as high as its words need, at most as high as it was designed. `room` is what they have there: a box in
 * which they scroll, or a height; unless given, the text's own.
 */
export function fitToText(view: Component, text: TextField, room: { readonly height: number } = text): void {
  view.height = view.designHeight
  view.height -= Math.max(0, room.height - Math.ceil(text.textHeight))
  DisplayUtils.centerGObjectByStage(view)
}
