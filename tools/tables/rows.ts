import type { TableClass, TableRows } from '../../content/rows'
import { words } from '../../content/words'
import type { Column } from '../../src/staticdata/columns'
import { cellOf } from './cells'
import { secondUses, type Use } from './secondUses'

type Block = Record<string, readonly unknown[]>

/** Everything written, as the blocks of the tables' pack. All that is wrong with it is said at once. */
export function blocksOf(written: readonly TableRows[]) {
  const blocks: Record<string, Block> = {}
  const faults = sharedKeys(written)
  for (const { table, rows } of written) {
    blocks[table.block] ??= {}
    const block = blocks[table.block]
    const columns = Object.entries(table.columns)
    const keyColumn = keyColumnOf(table)
    /** Misspelt columns: each is told once, with the first row that has it. */
    const unknown = new Set<string>()
    for (const row of rows) {
      const key = String(keyColumn ? row[keyColumn] : Object.keys(block).length + 1)
      const fault = (what: string) => faults.push(`${table.block}, row ${key}: ${what}`)
      for (const name of Object.keys(row)) {
        if (name in table.columns || unknown.has(name)) continue
        unknown.add(name)
        fault(`there is no column ${name}`)
      }
      block[key] = columns.map(([name, column]) => {
        for (const word of wordsIn(column, row[name]))
          if (!(word in words)) fault(`${name} needs the word "${word}"`)
        try {
          return cellOf(column, row[name])
        } catch (error) {
          return fault(`${name} ${(error as Error).message}`)
        }
      })
    }
  }
  return { blocks, faults }
}

const keyColumnOf = ({ columns }: TableClass): string | undefined =>
  Object.keys(columns).find(name => columns[name].kind === 'key')

/** The faults of rows that would take each other's place. */
function sharedKeys(written: readonly TableRows[]): string[] {
  const uses: Record<string, Use[]> = {}
  for (const { table, rows, filesOf } of written) {
    const keyColumn = keyColumnOf(table)
    if (!keyColumn) continue
    uses[table.block] ??= []
    for (const { [keyColumn]: key } of rows as readonly Readonly<Record<string, number | string>>[])
      uses[table.block].push([key, () => filesOf?.(key).join(' and ') ?? 'in the same list'])
  }
  return Object.entries(uses).flatMap(([block, ids]) => secondUses(`rows of ${block} have the key`, ids))
}

/** Every word key that stands in a value, also inside its records. */
function wordsIn({ kind, of }: Column, value: any): readonly string[] {
  if (!value) return []
  if (kind === 'word') return [value]
  if (kind === 'words') return value
  const fields = Object.entries(of?.fields ?? {}).filter(([, field]) => field.kind === 'word')
  return fields.flatMap(([name]) => [value].flat().map(record => record[name])).filter(Boolean)
}
