import type { TableRows } from '../../content/rows'
import { words } from '../../content/words'
import type { Column } from '../../src/staticdata/columns'
import { cellOf } from './cells'

type Block = Record<string, readonly unknown[]>

/** Everything written, as the blocks of the tables' pack. All that is wrong with it is said at once. */
export function blocksOf(written: readonly TableRows[]) {
  const blocks: Record<string, Block> = {}
  const faults: string[] = []
  for (const { table, rows } of written) {
    blocks[table.block] ??= {}
    const block = blocks[table.block]
    const columns = Object.entries(table.columns)
    const keyColumn = columns.find(([, { kind }]) => kind === 'key')?.[0]
    for (const row of rows) {
      const key = String(keyColumn ? row[keyColumn] : Object.keys(block).length + 1)
      const fault = (what: string) => faults.push(`${table.block}, row ${key}: ${what}`)
      if (Object.hasOwn(block, key)) fault('stands there twice')
      for (const name of Object.keys(row)) if (!(name in table.columns)) fault(`there is no column ${name}`)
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

/** Every word key that stands in a value, also inside its records. */
function wordsIn({ kind, of }: Column, value: any): readonly string[] {
  if (!value) return []
  if (kind === 'word') return [value]
  if (kind === 'words') return value
  const fields = Object.entries(of?.fields ?? {}).filter(([, field]) => field.kind === 'word')
  return fields.flatMap(([name]) => [value].flat().map(record => record[name])).filter(Boolean)
}
