import { expect, test } from 'vitest'
import { TiledMap } from './TiledMap'
import { TiledObject } from './TiledObject'
import { TiledTileLayer } from './TiledTileLayer'

/** As the editor's files come in, with the layers mixed. */
const map = new TiledMap({
  version: '1.4',
  width: '3',
  height: '2',
  tilewidth: '64',
  tileheight: '32',
  backgroundcolor: '#102030',
  properties: [{ property: [{ name: 'season', value: 'spring' }] }],
  tileset: [
    {
      firstgid: '1',
      name: 'ground',
      tile: Array.from({ length: 10 }, (_, id) => ({ id: `${id}`, terrain: id === 3 ? '0,,2' : '' })),
    },
    {
      firstgid: '11',
      name: 'ground',
      tile: [
        { id: '0', properties: [{ property: [{ name: 'createKey', value: 'gate' }] }] },
        { id: '1', image: [{ source: 'map/rock.png', width: '64', height: '48' }] },
      ],
    },
  ],
  imagelayer: [{ name: 'sky' }],
  objectgroup: [{ name: 'things', opacity: '0.5' }],
  layer: [{ name: 'low' }, { name: 'high', visible: '0' }],
})

const names = (layers: readonly { name: string }[]): string => layers.map(layer => layer.name).join(' ')

test('layers stand by kind, and hidden ones can be left out', () => {
  const { layers } = map
  expect(names(layers.getAllLayers())).toBe('low high things sky')
  expect(names(layers.getVisibleLayers())).toBe('low things sky')
  expect([names(layers.getTileLayers()), names(layers.getObjectLayers())]).toEqual(['low high', 'things'])
  expect(layers.getObjectLayers()[0].opacity).toBe(0.5)
})

test('a number of the map finds the tile of the right set', () => {
  const { tilesets } = map
  const rock = tilesets.getTileset(1)!.getTiledTile(1)
  expect(tilesets.getTiledTileByGid(12)).toBe(rock)
  expect([0, 13, 2 ** 31 + 12].map(gid => tilesets.getTiledTileByGid(gid))).toEqual([
    undefined,
    undefined,
    undefined,
  ])
  expect(rock!.image).toMatchObject({ source: 'map/rock.png', width: 64, height: 48 })
  expect(tilesets.getTiledTileByCustomKey('createKey', 'gate')).toBe(tilesets.getTiledTileByGid(11))
  expect(tilesets.getTilesetByName('ground')!.firstGid).toBe(11)
  expect(tilesets.getTiledTileByGid(4)!.terrain).toBe(0b101)
})

test('a map tells of itself', () => {
  expect(`${map}`).toBe(
    'Version: 1.4, Orientation: othogonal, Width: 3, Height: 2, TileWidth: 64, TileHeight: 32, ' +
      'BackgroundColor: 1056816, Properties: (season=spring), Tilesets: 2 tilesets, Layers: 4 layers',
  )
})

test.each([
  [
    '1,2,3\r\n4,0,5',
    [
      [1, 2, 3],
      [4, 0, 5],
    ],
  ],
  ['\r\n1,2,\r\n3', [[], [1, 2], [3]]],
  ['\n1,2,\n3,4\n', [[], [1, 2], [3, 4], []]],
])('grid %j', (text, rows) => {
  expect(new TiledTileLayer({ data: [{ encoding: 'csv', __value: text }] }).data).toEqual(rows)
})

test.each([
  ['a place', { x: '12.7', y: '-3.9' }, { x: 12, y: -3, width: 0, gid: 0, shape: 0, visible: true }],
  ['hidden', { visible: '0' }, { visible: false, name: undefined }],
  ['an ellipse before all', { ellipse: [{}], polygon: [{ points: '0,0' }] }, { shape: 1, points: undefined }],
  [
    'pairs only',
    { polygon: [{ points: '0,0 10,0 10.5,5 7' }] },
    {
      shape: 2,
      points: [
        { x: 0, y: 0 },
        { x: 10, y: 0 },
        { x: 10.5, y: 5 },
      ],
    },
  ],
  [
    'a line',
    { polyline: [{ points: '0,0 -4,2' }] },
    {
      shape: 3,
      points: [
        { x: 0, y: 0 },
        { x: -4, y: 2 },
      ],
    },
  ],
])('object: %s', (_, element, expected) => {
  expect(new TiledObject(element)).toMatchObject(expected)
})
