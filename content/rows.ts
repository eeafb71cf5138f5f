import type { Column, Columns, ValueOf } from '../src/staticdata/columns'
import type { RowClass } from '../src/staticdata/table'
import type { WordKey } from './words'

/** The rows of a table as they are written in `content/tables/`. */
export interface TableRows {
  readonly table: TableClass
  readonly rows: readonly Readonly<Record<string, unknown>>[]
  /** What only the server knows of them. */
  readonly rules?: readonly object[]
  /** Tells in which files a row is declared, by its key. */
  readonly filesOf?: (key: number | string) => readonly string[]
}

export type TableClass = RowClass & { readonly block: string; readonly columns: Columns }

/** What is written for a column: word keys must exist, and a record names only the fields that matter. */
type Written<C> =
  C extends Column<infer Value, infer Kind>
    ? Kind extends 'word'
      ? WordKey | ''
      : Kind extends 'words'
        ? readonly WordKey[]
        : Kind extends 'list'
          ? readonly Partial<Value extends readonly (infer Cell)[] ? Cell : never>[]
          : Kind extends 'one'
            ? Partial<Value>
            : ValueOf<C>
    : never

type KeysOf<C> = { [Name in keyof C]: C[Name] extends Column<any, 'key'> ? Name : never }[keyof C]

/** A row names its key, if the table has one, and the columns that matter. */
export type RowOf<C> = { readonly [Name in KeysOf<C>]: ValueOf<C[Name]> } & {
  readonly [Name in Exclude<keyof C, KeysOf<C>>]?: Written<C[Name]>
}

/**
 * Rows of one table: `export const gold = rows(ItemTableData, [{ id: 20, name_word: 'item_gold' }])`.
 * Several files may bring rows of the same table. Rows without a key keep the order in which they are written.
 */
export function rows<C extends Columns>(
  table: RowClass & { readonly block: string; readonly columns: C },
  written: readonly RowOf<C>[],
): TableRows & { readonly rows: readonly RowOf<C>[] } {
  return { table, rows: written }
}

/** The row that was written under an id. */
export const rowIn = <Row extends { readonly id: number }>(
  { rows }: { readonly rows: readonly Row[] },
  id: number,
): Row => rows.find(row => row.id === id)!

/** So many of an item, as a reward, a cost or a thing to show. */
export const item = (dropID: number, dropNum = 1) => ({ dropType: 1, dropID, dropNum })
