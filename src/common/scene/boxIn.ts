import { Point } from '@/engine/Point'
import type { UIObject } from '@/uikit/UIObject'
import type { Box } from './popViewPlace'

/** Where a thing lies, in the points of a layer. */
export function boxIn(layer: UIObject, thing: UIObject): Box {
  const { x, y } = layer.displayObject.globalToLocal(thing.displayObject.localToGlobal(new Point()))
  return { x, y, width: thing.width, height: thing.height }
}
