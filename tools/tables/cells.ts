import { Unread } from '../../src/staticdata/cell'
import type { CellClass, Column } from '../../src/staticdata/columns'

/** The cell that a column reads the written value from. Values that it would read otherwise throw. */
export function cellOf(column: Column, value: unknown): unknown {
  switch (column.kind) {
    case 'list':
      return linesOf((value ?? []) as readonly Written[], record => recordText(column.of!, record))
    case 'one':
      return value ? recordText(column.of!, value as Written) : emptyText(column.of!)
    case 'ints':
    case 'texts':
    case 'words':
      return linesOf((value ?? []) as readonly unknown[], String)
    default:
      return plainCell(column, value)
  }
}

type Written = Readonly<Record<string, unknown>>

function plainCell(column: Column, value: unknown): unknown {
  if (value !== undefined) {
    if (typeof value === 'number' && !Number.isFinite(value)) throw new Error(`is ${value}`)
    return value
  }
  // What JSON cannot hold, and what only stands in rows made without cells, is written as nothing said.
  const empty = column.read()
  if (column.kind === 'real') return 0
  return empty === null && column.kind !== 'optional' ? '' : empty
}

function linesOf<T>(values: readonly T[], textOf: (value: T) => string): string {
  return values
    .map(value => {
      const line = textOf(value)
      if (!line) throw new Error('has an empty line, which readers skip')
      if (line.includes('\n')) throw new Error(`has a line break in ${JSON.stringify(line)}`)
      return line
    })
    .join('\n')
}

/** A record's text: its fields between commas. What is not named is nothing: 0 or an empty text. */
function recordText(of: CellClass, record: Written): string {
  const parts = Object.entries(of.fields).map(([name, field]) => String(plainCell(field, record[name])))
  const torn = of.prototype instanceof Unread ? undefined : parts.find(part => part.includes(','))
  if (torn !== undefined) throw new Error(`has a comma in ${JSON.stringify(torn)}`)
  return parts.join(',')
}

/** The text that reads as a record made without one. */
function emptyText(of: CellClass): string {
  return Object.values(of.fields)
    .map(field => field.read())
    .map(value => (value === null || Number.isNaN(value) ? '' : String(value)))
    .join(',')
}
