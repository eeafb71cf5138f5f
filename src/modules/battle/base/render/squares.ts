import { Rectangle } from '@/engine/Rectangle'
import type { UIObject } from '@/uikit/UIObject'
import { FOOT_OFFSET } from '../map/PveMapControl'
import type { VOTowerPosition } from '../vos/VOTowerPosition'

/** The gaps between squares belong to their neighbours: no finger falls through. */
const REACH = 4

/** Lays a view exactly over a square. */
export function cover<View extends UIObject>(view: View, { x, y, width, height }: VOTowerPosition): View {
  view.displayObject.hitArea = new Rectangle(-REACH, -REACH, width + 2 * REACH, height + 2 * REACH)
  return view.setSize(width, height).setXY(x - width / 2, y - FOOT_OFFSET - height / 2)
}
