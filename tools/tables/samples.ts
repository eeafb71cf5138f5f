import type { TableClass } from '../../content/rows'
import type { CellClass, Column } from '../../src/staticdata/columns'

const modules = import.meta.glob<Record<string, TableClass>>(['../../src/staticdata/*.ts', '!**/*.test.ts'], {
  eager: true,
})
/** Every table that is declared, by the name of its class. */
export const tables = Object.values(modules)
  .flatMap(module => Object.entries(module))
  .filter(([, value]) => Object.hasOwn(value, 'prototype') && 'block' in value)

/** What the column at an index is given, and how the pack has to hold it. */
function sample({ kind, of }: Column, index: number): { value: unknown; cell: unknown } {
  switch (kind) {
    case 'text':
      return { value: `t${index}`, cell: `t${index}` }
    case 'word':
      return { value: 'common_ensure', cell: 'common_ensure' }
    case 'words':
      return { value: ['common_ensure', 'common_cancel'], cell: 'common_ensure\ncommon_cancel' }
    case 'flag':
      return { value: true, cell: true }
    case 'ints':
      return { value: [index, -1], cell: `${index}\n-1` }
    case 'texts':
      return { value: [`t${index}`, 'a,b'], cell: `t${index}\na,b` }
    case 'list': {
      const record = sampleRecord(of!, index)
      return { value: [record.value, record.value], cell: `${record.cell}\n${record.cell}` }
    }
    case 'one':
      return sampleRecord(of!, index)
    default:
      return { value: index + 1, cell: index + 1 }
  }
}

function sampleRecord(of: CellClass, index: number) {
  const parts = Object.values(of.fields).map((field, i) => sample(field, index * 100 + i))
  const value = Object.fromEntries(Object.keys(of.fields).map((name, i) => [name, parts[i].value]))
  return { value, cell: parts.map(part => part.cell).join(',') }
}

/** A row with something else in every column, and the cells that the pack has to hold for it. */
export function sampleRow(table: TableClass, id: number) {
  const columns = Object.entries(table.columns)
  const given = columns.map(([, column], i) =>
    column.kind === 'key' ? { value: id, cell: id } : sample(column, i),
  )
  const row = Object.fromEntries(columns.map(([name], i) => [name, given[i].value]))
  return { row, key: String(id), cells: given.map(({ cell }) => cell) }
}
