import type { TextSprite } from '@/engine/TextSprite'
import { Component } from '@/uikit/Component'
import { GraphHolder } from '@/uikit/GraphHolder'
import { Group } from '@/uikit/Group'
import { ImageView } from '@/uikit/ImageView'
import { TextField } from '@/uikit/TextField'
import type { UIObject } from '@/uikit/UIObject'

/** Badges may stand on a view's edge; what lies further out is out of place. */
const OUTSIDE = 0.6

/** What is wrong with a view as it stands: texts cut off, children outside. */
export function troublesOf(view: Component): string[] {
  return [...textsCutOff(view, view.name), ...childrenOutside(view)]
}

function* seen(view: Component): Generator<UIObject> {
  for (let i = 0; i < view.numChildren; i++) {
    const child = view.getChildAt(i)!
    if (child.shown && child.alpha) yield child
  }
}

/** All that a view says. */
export function* textsIn(view: Component): Generator<string> {
  for (const child of seen(view))
    if (child instanceof Component) yield* textsIn(child)
    else if (child instanceof TextField) yield String(child.text)
}

function* textsCutOff(view: Component, path: string): Generator<string> {
  for (const child of seen(view)) {
    const name = [path, child.name].filter(Boolean).join('.')
    if (child instanceof Component) yield* textsCutOff(child, name)
    if (!(child instanceof TextField) || child.text === '') continue
    const { textWidth, textHeight, width, height } = child.displayObject as TextSprite
    if (textWidth > width + 1 || textHeight > height + 1)
      yield `text ${name} is cut off at ${Math.round(width)} x ${Math.round(height)}: "${child.text}"`
  }
}

/** Decoration may reach beyond a view. What is to be read or tapped may not. */
function* childrenOutside(view: Component): Generator<string> {
  if (view.scrollPane) return
  for (const child of seen(view)) {
    if (child instanceof ImageView || child instanceof GraphHolder || child instanceof Group) continue
    const { x, y, width, height } = child
    const inX = Math.min(x + width, view.width) - Math.max(x, 0)
    const inY = Math.min(y + height, view.height) - Math.max(y, 0)
    if (inX < width * (1 - OUTSIDE) || inY < height * (1 - OUTSIDE))
      yield `${child.name || child.constructor.name} lies outside, at ${Math.round(x)}, ${Math.round(y)}`
  }
}
