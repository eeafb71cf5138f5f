import type { Component } from '@/uikit/Component'
import type { ListBase } from '@/uikit/ListBase'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { spareHeight } from './fitToScreen'

/** What an empty list shows: a picture and its word. */
const EMPTY = 340

/**
 * Makes a dialog as high as the rows of its list need, at most as high as it was designed, or `most`, and by so much higher as
 * a long phone is. An empty one keeps room for its word, or for the wait. One with tabs is never lower than `least`, so that
 * they stay under the finger.
 */
export function fitToList(view: Component, list: ListBase, most = view.designHeight, least = 0): void {
  const around = view.height - list.height
  const needed = around + (list.itemCount ? list.scrollPane!.contentHeight : EMPTY)
  view.height = Math.min(most + spareHeight(), Math.max(least, needed))
  DisplayUtils.centerGObjectByStage(view)
}
