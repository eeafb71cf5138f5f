import { deflateSync } from 'fflate'
import type { TableRows } from '../../content/rows'
import { CSVControl } from '../../src/common/configs/CSVControl'
import { packFiles } from '../../src/common/configs/packFiles'
import { packEntries } from './pack'
import { blocksOf } from './rows'

/** For tests: from now on the client has these rows, read from a real pack, and no others. */
export function useTables(...written: readonly TableRows[]): CSVControl {
  const { blocks, faults } = blocksOf(written)
  if (faults.length) throw new Error(faults.join('\n'))
  const pack = deflateSync(packEntries(blocks), { level: 1 })
  const before = packFiles.get
  packFiles.get = () => pack
  const control = new CSVControl()
  control.parse()
  packFiles.get = before
  return control
}
