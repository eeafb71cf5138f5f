import type { Drop } from '../src/modules/item_datas/itemKinds'
import { DropTableData } from '../src/staticdata/items'
import { type RowOf, rows, type TableRows } from './rows'

/** One thing that a draw may bring. */
export interface Chance {
  readonly weight: number
  /** A reward, or the id of another drop row. Without it the draw is a blank. */
  readonly gives?: Drop | number
  /** The reward's number is anything from its own up to this. */
  readonly upTo?: number
}

/** A drop row, and how the server rolls it. With `exclusive`, no chance comes twice. */
export interface DropRule extends RowOf<typeof DropTableData.columns> {
  /** What comes every time. */
  readonly sure?: readonly Drop[]
  readonly pool?: readonly Chance[]
  /** How often the pool is drawn from; once, unless it is named. */
  readonly draws?: number
}

/** One row of several that come together. */
export type Share = Omit<DropRule, 'id'>

/** A row for each share, from an id on, and one that brings them all. */
export function together(id: number, shares: readonly Share[], firstShare = id + 1): DropRule[] {
  const rules = shares.map((share, at) => ({ ...share, id: firstShare + at }))
  const dropgroup = rules.map(rule => rule.id)
  const pool = dropgroup.map(gives => ({ weight: 1, gives }))
  return [{ id, dropgroup, pool, draws: pool.length, exclusive: true }, ...rules]
}

/** Drop rows with their odds. Unless a row says what it shows, it shows all the rewards that it names. */
export function drops(rules: readonly DropRule[]): TableRows {
  const shown = rules.map(({ sure = [], pool = [], draws: _, ...row }) => ({
    showDropItemList: [...sure, ...pool.flatMap(({ gives }) => (typeof gives === 'object' ? gives : []))],
    ...row,
  }))
  return { ...rows(DropTableData, shown), rules }
}
