import { Container, type Matrix } from 'pixi.js'

interface Pair {
  readonly _x: number
  readonly _y: number
}

/** What the renderer keeps of a node's place. Sprites are never skewed. */
interface Placed {
  readonly localTransform: Matrix
  readonly _position: Pair
  readonly _scale: Pair
  readonly _pivot: Pair
  readonly _rotation: number
  readonly _didContainerChangeTick: number
  _didLocalTransformChangeId: number
}

/**
 * For every node that has moved the renderer reads four fractions that only a turned one needs. Nodes are of many kinds,
 * so each fraction is made anew when it is read: a fifth of all that a battle frame allocated.
 */
export function placeUnturnedFaster(): void {
  const nodes = Container.prototype
  const placeTurned = nodes.updateLocalTransform
  nodes.updateLocalTransform = function (this: Container): void {
    const node = this as unknown as Placed
    if (node._rotation) {
      placeTurned.call(this)
      return
    }
    if (node._didLocalTransformChangeId === node._didContainerChangeTick) return
    node._didLocalTransformChangeId = node._didContainerChangeTick
    const { localTransform: place, _position: position, _scale: scale, _pivot: pivot } = node
    place.a = scale._x
    place.b = place.c = 0
    place.d = scale._y
    place.tx = position._x - pivot._x * scale._x
    place.ty = position._y - pivot._y * scale._y
  }
}
