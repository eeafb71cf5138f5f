import type { MapElement } from '../../src/common/tiledmap/data/element'
import type { MapLayer, MapObject, MapPicture, MapSource, Tile } from './map'

/** A map as the game reads it: a document of the Tiled editor in the form of objects. */
export function documentOf(map: MapSource): MapElement {
  const tiles = [...new Set(map.layers.flatMap(tilesOf))]
  const gidOf = (tile: Tile | undefined) => (tile ? tiles.indexOf(tile) + 1 : 0)
  const size = { width: `${map.columns}`, height: `${map.rows}` }
  const written = map.layers.map(layer => ({
    kind: 'objects' in layer ? 'objectgroup' : 'grid' in layer ? 'layer' : 'imagelayer',
    element: { name: layer.name, ...size, ...propertiesOf(layer.properties), ...contentOf(layer, gidOf) },
  }))
  const layers = (kind: string) => written.filter(layer => layer.kind === kind).map(layer => layer.element)
  return {
    version: '1.10',
    orientation: 'orthogonal',
    ...size,
    tilewidth: `${map.tileWidth}`,
    tileheight: `${map.tileHeight}`,
    tileset: [{ firstgid: '1', name: 'tiles', tile: tiles.map(tileOf) }],
    layer: layers('layer'),
    objectgroup: layers('objectgroup'),
    imagelayer: layers('imagelayer'),
  }
}

/** Every picture that the map names, once. */
export const picturesOf = ({ layers, pictures = [] }: MapSource): MapPicture[] => {
  const shown = layers.flatMap(layer =>
    'image' in layer ? [layer.image] : tilesOf(layer).map(one => one.image),
  )
  return [...new Set([...pictures, ...shown.filter(image => 'file' in image)])]
}

function tilesOf(layer: MapLayer): Tile[] {
  if ('grid' in layer) return Object.values(layer.tiles)
  return 'objects' in layer ? layer.objects.flatMap(({ tile }) => tile ?? []) : []
}

function contentOf(layer: MapLayer, gidOf: (tile: Tile | undefined) => number): MapElement {
  if ('image' in layer) return { image: [imageOf(layer.image)] }
  if ('objects' in layer) return { object: layer.objects.map(object => objectOf(object, gidOf(object.tile))) }
  const rows = layer.grid.map(row => [...row].map(letter => gidOf(layer.tiles[letter])).join(','))
  return { data: [{ encoding: 'csv', __value: rows.join('\r\n') }] }
}

/** Tiles are held by their lower left corner, everything else by the upper left one. */
function objectOf(object: MapObject, gid: number): MapElement {
  const { name, x, y, width, height, line, properties } = object
  return {
    ...(name && { name }),
    ...(gid && { gid: `${gid}` }),
    x: `${x}`,
    y: `${gid ? y + (height ?? 0) : y}`,
    ...(width && { width: `${width}` }),
    ...(height && { height: `${height}` }),
    ...(line && { polyline: [{ points: pairs(line) }] }),
    ...propertiesOf(properties),
  }
}

const pairs = (line: readonly number[]): string =>
  line.flatMap((x, at) => (at % 2 ? [] : `${x},${line[at + 1]}`)).join(' ')

const tileOf = ({ image, properties }: Tile, id: number): MapElement => ({
  id: `${id}`,
  ...propertiesOf(properties),
  image: [imageOf(image)],
})

function imageOf(image: Tile['image']): MapElement {
  const { file = '', density = 1, width, height } = image as Partial<MapPicture> & Tile['image']
  return { source: file, width: `${width * density}`, height: `${height * density}` }
}

function propertiesOf(properties: Tile['properties'] = {}): MapElement {
  const property = Object.entries(properties).map(([name, value]) => ({ name, value: `${value}` }))
  return property.length ? { properties: [{ property }] } : {}
}
