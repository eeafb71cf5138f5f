import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { AssetType } from '@/common/assets/AssetType'
import { VOSubloadItem } from '@/common/assets/VOSubloadItem'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { filesOf } from '@/common/scene/filesOf'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import { GameSubloadingView, loadingCards } from '@/common/subloading/GameSubloadingView'
import type { ISubloading } from '@/common/subloading/ISubloading'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { UI_ViewAlert } from '@/guicode/viewuicode/basic_component'
import { UI_ViewGameServeChoose } from '@/guicode/viewuicode/game_servechoose'
import { UI_ViewOffNet } from '@/guicode/viewuicode/off_net'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { SubloadingConfig } from '@/modules/home/control/SubloadingConfig'
import { type CurrentBattle, type CurrentMatch, game as player } from '@/modules/utils/game'
import { PveCampaignByScoreTableDataUtils } from '@/modules/utils/PveCampaignByScoreTableDataUtils'
import type { PveCampaignByScoreTableData } from '@/staticdata/monsters'
import { UIPackage } from '@/uikit/UIPackage'
import { LogUtils } from '@/utils/LogUtils'
import { startGame } from './play/startGame'

const game = await startGame()
await game.see('txt_percent', '100%')
const loading = GameSubloadingControl.getInstance()
// The loading screen's own files come with the first batch behind the title.
loading.start(new SubloadingConfig())
vi.spyOn(SubloadingConfig, 'requestSynRoleData').mockReturnValue()
await game.wait(2000)
OpeningScreen.getInstance().remove()
afterAll(() => game.stop())

const states = GameStateControl.getInstance()
states.add(GameState.home, { enter() {}, exit() {} })

/** Whose batches have loaded. */
let loaded: string[]
let bar: number[]
beforeEach(() => {
  vi.restoreAllMocks()
  vi.spyOn(LogUtils, 'error').mockReturnValue()
  loaded = []
  bar = []
  const moved = vi.spyOn(GameSubloadingView.prototype, 'progress', 'set')
  moved.mockImplementation(share => void bar.push(Math.floor(share * 100)))
})

const batch = (name: string, files: Record<string, number>): ISubloading => ({
  getSubloadlist: () => Object.entries(files).map(([file, type]) => VOSubloadItem.create(file, type)),
  onloadComplete() {
    loaded.push(name)
    states.switchState(GameState.home)
  },
})

test('of the common package the title waits for one page of pictures', () => {
  const files = [UI_ViewAlert, UI_ViewOffNet, UI_ViewGameServeChoose].flatMap(filesOf)
  const pages = files.map(file => file.assetName).filter(name => name.startsWith('gui/basic_component_atlas'))
  expect([...new Set(pages)]).toEqual(['gui/basic_component_atlas0.png'])
})

test('a player sees the bar move over the files, one of which is lost, and then to its end', async () => {
  const pictures = ['bone/bat.png', 'bone/imp.png', 'bone/lost.png', 'BONE/KING.png', 'bone/king.png']
  loading.start(batch('home', Object.fromEntries(pictures.map(name => [name, AssetType.picture]))))
  expect(await game.see('txt_info')).not.toBe('')
  await game.wait(33)
  const files = bar.filter(value => value <= 80)
  expect([...new Set(files)]).toEqual([0, 20, 40, 60, 80])
  await game.wait(700)
  expect([loaded, bar.at(-1)! > 90]).toEqual([[], true])
  await game.wait(100)
  expect([loaded, bar.at(-1)]).toEqual([['home'], 100])
  expect(await game.screen()).not.toContain('txt_info')
})

test('while the page to which the player is led still loads, home stays covered, but not for ever', async () => {
  const panels = PanelSubloadingControl.getInstance()
  const isCovered = () => game.sees('ViewGameSubloading')
  const page = {}
  const arrive = async (): Promise<void> => {
    loading.showView()
    panels.begin(page)
    loading.hideView()
    loading.coverWhileOpening()
    await game.wait(1000)
    expect(await isCovered()).toBe(true)
  }
  await arrive()
  panels.end(page)
  await game.wait(50)
  expect(await isCovered()).toBe(false)
  await arrive()
  await game.wait(1500)
  expect(await isCovered()).toBe(false)
  panels.end(page)
})

test('what the game cannot do without is asked for again until it comes', async () => {
  game.lost.add('resource/gui/game_mall.fui')
  loading.start(
    batch('battle', { 'gui/game_mall.fui': AssetType.package, 'bone/frog.png': AssetType.picture }),
  )
  await game.tap('btn_again')
  await game.see('btn_again')
  await game.wait(1000)
  expect([loaded, bar.at(-1)]).toEqual([[], 80])
  game.lost.clear()
  await game.tap('btn_again')
  await game.wait(900)
  expect([loaded, UIPackage.hasPackage('game_mall')]).toEqual([['battle'], true])
})

test('batches wait for each other; none is told after the player went back to the login', async () => {
  loading.start(batch('empty', {}))
  loading.start(batch('cached', { 'bone/bat.png': AssetType.picture }))
  await game.wait(850)
  expect(loaded).toEqual(['empty'])
  await game.wait(850)
  expect(loaded).toEqual(['empty', 'cached'])
  loading.start(batch('forgotten', { 'bone/panda.png': AssetType.picture }))
  states.clearWhenResetGameToLogin()
  await game.wait(1000)
  expect(loaded).toEqual(['empty', 'cached'])
})

test.each<[string, Partial<CurrentBattle>, boolean, 0 | 1, string[]]>([
  ['a duel between players', { netMod: 2 }, true, 1, ['players']],
  ['a robot battle', { netMod: 0 }, true, 1, ['hero']],
  ['a lesson', { netMod: 2, isGuideMod: true }, true, 1, ['hero']],
  ['the way home from a duel', { netMod: 2 }, false, 1, ['hero']],
  ['a script that introduces nobody', { netMod: 0 }, true, 0, []],
])('the loading screen introduces who matters: %s', (_, battle, isFight, showHeroInfo, introduced) => {
  const shown: string[] = []
  const card = (name: string) => ({
    initOnceWhenOnShow() {},
    updateOnShow: () => shown.push(name),
    updateOnHide() {},
  })
  Object.assign(loadingCards, { hero: card('hero'), players: card('players') })
  vi.spyOn(player, 'score').mockReturnValue(1e6)
  vi.spyOn(player, 'battle').mockReturnValue(battle as CurrentBattle)
  vi.spyOn(player, 'match').mockReturnValue({ getMatchData: () => ({}) } as CurrentMatch)
  const script = { loadImg: '', showHeroInfo } as PveCampaignByScoreTableData
  vi.spyOn(PveCampaignByScoreTableDataUtils, 'getCampaignTableData').mockReturnValue(script)
  loading.start(batch('battle', { 'bone/bat.png': AssetType.picture }), isFight)
  loading.stop()
  expect(shown).toEqual(introduced)
})
