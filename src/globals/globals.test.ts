/*
 * Checks how the language, the words, the first configuration file, the host's button and the
 * channel's row follow from page globals, storage and tables. The cases write to state that the
 * whole program shares, and the hook after each test puts back the mocks, page globals, native
 * flag and stored language. GameConfig and VersionInit keep what a case wrote, so the cases that
 * depend on them set their fields first.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { CSVControl } from '@/common/configs/CSVControl'
import { LanguageContorl } from '@/common/language/LanguageContorl'
import { browser } from '@/engine/browser'
import { storage } from '@/engine/Storage'
import { PlatformResourceTableData } from '@/staticdata/platforms'
import { source } from '@/staticdata/table'
import { WordTableData } from '@/staticdata/words'
import { rows } from '../../content/rows'
import { useTables } from '../../tools/tables/fixture'
import { GameConfig } from './GameConfig'
import { PlatformResourceControl } from './PlatformResourceControl'
import { VersionInit } from './VersionInit'
import { WordControl } from './WordControl'
import { word } from './word'

const page = globalThis as Record<string, unknown>
const KEY = 'LANGUE_STORAGE_KEY_TESSIK'

afterEach(() => {
  vi.restoreAllMocks()
  for (const name of ['init_h5_game_version', '__isForeignGame', '__isFbGame', '__btn_state'])
    delete page[name]
  browser.isConchApp = false
  storage.setItem(KEY, '')
})

// Each row gives page globals and a stored choice, then the expected word column and resource
// folder. With `__isForeignGame` set, no choice gives 'en', but a stored '0' gives 'ch'.
test.each([
  ['nothing stored', {}, '', 'ch', '__wordDynamics/'],
  ['overseas', { __isForeignGame: true }, '', 'en', '__wordDynamics_en/'],
  ['Facebook', { __isFbGame: true }, '', 'en', '__wordDynamics_en/'],
  ['a choice beats the edition', { __isForeignGame: true }, '0', 'ch', '__wordDynamics/'],
  ['a choice of English', {}, '1', 'en', '__wordDynamics_en/'],
  ['an unknown choice', {}, '7', 'ch', '__wordDynamics/'],
])('language: %s', (_what, globals, stored, column, folder) => {
  Object.assign(page, globals)
  storage.setItem(KEY, stored)
  // A new object for each row, so that nothing an earlier one has read carries over.
  const language = new LanguageContorl()
  expect([language.getLanguageWordKey(), language.getResourceUrl()]).toEqual([column, folder])
})

test('another language is kept and restarts the game', () => {
  const reload = vi.spyOn(browser, 'reload').mockImplementation(() => {})
  new LanguageContorl().SetLanguageType(1)
  expect(reload).toHaveBeenCalledOnce()
  // This second object stands for the restarted game: it can know the choice only from what the
  // first one left outside itself.
  expect(new LanguageContorl().LanguageType).toBe(1)
})

test('words', () => {
  const control = new WordControl()
  // Without tables, getWord stops at its first check and gives an empty text, not the key.
  source.from = new CSVControl()
  expect(control.getWord('common_ensure')).toBe('')
  useTables(
    rows(WordTableData, [
      { wordKey: 'common_ensure', ch: '确定', en: 'OK' },
      { wordKey: 'join_error_*', ch: '加入失败', en: 'Could not join' },
      { wordKey: 'join_error_3*', ch: '人数已满', en: 'It is full' },
      { wordKey: 'nothing', ch: '', en: '' },
      { wordKey: 'only_chinese', ch: '仅中文', en: '' },
      { wordKey: 'nothing_unsold', ch: '无', en: 'None' },
      { wordKey: 'common_ensure_uninvited', ch: '好', en: 'Fine' },
      { wordKey: 'common_ensure_uninvited_unsold', ch: '行', en: 'All right' },
    ]),
  )
  const text = (key: string) => control.getWord(key)
  // 'join_error_31' fits both open rows, and the longer start 'join_error_3' wins; 'join_error_4'
  // fits only the shorter. 'nothing' has a row, so its empty text holds, while 'Anna' has none and
  // comes back. 'constructor' guards against finding a property that plain objects inherit.
  expect(
    ['common_ensure', 'join_error_4', 'join_error_31', 'nothing', 'Anna', 'constructor'].map(text),
  ).toEqual(['确定', '加入失败', '人数已满', '', 'Anna', 'constructor'])
  expect(control.isContain('Anna')).toBe(false)
  control.endings = () => ['_uninvited', '_unsold']
  // Endings add up in order: 'common_ensure' grows by '_uninvited', then by '_unsold', as both
  // longer keys have rows. 'nothing_uninvited' has none, so 'nothing' takes only '_unsold'.
  expect(['common_ensure', 'nothing'].map(text)).toEqual(['行', '无'])
  vi.spyOn(LanguageContorl.getInstance(), 'getLanguageWordKey').mockReturnValue('en')
  // A control settles its column at its first lookup, so only this new one turns English. An empty
  // English text stays empty and doesn't fall back to Chinese.
  const english = new WordControl()
  expect(english.getWordArray(['common_ensure', 'only_chinese', 'x'])).toEqual(['OK', '', 'x'])
  // Until the game has restarted, there are no others.
  expect(text('only_chinese')).toBe('仅中文')
})

test('words write large amounts with commas, and ids, which are texts, as they are', () => {
  const text: string = '%s'
  const shown = (value: unknown) => word(text, value)
  // Commas begin at 10,000, and an amount with a fraction gets none. The last value is a string,
  // so word passes it on without withCommas.
  expect([9999, 10_000, -1_234_567, 12_345.5, '502000'].map(shown)).toEqual([
    '9999',
    '10,000',
    '-1,234,567',
    '12345.5',
    '502000',
  ])
})

// The native host counts as a release, yet its file name carries no version; on Facebook it does.
test.each([
  ['an unstamped page', '$' + '{version}', {}, false, 'resource/cfg/config_first.data', false],
  ['a release', '3.1.1', {}, false, 'resource/cfg/config_first3.1.1.data', true],
  ['the native host', '3.1.1', {}, true, 'resource/cfg/config_first.data', true],
  ['Facebook', '2.0', { __isFbGame: true }, false, 'resource/cfg/config_first2.0.data', true],
])('first configuration file: %s', (_what, version, globals, native, url, release) => {
  Object.assign(page, globals, { init_h5_game_version: version })
  browser.isConchApp = native
  // For a stamped version init leaves the flag alone, so the false from the first row would
  // otherwise last into the second.
  VersionInit.isVersionRelease = true
  VersionInit.init()
  expect([VersionInit.getConfigFirstUrl(), VersionInit.isVersionRelease]).toEqual([url, release])
})

test('the host places its own button, where it has one', () => {
  const state = vi.fn()
  // The page has no `__btn_state` yet, so this call must pass quietly; only the 2 arrives later.
  GameConfig.setBtn_ShowOrDestroy(1)
  page.__btn_state = state
  GameConfig.setBtn_ShowOrDestroy(2)
  expect(state.mock.calls).toEqual([[2]])
})

test('a channel finds its row, one for both login platforms too', () => {
  // The first row names no login platform and is entered under both 1 and 2; the second is entered
  // under 1 only.
  useTables(
    rows(PlatformResourceTableData, [
      { channelId: 205, platformType: 2 },
      { channelId: 205, platformType: 4, loginPlatform: 1 },
    ]),
  )
  const find = (gameType: number, wanbaPlatform: number) => {
    // The lookup builds its key from GameConfig at every call, so these fields must be set before
    // it.
    Object.assign(GameConfig, { gameChannelId: 205, gameType, wanbaPlatform })
    return PlatformResourceControl.getInstance().getPlatformResourceData()?.platformType
  }
  expect([find(2, 1), find(2, 2), find(4, 1), find(4, 2)]).toEqual([2, 2, 4, undefined])
  // The last find left gameType 4 and wanbaPlatform 2 behind, a pair without a row. Changing
  // gameType to 2 leads back to the row for both platforms.
  expect(GameConfig.isShowFenxianglianjie()).toBe(false)
  GameConfig.gameType = 2
  expect(GameConfig.isShowFenxianglianjie()).toBe(true)
})
