import type { TableClass, TableRows } from '../content/rows'

// The content's tables for the server's rules, straight from their sources.

const written = Object.values(
  import.meta.glob<Record<string, TableRows>>('../content/tables/**/*.ts', { eager: true }),
).flatMap(Object.values<TableRows>)

const made = new Map<TableClass, readonly unknown[]>()

/** All rows of a table. What a row doesn't name is 0 or empty. */
export function rowsOf<Row extends object>(table: TableClass & (new () => Row)): readonly Row[] {
  if (!made.has(table)) {
    const rows = written.flatMap(each => (each.table === table ? each.rows : []))
    made.set(
      table,
      rows.map(row => Object.assign(new table(), row)),
    )
  }
  return made.get(table) as readonly Row[]
}

const rules = new Map<TableClass, readonly unknown[]>()

/** What only the server knows of a table's rows, such as the odds of drops. */
export function rulesOf<Rule>(table: TableClass): readonly Rule[] {
  if (!rules.has(table))
    rules.set(
      table,
      written.flatMap(each => (each.table === table && each.rules) || []),
    )
  return rules.get(table) as readonly Rule[]
}

const byId = new Map<TableClass, ReadonlyMap<number, unknown>>()

/** The first row with this id. */
export function rowOf<Row extends { readonly id: number }>(
  table: TableClass & (new () => Row),
  id: number,
): Row | undefined {
  if (!byId.has(table))
    byId.set(
      table,
      new Map(
        rowsOf<Row>(table)
          .toReversed()
          .map(row => [row.id, row]),
      ),
    )
  return byId.get(table)!.get(id) as Row | undefined
}
