import { type MapPicture, type MapSource, marker, tile } from './map'

const picture = (name: string, width: number, height: number): MapPicture => ({
  file: `map/${name}.png`,
  width,
  height,
  density: 1,
  draw: () => Promise.reject(new Error('Nobody looks at it.')),
})

const tree = tile(picture('tree', 64, 48))
const chest = tile(picture('chest', 50, 25))
const box = { x: 20, y: 250, width: 100, height: 50 }

/** For tests: a map with one layer of each kind. */
export const smallMap: MapSource = {
  columns: 3,
  rows: 2,
  tileWidth: 64,
  tileHeight: 32,
  layers: [
    { name: 'clouds', image: picture('clouds', 192, 64) },
    {
      name: 'things',
      objects: [
        { ...box, name: 'chest', tile: chest },
        { ...box, tile: chest, properties: { flipX: 1 } },
        { ...box, name: '7', tile: marker('tower_position', 50, 25), properties: { camp: 2 } },
        { x: 10, y: 20, line: [0, 0, 64, 0, 64, 32] },
      ],
    },
    { name: 'wood', tiles: { t: tree }, grid: ['   ', 't t'] },
  ],
}
