import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { deflateRawSync } from 'node:zlib'
import { explainedGoods } from '../../content/allGoods'
import { rows, type TableRows } from '../../content/rows'
import { type SettingName, settings } from '../../content/settings'
import { NoticeTableData, PopSceneTableData } from '../../src/staticdata/home'
import { ConfigIntTableData, TalkingDataEventTableData } from '../../src/staticdata/player'
import { WordTableData } from '../../src/staticdata/words'
import { byName } from '../building/byName'
import { writeWhole } from '../building/cache'
import { effectEntries } from '../effects/entries'
import { mapEntries } from '../maps/entries'
import { eventsWith, sharedClientTypes } from './events'
import { FIRST_ENTRIES } from './first'
import { packEntries } from './pack'
import { blocksOf } from './rows'
import { isBeforeLogin, wordRows } from './wordRows'

type Modules<T> = Record<string, T>

/** Rows: every export of every file. */
const tables = import.meta.glob('../../content/tables/**/*.ts', { eager: true }) as Modules<
  Modules<TableRows>
>

/** Other configuration by name, the default export of `<name>.ts`: what must be known first, and the rest. */
const first = import.meta.glob('../../content/entries/first/*.ts', { eager: true, import: 'default' })
const named = import.meta.glob('../../content/entries/named/*.ts', { eager: true, import: 'default' })

/**
 * Tables that the game reads before anybody has logged in: they come with the words, in packs that the title waits for, one
 * for each language.
 */
const BEFORE_LOGIN = [ConfigIntTableData, NoticeTableData, PopSceneTableData, TalkingDataEventTableData].map(
  ({ block }) => block,
)
const FIRST = [WordTableData.block, ...BEFORE_LOGIN]

/** The files in which a row is declared. Those of events follow from their declarations. */
const declaring = (file: string, key: number | string): string[] =>
  file.endsWith('/tables/events.ts') ? eventsWith(key) : [file.replace('../../', '')]

/** Every row of the content, words and settings among them. */
export const contentRows = (): TableRows[] => [
  ...Object.entries(tables).flatMap(([file, written]) =>
    Object.values(written).map(one => ({ ...one, filesOf: (key: number | string) => declaring(file, key) })),
  ),
  wordRows(),
  settingRows(),
]

/** The pack of named entries, maps and effects. */
export const entriesPack = (): Uint8Array =>
  deflateRawSync(packEntries({ ...byName(named), ...mapEntries(), ...effectEntries() }))

/** Writes the configuration files, but only the entries of the first one: what was built is not known yet. */
export async function buildTables(root: string, outFolder: string): Promise<void> {
  const { blocks, faults } = blocksOf(contentRows())
  faults.push(...sharedClientTypes())
  if (faults.length) throw new Error(`The tables cannot be built:\n${faults.join('\n')}`)
  await writeWhole(join(root, FIRST_ENTRIES), JSON.stringify(byName(first)))
  // In order, or a file's name would change with the order of imports, and players load it again.
  const names = Object.keys(blocks).sort()
  const packOf = (chosen: readonly string[], words = {}): Uint8Array => {
    const rows = Object.fromEntries(chosen.map(name => [name, blocks[name]]))
    return deflateRawSync(packEntries({ ...rows, ...words }), { level: 9 })
  }
  const files: Record<string, Uint8Array> = {
    'config.data': entriesPack(),
    'words_ch.data': packOf(BEFORE_LOGIN, wordsIn('ch', isBeforeLogin)),
    'words_en.data': packOf(BEFORE_LOGIN, wordsIn('en', isBeforeLogin)),
    'more_words_ch.data': packOf(
      [],
      wordsIn('ch', file => !isBeforeLogin(file)),
    ),
    'more_words_en.data': packOf(
      [],
      wordsIn('en', file => !isBeforeLogin(file)),
    ),
    'csv.data': packOf(names.filter(name => !FIRST.includes(name))),
  }
  await mkdir(join(outFolder, 'cfg'), { recursive: true })
  for (const [name, bytes] of Object.entries(files)) await writeFile(join(outFolder, 'cfg', name), bytes)
}

/** The block of words. Each key stands before its row; in the row, too, it would be a fifth of the file. */
function wordsIn(language: 'ch' | 'en', isWanted: (file: string) => boolean): object {
  const { block } = WordTableData
  const texts = Object.entries(blocksOf([wordRows(language, isWanted)]).blocks[block])
  return { [block]: Object.fromEntries(texts.map(([key, [, ...cells]]) => [key, ['', ...cells]])) }
}

/** What follows from the goods, which themselves read the settings. */
const derived: Partial<Record<SettingName, string>> = {
  special_goods_show_details: explainedGoods.map(({ id }) => id).join(','),
}

function settingRows(): TableRows {
  return rows(
    ConfigIntTableData,
    Object.entries(settings).map(([name, { value }]) => ({
      name,
      value: derived[name as SettingName] ?? String(value),
    })),
  )
}
