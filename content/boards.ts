import { ACHIEVEMENT_POINTS } from '../src/modules/task/taskKinds'
import type { Look } from './art/battlefield'
import { itemIcon } from './items'
import { HONOUR_BOARD, PINE_BOARD, PINE_BOARD_EXCHANGE } from './looks'
import type { WordKey } from './words'

/** A map skin: the player's island in other colours, with other things on it. */
interface Board {
  readonly id: number
  readonly name: string
  readonly quality: number
  /** How it is had. One that is won carries the picture of what it is won with, and says how. */
  readonly from:
    | { readonly exchange: number }
    | { readonly product: number; readonly money: number }
    | { readonly tag: string; readonly word: WordKey }
  readonly look: Look
  /** The first also stands on the item's picture. */
  readonly things: readonly [string, string, string, string, string]
}

// biome-ignore format: an entry in three lines
export const boards: readonly Board[] = [
  { id: PINE_BOARD, name: 'pine', quality: 3, from: { exchange: PINE_BOARD_EXCHANGE },
    look: { grass: ['#6fc49a', '#3c9470'], way: '#d9c39a', soil: '#6b4a34', mark: 'evergreen-tree' },
    things: ['evergreen-tree', 'mushroom', 'wood', 'chestnut', 'evergreen-tree'] },
  { id: 625901, name: 'desert', quality: 2, from: { exchange: 825901 },
    look: { grass: ['#f7d98a', '#e0ad58'], way: '#fbeccb', soil: '#b0703a', mark: 'cactus' },
    things: ['cactus', 'bone', 'rock', 'amphora', 'palm-tree'] },
  { id: 625902, name: 'snow', quality: 3, from: { exchange: 825902 },
    look: { grass: ['#dcefff', '#a3c9ee'], way: '#cfdef4', soil: '#6f86b3', mark: 'snowflake' },
    things: ['snowman', 'snowflake', 'ice', 'sled', 'christmas-tree'] },
  { id: 625903, name: 'blossom', quality: 4, from: { exchange: 825903 },
    look: { grass: ['#ffcfe0', '#ee9ab9'], way: '#fdeed8', soil: '#9a5a58', mark: 'cherry-blossom' },
    things: ['cherry-blossom', 'tulip', 'butterfly', 'red-paper-lantern', 'shinto-shrine'] },
  { id: 625904, name: 'volcano', quality: 4, from: { product: 825904, money: 1200 },
    look: { grass: ['#ea9468', '#a64a48'], way: '#ffd9a0', soil: '#4f2c30', mark: 'fire' },
    things: ['volcano', 'lizard', 'rock', 'bone', 'fire'] },
  { id: HONOUR_BOARD, name: 'honour', quality: 5, from: { tag: itemIcon(ACHIEVEMENT_POINTS), word: 'board_honour_way' },
    look: { grass: ['#d5c4f7', '#a488dd'], way: '#fff0c9', soil: '#64508f', mark: 'crown' },
    things: ['classical-building', 'crown', 'amphora', 'sports-medal', 'trophy'] },
]

/** What a board costs that is sold, in diamonds. */
export const boardPrice = (quality: number): number => 100 * quality

export const boardPicture = (name: string): string => `map/${name}.png`
/** The same, small, for whoever chooses one. */
export const boardPreview = (name: string): string => `ui/icon/board/${name}.png`
