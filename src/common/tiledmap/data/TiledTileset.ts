import { childrenOf, integerOf, type MapElement, textOf } from './element'
import { TiledImage } from './TiledImage'
import { TiledProperties } from './TiledProperties'
import { TiledTile } from './TiledTile'

/** Tiles, each with a picture of its own. Terrain types, offsets and the set's own properties aren't read. */
export class TiledTileset {
  /** Number of tile 0 in the whole map. */
  readonly firstGid: number
  readonly name: string
  readonly tileWidth: number
  readonly tileHeight: number
  readonly spacing: number
  readonly margin: number
  readonly image: TiledImage
  /** By their ids. */
  readonly tiles = new Map<number, TiledTile>()
  readonly terrain: readonly unknown[] = []
  readonly tileOffset = undefined
  readonly properties = new TiledProperties()

  constructor(element: MapElement) {
    this.firstGid = integerOf(element, 'firstgid')
    this.name = textOf(element, 'name') ?? ''
    this.tileWidth = integerOf(element, 'tilewidth')
    this.tileHeight = integerOf(element, 'tileheight')
    this.spacing = integerOf(element, 'spacing')
    this.margin = integerOf(element, 'margin')
    this.image = new TiledImage(element)
    for (const child of childrenOf(element, 'tile')) {
      const tile = new TiledTile(child)
      this.tiles.set(tile.id, tile)
    }
  }

  getTiledTile(id: number): TiledTile | undefined {
    return this.tiles.get(id)
  }

  /** The first tile whose property has this value. */
  getTiledTileByCustomKey(name: string, value: string): TiledTile | undefined {
    for (const tile of this.tiles.values()) if (tile.properties.get(name) === value) return tile
    return undefined
  }
}
