/*
 * Checks how packs of JSON entries are opened and how table rows are made from them, including
 * missing and damaged input. Most tests replace `packFiles.get` to supply a pack's bytes and then
 * parse with a control of their own; others fill the shared `source` through `useTables`.
 * `packFiles.get` is put back after each test, but `source.from` isn't, so a test that needs it
 * without tables must reset it.
 */
import { deflateSync } from 'fflate'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Bytes } from '@/engine/Bytes'
import { fromTables } from '@/staticdata/fromTables'
import { CSVGuideTableData } from '@/staticdata/guide'
import { VipTableData } from '@/staticdata/shop'
import { source } from '@/staticdata/table'
import { LogUtils } from '@/utils/LogUtils'
import { rows } from '../../../content/rows'
import { useTables } from '../../../tools/tables/fixture'
import { packEntries } from '../../../tools/tables/pack'
import { CSVControl } from './CSVControl'
import { packFiles } from './packFiles'
import { XMLControl } from './XMLControl'
import { XMLFirstControl } from './XMLFirstControl'

const nothing = packFiles.get
const atStart = source.from
// Silences the log and counts its calls from zero for each test.
beforeEach(() => void vi.spyOn(LogUtils, 'error').mockImplementation(() => {}))
afterEach(() => {
  vi.restoreAllMocks()
  packFiles.get = nothing
})

const reader = (bytes: Uint8Array): Bytes => Object.assign(new Bytes(bytes), { endian: 'bigEndian' })

test('the first file is read as it is laid out: directory, then texts', () => {
  // Written by hand: two entries of one name, the later one holds; then one whose text lies outside.
  const name = [0, 1, 0x61]
  // After the count 3, each entry is a name, a position and a length. The texts are five bytes:
  // `1`, then a quoted é that takes four, since é is two bytes in UTF-8. The first `a` would give
  // 1; the second starts at position 1 and gives é. `b` wants nine bytes from position 4, where
  // one is left.
  const directory = [0, 0, 0, 3, ...name, 0, 0, 0, 0, 0, 0, 0, 1, ...name, 0, 0, 0, 1, 0, 0, 0, 4]
  const outside = [0, 1, 0x62, 0, 0, 0, 4, 0, 0, 0, 9]
  const control = new XMLFirstControl()
  expect(control.getResXMLObj('a')).toBeUndefined()
  control.parse(reader(new Uint8Array([...directory, ...outside, ...new TextEncoder().encode('1"\u00e9"')])))
  expect(control.getResXMLObj('a')).toBe('\u00e9')
  expect(control.getResXMLObj('b')).toBeUndefined()
  expect(LogUtils.error).toHaveBeenCalledOnce()
  // Unlike `XMLControl`, this class takes the name whole and cuts off no folder.
  expect(control.getResXMLObj('folder/a')).toBeUndefined()
})

test('an entry is the same value each time, with and without the folders before its name', () => {
  packFiles.get = () => deflateSync(packEntries({ 'fly.xml': { time: 1 } }))
  const control = new XMLControl()
  control.parse()
  expect(control.getResXMLObj('ani/fly.xml')).toEqual({ time: 1 })
  expect(control.getResXMLObj('ani/fly.xml')).toBe(control.getResXMLObj('fly.xml'))
})

// `brokenOff` unpacks well, but its directory ends inside the entry's name: 4 bytes of count, 2 of
// length and 6 of the 12 letters. Each attempt stops at the first pack, hence one error apiece.
test('a missing or damaged pack says so and can be read once it is there', () => {
  const control = new CSVControl()
  const good = deflateSync(packEntries({ VipTableData: { 3: [3] } }))
  const brokenOff = deflateSync(packEntries({ VipTableData: {} }).subarray(0, 12))
  for (const bytes of [undefined, good.subarray(0, 9), new Uint8Array([1, 2, 3]), brokenOff]) {
    packFiles.get = () => bytes
    expect(control.parse()).toBe(false)
  }
  expect(LogUtils.error).toHaveBeenCalledTimes(4)
  // Asked too early, the table gives no rows but isn't marked complete, so row 3 can still appear
  // once the pack is there.
  expect(control.parseAllData(VipTableData, 'VipTableData')).toEqual({})

  packFiles.get = () => good
  expect(control.parse()).toBe(true)
  expect(Object.keys(control.parseAllData(VipTableData, 'VipTableData'))).toEqual(['3'])
  packFiles.get = () => undefined
  expect(control.parse()).toBe(true)
})

// `constructor` and `toString` exist on ordinary objects. They are asked for before and after the
// whole table is made, because the two cases take different paths through `getData`.
test('a row is one object, however it is asked for', () => {
  useTables(rows(VipTableData, [{ id: 5 }, { id: 6 }]))
  const five = VipTableData.getData(5)
  expect(five?.id).toBe(5)
  expect(VipTableData.getData('5')).toBe(five)
  expect(VipTableData.getData(7)).toBeUndefined()
  expect(VipTableData.getData('constructor')).toBeUndefined()
  const all = VipTableData.parseAllData()
  expect(all[5]).toBe(five)
  expect(Object.keys(all)).toEqual(['5', '6'])
  expect(VipTableData.parseAllData()).toBe(all)
  expect(VipTableData.dic).toBe(all)
  expect(VipTableData.getData(7)).toBeUndefined()
  expect(VipTableData.getData('toString')).toBeUndefined()
})

// Row 10 is made first on purpose: JavaScript walks whole-number keys in rising order, whenever
// they were added.
test('rows are walked by rising number, then in the order of the table', () => {
  packFiles.get = () => deflateSync(packEntries({ VipTableData: { 10: [10], 2: [2], a: [0], 1: [1] } }))
  const control = new CSVControl()
  control.parse()
  control.getData(VipTableData, 'VipTableData', 10)
  expect(Object.keys(control.parseAllData(VipTableData, 'VipTableData'))).toEqual(['1', '2', '10', 'a'])
})

// Rows are kept by class and then by table; kept by class alone, `guideB` would return the single
// row of `guideA`.
test('one row class reads several tables, each for itself', () => {
  packFiles.get = () => deflateSync(packEntries({ guideA: { 1: [1] }, guideB: { 1: [1], 2: [2] } }))
  const control = new CSVControl()
  control.parse()
  expect(Object.keys(control.parseAllData(CSVGuideTableData, 'guideA'))).toHaveLength(1)
  expect(Object.keys(control.parseAllData(CSVGuideTableData, 'guideB'))).toHaveLength(2)
})

// Earlier tests have replaced the source, so the one from the start is put back. A kept 0 would
// make the second count wrong.
test('what is worked out before there are tables is logged and not kept', () => {
  source.from = atStart
  const count = fromTables(() => Object.keys(VipTableData.parseAllData()).length)
  expect(count()).toBe(0)
  expect(LogUtils.error).toHaveBeenCalledOnce()
  useTables(rows(VipTableData, [{ id: 1 }]))
  expect(count()).toBe(1)
})
