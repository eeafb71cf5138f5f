import { STAGE, TALLEST } from '../src/engine/stageSize'
import { type MapLayer, type MapObject, type MapPicture, marker, type Tile } from '../tools/maps/map'
import { allWaters } from './grounds'

// What the maps of `maps/` are made of.

export const waters = allWaters.map(
  ({ file, water }): MapPicture => ({
    file,
    width: STAGE.width,
    height: TALLEST,
    density: 1,
    draw: async () => (await import('./art/battlefield')).water(file, water, STAGE.width, TALLEST),
  }),
)

/** Only the player's own squares take a hero, a tap and an arrow. */
export const ownSquare = marker('tower_position', 92)
export const otherSquare = marker('other_position', 92)
export const avatar = marker('player_avatar', 60)
export const liveItem = marker('live_item', 48)

/** The live item that stands for the hero whom the first battle rescues, and its place. */
export const captive = { id: 2001, x: 320, y: 474 }

/** With the middle of its foot at a spot. */
export function standing(tile: Tile, x: number, y: number, properties: MapObject['properties']): MapObject {
  const { width, height } = tile.image
  return { tile, x: x - width / 2, y: y - height, width, height, properties }
}

/** A layer that the battle reads, by its type. */
export const read = (type: string, objects: readonly MapObject[]): MapLayer => ({
  name: type,
  properties: { type },
  objects,
})
