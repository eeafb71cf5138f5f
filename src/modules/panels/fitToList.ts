import type { Component } from '@/uikit/Component'
import type { ListBase } from '@/uikit/ListBase'
import { DisplayUtils } from '@/utils/DisplayUtils'

/**
 * Makes a dialog as high as the rows of its list need, at most as high as it was designed. An empty one keeps room for its
 * word.
 */
export function fitToList(view: Component, list: ListBase, most = view.designHeight): void {
  const around = view.height - list.height
  const needed = list.itemCount ? around + list.scrollPane!.contentHeight : view.designHeight
  view.height = Math.min(most, needed)
  DisplayUtils.centerGObjectByStage(view)
}
