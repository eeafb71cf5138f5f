/*
 * Holds a layer's `object` children as TiledObjects in document order; without any such child the
 * list is empty.
 */
import { childrenOf, type MapElement } from './element'
import { TiledLayer } from './TiledLayer'
import { TiledObject } from './TiledObject'

export class TiledObjectLayer extends TiledLayer {
  readonly objects: readonly TiledObject[]

  constructor(element: MapElement) {
    super(element)
    this.objects = childrenOf(element, 'object').map(object => new TiledObject(object))
  }
}
