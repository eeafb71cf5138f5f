import { expect, test } from 'vitest'
import { item, rows, type TableClass } from '../../content/rows'
import { useTables } from '../../tools/tables/fixture'
import { DropItem, drops, StructSkillParam } from './cells'
import { type CellClass, type Column, ints, one, texts } from './columns'
import { ShareImgTableData } from './events'
import { CSVGuideTableData } from './guide'
import { ItemTableData } from './items'
import { MiniGameSupperzzle } from './minigames'
import { CSVRollerData } from './monsters'
import { CSVPveBuffData, CSVPveBuffGroup } from './skills'

const modules = import.meta.glob<Record<string, TableClass>>(['./*.ts', '!./*.test.ts'], { eager: true })
const tables = Object.values(modules)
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

test('every column of every table is written at its place and read back under its name', () => {
  const samples = tables.map(([name, table]) => {
    const columns = Object.entries(table.columns)
    const given = columns.map(([, column], i) => sample(column, i))
    const row = Object.fromEntries(columns.map(([column], i) => [column, given[i].value]))
    const key = columns.find(([, { kind }]) => kind === 'key')?.[0]
    return { name, table, row, key: String(key ? row[key] : 1), cells: given.map(({ cell }) => cell) }
  })
  const control = useTables(...samples.map(({ table, row }) => rows(table, [row as never])))
  for (const { name, table, row, key, cells } of samples) {
    expect(control.getCSVObj(name)?.[key], name).toEqual(cells)
    const made = control.getData(table, table.block, key)
    expect(made, name).toBeInstanceOf(table)
    expect(made, name).toMatchObject(row)
  }
  expect(samples.length).toBeGreaterThan(440)
})

test.each([
  ['empty lines are skipped', ints, '3\n\n4', [3, 4]],
  ['numbers are rounded down', ints, '2.7\n-2.5\n ', [2, -3, 0]],
  ['what is no number is none', ints, 'x', [Number.NaN]],
  ['a text of line breaks is empty', texts, '\n\n', []],
  ['lines stay as they are', texts, 'a \n\nb', ['a ', 'b']],
  ['records come in order', drops, '1,20,5\n1,16,7', [item(20, 5), item(16, 7)]],
  ['whole numbers are read up to the first other sign', drops, ' 1, -2x,3.9', [item(-2, 3)]],
  [
    'missing parts are no numbers',
    one(DropItem),
    '1',
    { dropType: 1, dropID: Number.NaN, dropNum: Number.NaN },
  ],
  [
    'an empty cell still is a record',
    one(DropItem),
    '',
    { ...item(Number.NaN, Number.NaN), dropType: Number.NaN },
  ],
])('cells: %s', (_what, column, cell, value) => {
  const plain = (record: unknown) => (record instanceof DropItem ? { ...record } : record)
  const read = column.read(cell)
  expect(Array.isArray(read) ? read.map(plain) : plain(read)).toEqual(value)
})

test('a row that is made empty has a value in every column', () => {
  expect({ ...new CSVPveBuffGroup() }).toMatchObject({
    id: 0,
    animationIdVec: [],
    attributeLimit: { limit: Number.NaN },
  })
  expect({ ...new CSVRollerData() }).toMatchObject({ name: null, skillIdVec: [] })
  expect(new CSVGuideTableData().maskAlpha).toBeNull()
})

test('what is not written reads as nothing said, and a record left out as one made without a text', () => {
  useTables(
    rows(CSVPveBuffData, [{ id: 1 }, { id: 2, workTime: { paramAbs: 3 } }]),
    rows(CSVGuideTableData, [{ id: 1 }]),
  )
  expect(CSVPveBuffData.getData(1)).toMatchObject({ paramFloat: 0, isSync: false, skillVecbuffEnd: [] })
  expect({ ...CSVPveBuffData.getData(1)?.workTime }).toEqual({ ...new StructSkillParam() })
  expect(CSVPveBuffData.getData(2)?.workTime).toMatchObject({ paramMult: 0, paramAbs: 3, paramAttribute: 0 })
  expect(CSVGuideTableData.getData(1)?.maskAlpha).toBeNull()
})

test.each([
  [rows(ItemTableData, [{ id: 1 }, { id: 1 }]), 'ItemTableData, row 1: stands there twice'],
  [rows(ItemTableData, [{ id: 1, name_word: 'no such word' as never }]), 'needs the word "no such word"'],
  [rows(ItemTableData, [{ id: 1, nmae: 1 } as never]), 'there is no column nmae'],
  [rows(MiniGameSupperzzle, [{ levelID: 1, heroUrl: ['a', ''] }]), 'heroUrl has an empty line'],
  [
    rows(ShareImgTableData, [{ id: 1, shareDate: [{ shareIconUrl: 'a,b' }] }]),
    'shareDate has a comma in "a,b"',
  ],
])('a row that would be read otherwise is refused: %#', (written, fault) => {
  expect(() => useTables(written)).toThrow(fault)
})
