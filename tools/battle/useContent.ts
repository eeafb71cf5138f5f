import type { TableRows } from '../../content/rows'
import { packFiles } from '../../src/common/configs/packFiles'
import { XMLControl } from '../../src/common/configs/XMLControl'
import { contentRows, entriesPack } from '../tables/build'
import { useTables } from '../tables/fixture'

/** From now on the client has the game's content, and these rows too: each in place of the one with its key. */
export function useContent(own: readonly TableRows[] = []): void {
  useTables(...contentRows().map(written => without(written, own)), ...own)
  if (XMLControl.getInstance().isInitParse) return
  const before = packFiles.get
  packFiles.get = entriesPack
  XMLControl.getInstance().parse()
  packFiles.get = before
}

function without({ table, rows }: TableRows, own: readonly TableRows[]): TableRows {
  const key = Object.keys(table.columns).find(name => table.columns[name].kind === 'key')
  if (!key) return { table, rows }
  const replaced = new Set(own.flatMap(one => (one.table === table ? one.rows.map(row => row[key]) : [])))
  return { table, rows: rows.filter(row => !replaced.has(row[key])) }
}
