import { readFileSync } from 'node:fs'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test, vi } from 'vitest'
import { settings } from '../../content/settings'
import { words } from '../../content/words'
import { CSVControl } from '../../src/common/configs/CSVControl'
import { packFiles } from '../../src/common/configs/packFiles'
import { XMLControl } from '../../src/common/configs/XMLControl'
import { XMLFirstControl } from '../../src/common/configs/XMLFirstControl'
import { LanguageContorl } from '../../src/common/language/LanguageContorl'
import { Bytes } from '../../src/engine/Bytes'
import { inflateZlib } from '../../src/engine/inflate'
import { WordControl } from '../../src/globals/WordControl'
import { ConfigIntUtilsControl } from '../../src/modules/utils/ConfigIntUtilsControl'
import { WordTableData } from '../../src/staticdata/words'
import { buildTables } from './build'
import { writeFirst } from './first'

test('the client reads what is built: the first file under both names, words and settings', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'tables-'))
  await buildTables(folder, folder)
  await writeFirst(folder, '3.1.1', {})
  packFiles.get = name => readFileSync(join(folder, name))
  for (const name of ['cfg/config_first.data', 'cfg/config_first3.1.1.data']) {
    const bytes = new Bytes(inflateZlib(packFiles.get(name)!))
    new XMLFirstControl().parse(Object.assign(bytes, { endian: 'bigEndian' }))
  }
  const english = new CSVControl()
  const chosen = vi.spyOn(LanguageContorl.getInstance(), 'getLanguageWordKey').mockReturnValue('en')
  expect([english.parseFirst(), english.parse()]).toEqual([true, true])
  chosen.mockRestore()
  const { apprentice_greeting: greeting } = words
  const inEnglish = ['common_ensure', 'apprentice_greeting'].map(key =>
    english.getData(WordTableData, WordTableData.block, key),
  )
  expect(inEnglish).toMatchObject([
    { ch: '', en: words.common_ensure.en },
    { ch: greeting.ch, en: greeting.en },
  ])
  const tables = CSVControl.getInstance()
  expect([XMLControl.getInstance().parse(), tables.parseFirst(), tables.parse()]).toEqual([true, true, true])
  await rm(folder, { recursive: true })
  expect(WordControl.getInstance().getWord('common_ensure')).toBe(words.common_ensure.ch)
  expect(ConfigIntUtilsControl.getInstance().getConfigByName('UnderAgeLimit')).toBe(
    settings.UnderAgeLimit.value,
  )
})
