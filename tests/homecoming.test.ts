import { afterAll, expect, test, vi } from 'vitest'
import { homePage } from '@/common/scene/sceneKinds'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { SubloadingHome } from '@/modules/home/control/SubloadingHome'
import { HomeTab, waysBack } from '@/modules/home/homeTabs'
import { MeControl } from '@/modules/me_data/MeControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { setAttribute } from '../server/attributes'
import { againstRobot } from '../tools/battle/setups'
import { openGame } from './play/startGame'
import { testScene } from './play/testScene'

// Coming home from real battles, through both loading screens.

const game = await openGame()
afterAll(() => game.stop())
// Here, so that no test spends its time on it.
await import('@/modules/battle/battleScript')

const home = HomeControl.getInstance()
const { voRole } = MeControl.getInstance()

test('a level and a league that are won before the player has first been home are celebrated there, in turn', async () => {
  const goHome = vi.spyOn(SubloadingHome, 'show').mockImplementation(() => {})
  await game.logIn()
  await game.until('role data', () => goHome.mock.calls.length)
  goHome.mockRestore()
  await game.enterBattle(againstRobot(1))
  setAttribute(game.onServer.role, Attr.ROLE_ATTR_LEVEL, 5)
  setAttribute(game.onServer.role, Attr.ROLE_ATTR_SCORE, 300)
  await game.until('300 trophies', () => voRole.level === 5 && voRole.score === 300)
  SubloadingHome.show()
  await game.see('txt_new_level', '5')
  await game.wait(1000)
  expect(await game.sees('ViewStatueChange')).toBe(false)
  await game.tap('btn_confirm')
  await game.see('ViewStatueChange')
  expect(await game.sees('ViewLevelChange')).toBe(false)
  await game.closeGreetings()
})

test.each([
  ['btn_union', false, 'guild', HomeTab.guild],
  ['btn_activity', true, 'hub', HomeTab.activities],
  ['btn_activity', false, 'ViewHomePage', HomeTab.home],
])('a battle begun at %s (the hub asks: %s) leads back to %s', async (button, hubAsks, shown, tab) => {
  home.addTab(HomeTab.guild, testScene('guild', { id: 9006, ...homePage }))
  home.addTab(HomeTab.activities, testScene('hub', { id: 9004, ...homePage }))
  waysBack.playAssemble = isFromBattle =>
    isFromBattle && hubAsks && home.setHomeButtonIndex(HomeTab.activities)
  await game.tap(button)
  await game.seeNo('ViewHomePage')
  await game.enterBattle(againstRobot(1))
  await game.seeNo('panel_button')
  SubloadingHome.show()
  await game.see(shown)
  await game.reachHome()
  await game.wait(400)
  expect(home.__get_PanelButtons_State()).toBe(tab)
  expect(await game.screen()).not.toContain('ViewPveContainer')
})
