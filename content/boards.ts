import type { Look } from './art/battlefield'
import { PINE_BOARD, PINE_BOARD_EXCHANGE } from './looks'

/** A map skin: the player's island in other colours, with other things on it. */
interface Board {
  readonly id: number
  readonly name: string
  readonly quality: number
  /** Sells it for diamonds. */
  readonly exchange: number
  readonly look: Look
  /** The first is also the item's picture. */
  readonly things: readonly [string, string, string, string, string]
}

// biome-ignore format: an entry in three lines
export const boards: readonly Board[] = [
  { id: PINE_BOARD, name: 'pine', quality: 3, exchange: PINE_BOARD_EXCHANGE,
    look: { grass: ['#6fc49a', '#3c9470'], way: '#d9c39a', soil: '#6b4a34' },
    things: ['evergreen-tree', 'mushroom', 'wood', 'chestnut', 'evergreen-tree'] },
  { id: 625_901, name: 'desert', quality: 2, exchange: 825_901,
    look: { grass: ['#f7d98a', '#e0ad58'], way: '#fbeccb', soil: '#b0703a' },
    things: ['cactus', 'bone', 'rock', 'amphora', 'palm-tree'] },
  { id: 625_902, name: 'snow', quality: 3, exchange: 825_902,
    look: { grass: ['#dcefff', '#a3c9ee'], way: '#f4f8ff', soil: '#6f86b3' },
    things: ['snowman', 'snowflake', 'ice', 'sled', 'christmas-tree'] },
  { id: 625_903, name: 'blossom', quality: 4, exchange: 825_903,
    look: { grass: ['#ffcfe0', '#ee9ab9'], way: '#fdeed8', soil: '#9a5a58' },
    things: ['cherry-blossom', 'tulip', 'butterfly', 'red-paper-lantern', 'shinto-shrine'] },
]

export const boardPicture = (name: string): string => `map/${name}.png`
