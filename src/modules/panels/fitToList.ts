import type { Component } from '@/uikit/Component'
import type { ListBase } from '@/uikit/ListBase'
import { DisplayUtils } from '@/utils/DisplayUtils'

/** What an empty list shows: a picture and its word. */
const EMPTY = 340

/**
 * Makes a dialog as high as the rows of its list need, at most as high as it was designed. An empty one keeps room for its
 * word.
 */
export function fitToList(view: Component, list: ListBase, most = view.designHeight): void {
  const around = view.height - list.height
  view.height = Math.min(most, around + (list.itemCount ? list.scrollPane!.contentHeight : EMPTY))
  DisplayUtils.centerGObjectByStage(view)
}
