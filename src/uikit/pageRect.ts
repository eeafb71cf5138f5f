import { browser } from '@/engine/browser'
import { Point } from '@/engine/Point'
import { Rectangle } from '@/engine/Rectangle'
import { stage } from '@/engine/Stage'
import type { UIObject } from './UIObject'

/** Where an object lies on the page, in page pixels: whatever a host puts there covers it exactly. */
export function pageRect({ displayObject, width, height }: UIObject): Rectangle {
  const scale = stage.pageScale
  const start = displayObject.localToGlobal(new Point(0, 0))
  const end = displayObject.localToGlobal(new Point(width, height))
  const { left, top } = browser.covered
  return new Rectangle(
    left + start.x * scale,
    top + start.y * scale,
    (end.x - start.x) * scale,
    (end.y - start.y) * scale,
  )
}
