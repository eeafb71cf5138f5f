/*
 * Rows are written as cells and read back as objects, single cells go straight to the column
 * readers, and unusable rows must be refused. Where a test looks rows up by key, useTables comes
 * first, because getData answers from the tables loaded at that moment.
 */
import { expect, test } from 'vitest'
import { item, rows } from '../../content/rows'
import { useTables } from '../../tools/tables/fixture'
import { sampleRow, tables } from '../../tools/tables/samples'
import { DropItem, drops, StructSkillParam } from './cells'
import { ints, one, texts } from './columns'
import { ShareImgTableData } from './events'
import { CSVGuideTableData } from './guide'
import { ItemTableData } from './items'
import { MiniGameSupperzzle } from './minigames'
import { CSVRollerData } from './monsters'
import { CSVPveBuffData, CSVPveBuffGroup } from './skills'

test('every column of every table is written at its place and read back under its name', () => {
  const samples = tables.map(([name, table]) => ({ name, table, ...sampleRow(table, 1) }))
  const control = useTables(...samples.map(({ table, row }) => rows(table, [row as never])))
  for (const { name, table, row, key, cells } of samples) {
    // Raw cells are compared before the object, so a failure here points at writing and one
    // further down at reading.
    expect(control.getCSVObj(name)?.[key], name).toEqual(cells)
    const made = control.getData(table, table.block, key)
    expect(made, name).toBeInstanceOf(table)
    expect(made, name).toMatchObject(row)
  }
  // Without this floor the loop would also pass on an empty or shortened list of tables.
  expect(samples.length).toBeGreaterThan(440)
})

// Rounding differs by column: ints takes -2.5 down to -3, while a number inside a record stops at
// the first foreign sign, so 3.9 gives 3. A line holding just a space is not empty and counts as
// 0.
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
  // Without cells the constructor hands undefined to each column's reader, so these values are the
  // readers' own defaults.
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

// An empty line is skipped on reading, so ['a', ''] would come back as ['a'], and the comma in
// "a,b" would split one part in two.
test.each([
  [
    rows(ItemTableData, [{ id: 1 }, { id: 1 }]),
    'Two rows of ItemTableData have the key 1: in the same list. 2 is free.',
  ],
  [rows(ItemTableData, [{ id: 1, name_word: 'no such word' as never }]), 'needs the word "no such word"'],
  [rows(ItemTableData, [{ id: 1, nmae: 1 } as never]), 'there is no column nmae'],
  [rows(MiniGameSupperzzle, [{ levelID: 1, heroUrl: ['a', ''] }]), 'heroUrl has an empty line'],
  [
    rows(ShareImgTableData, [{ id: 1, shareDate: [{ shareIconUrl: 'a,b' }] }]),
    'shareDate has a comma in "a,b"',
  ],
])('a row that would be read otherwise is refused: %#', (written, fault) => {
  // The rows were built along with the list of cases, so the refusal has to come from useTables.
  expect(() => useTables(written)).toThrow(fault)
})
