import { deflateSync } from 'fflate'
import { ConfigPack } from '../../src/common/configs/ConfigPack'
import { CSVControl } from '../../src/common/configs/CSVControl'
import { packFiles } from '../../src/common/configs/packFiles'
import { Bytes } from '../../src/engine/Bytes'
import { inflateRaw } from '../../src/engine/inflate'
import { packEntries } from '../tables/pack'
import { sampleRow, tables } from '../tables/samples'
import { shortestOf } from './shortestOf'

const ROWS = 200
const LOOKUPS = 100_000

/** All tables with 200 rows each: reading them on demand, beside parsing everything at once. */
export async function bench(): Promise<{ name: string; value: number; unit: string }[]> {
  const blocks = Object.fromEntries(
    tables.map(([name, table]) => {
      const rows = Array.from({ length: ROWS }, (_, i) => sampleRow(table, i + 1))
      return [name, Object.fromEntries(rows.map(({ key, cells }) => [key, cells]))]
    }),
  )
  const pack = deflateSync(packEntries(blocks))
  const text = JSON.stringify(blocks)
  packFiles.get = () => pack

  const inflate = shortestOf(() => inflateRaw(pack))
  const unpacked = inflateRaw(pack)
  const directory = shortestOf(
    () => new ConfigPack(Object.assign(new Bytes(unpacked), { endian: 'bigEndian' })),
  )
  const classes = tables.map(([, table]) => table)
  const control = new CSVControl()
  control.parse()
  // Every run opens a table that nobody has asked for yet.
  let next = 100
  const first = shortestOf(() => {
    const table = classes[next++]
    control.getData(table, table.block, 1)
  })
  const look = shortestOf(() => {
    for (let i = 0; i < LOOKUPS; i++) {
      const table = classes[i % 50]
      control.getData(table, table.block, (i % ROWS) + 1)
    }
  })
  let parsed = JSON.parse(text)
  const plain = shortestOf(() => {
    parsed = JSON.parse(text)
  })
  let found = 0
  const plainLook = shortestOf(() => {
    for (let i = 0; i < LOOKUPS; i++) if (parsed[classes[i % 50].block][(i % ROWS) + 1]) found++
  })
  return [
    { name: 'tables: inflate the pack', value: inflate, unit: 'ms' },
    { name: 'tables: read its directory', value: directory, unit: 'ms' },
    { name: 'tables: first row of a table', value: first, unit: 'ms' },
    { name: 'tables: 100,000 rows asked for', value: look, unit: 'ms' },
    { name: 'tables, plain: parse everything', value: plain, unit: 'ms' },
    { name: 'tables, plain: 100,000 rows asked for', value: found ? plainLook : 0, unit: 'ms' },
  ]
}
