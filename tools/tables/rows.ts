import type { TableRows } from '../../content/rows'
import { cellOf } from './cells'

type Block = Record<string, readonly unknown[]>

/** Everything written, as the blocks of the tables' pack. All that is wrong with it is said at once. */
export function blocksOf(written: readonly TableRows[], words: Readonly<Record<string, unknown>>) {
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
        for (const word of wordsIn(column.kind, row[name]))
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

function wordsIn(kind: string, value: unknown): readonly string[] {
  if (!value || (kind !== 'word' && kind !== 'words')) return []
  return kind === 'word' ? [value as string] : (value as string[])
}
