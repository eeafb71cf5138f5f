import { childrenOf, integerOf, type MapElement, textOf } from './element'
import { TiledImageLayer } from './TiledImageLayer'
import { TiledLayers } from './TiledLayers'
import { TiledObjectLayer } from './TiledObjectLayer'
import { TiledProperties } from './TiledProperties'
import { TiledTileLayer } from './TiledTileLayer'
import { TiledTileset } from './TiledTileset'
import { TiledTilesets } from './TiledTilesets'

const WHITE = 0xffffff

/** A map as its author drew it. What its layers and objects mean is for the reader to say. */
export class TiledMap {
  readonly version: string
  readonly orientation: string
  /** In tiles. */
  readonly width: number
  readonly height: number
  /** In pixels. */
  readonly tileWidth: number
  readonly tileHeight: number
  readonly backgroundColor: number
  readonly properties: TiledProperties
  readonly tilesets: TiledTilesets
  /** By kind: tiles, objects, pictures; each kind in the document's order. */
  readonly layers = new TiledLayers()

  constructor(element: MapElement) {
    this.version = textOf(element, 'version') ?? '?'
    this.orientation = textOf(element, 'orientation') ?? 'othogonal'
    this.width = integerOf(element, 'width')
    this.height = integerOf(element, 'height')
    this.tileWidth = integerOf(element, 'tilewidth')
    this.tileHeight = integerOf(element, 'tileheight')
    this.backgroundColor = colourOf(textOf(element, 'backgroundcolor'))
    this.properties = new TiledProperties(element)
    this.tilesets = new TiledTilesets(childrenOf(element, 'tileset').map(one => new TiledTileset(one)))
    for (const one of childrenOf(element, 'layer')) this.layers.addLayer(new TiledTileLayer(one))
    for (const one of childrenOf(element, 'objectgroup')) this.layers.addLayer(new TiledObjectLayer(one))
    for (const one of childrenOf(element, 'imagelayer')) this.layers.addLayer(new TiledImageLayer(one))
  }

  toString(): string {
    return [
      `Version: ${this.version}`,
      `Orientation: ${this.orientation}`,
      `Width: ${this.width}`,
      `Height: ${this.height}`,
      `TileWidth: ${this.tileWidth}`,
      `TileHeight: ${this.tileHeight}`,
      `BackgroundColor: ${this.backgroundColor}`,
      `Properties: ${this.properties}`,
      `Tilesets: ${this.tilesets}`,
      `Layers: ${this.layers}`,
    ].join(', ')
  }
}

/** "#rrggbb" as a number; an opacity in front of it doesn't count. */
const colourOf = (text: string | undefined): number =>
  text ? Number.parseInt(text.replace('#', ''), 16) & WHITE : WHITE
