import type { Role } from '../../server/roles'
import type { Player } from './Player'

/** One board's line in `tests/drawBoards.test.ts`. A file in `tests/draws/` exports a list of these. */
export interface DrawBoard {
  readonly clientType: number
  /** The names of what is tapped on the way from home to its page; for an event of the hub nothing. */
  readonly way?: readonly string[]
  /** The name of its page's view. */
  readonly page: string
  /** The item that draws are paid with, and what the first draw of a round costs. */
  readonly coin: number
  readonly price: number
  /** What has to happen on the server first. The event runs by then, in a new round. */
  arrange?(role: Role): void
  /** Makes the open page ready for its first draw: starts the floor, chooses the wish. */
  prepare?(game: Player): Promise<void>
  /** What is tapped for one draw. */
  readonly single: string
  /** What is tapped, in turn, for several at once. */
  readonly multiple?: readonly string[]
  /** What shows when coins are lacking, if more than a hint. */
  readonly lacking?: string
}
