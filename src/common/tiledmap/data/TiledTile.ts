/*
 * Reads one tile of a tileset: its id, picture and properties, and which of its corners have a
 * terrain.
 */
import { integerOf, type MapElement, textOf } from './element'
import { TiledImage } from './TiledImage'
import { TiledProperties } from './TiledProperties'

export class TiledTile {
  /** Within its tileset. */
  readonly id: number
  readonly rawTerrain: string
  /** Bit i: the i-th corner has a terrain. */
  readonly terrain: number
  /** As written. */
  readonly probability: string | number
  readonly properties: TiledProperties
  readonly image: TiledImage

  constructor(element: MapElement) {
    this.id = integerOf(element, 'id')
    this.rawTerrain = textOf(element, 'terrain') ?? ''
    // A part counts by being written at all, so terrain 0 sets its bit too: "0,,1," gives bits 0
    // and 2, which is 5.
    this.terrain = this.rawTerrain.split(',').reduce((mask, part, i) => (part ? mask | (1 << i) : mask), 0)
    this.probability = textOf(element, 'probability') ?? Number.NaN
    this.properties = new TiledProperties(element)
    this.image = new TiledImage(element)
  }
}
