import { hitTest } from '@/engine/hitTest'
import { Point } from '@/engine/Point'
import { Rectangle } from '@/engine/Rectangle'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { Button } from '@/uikit/Button'
import { UIObject } from '@/uikit/UIObject'
import { DisplayUtils } from '@/utils/DisplayUtils'

// What steps point at.

function findShown(within: Sprite, fits: (sprite: Sprite) => boolean): Sprite | undefined {
  for (const child of within.children) {
    const found = child.visible && (fits(child) ? child : findShown(child, fits))
    if (found) return found
  }
  return undefined
}

/** "view-button" is the first "button" inside the first "view". What is hidden is no target. */
export function findTarget(path = '', byTooltips = false): Sprite | undefined {
  let at: Sprite | undefined = path ? stage : undefined
  for (const part of path.split('-'))
    at &&= findShown(
      at,
      sprite => sprite.name === part || (byTooltips && objectOf(sprite)?.tooltips === part),
    )
  return at
}

export const objectOf = ({ owner }: Sprite): UIObject | undefined =>
  owner instanceof UIObject ? owner : undefined

/** In the guide layer's space. */
export function rectOf(target: Sprite): Rectangle {
  const object = objectOf(target)
  return object
    ? DisplayUtils.localToGlobalRectFromGObject(object, new Rectangle())
    : DisplayUtils.getGlobalsRectangle(target, new Rectangle(0, 0, target.width, target.height))
}

export const centreOf = ({ x, y, width, height }: Rectangle): Point =>
  new Point(x + width / 2, y + height / 2)

/** Whether a tap on its middle would reach it, were it not for the guide's own mask. */
export function isReachable(target: Sprite, mask: Sprite): boolean {
  const { x, y } = target.localToGlobal(new Point(target.width / 2, target.height / 2))
  mask.touchable = false
  const hit = hitTest(stage, x, y)
  mask.touchable = true
  return isPartOf(target, hit)
}

/** A tap on it would change nothing: the player is there already. */
export function isOpenTab(target: Sprite): boolean {
  const button = objectOf(target)
  return button instanceof Button && button.mode === 'radio' && button.selected
}

export function isPartOf(target: Sprite, part: Sprite | undefined): boolean {
  let at = part
  while (at && at !== target) at = at.parent
  return !!at
}
