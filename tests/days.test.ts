import { afterAll, expect, test, vi } from 'vitest'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { browser } from '@/engine/browser'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { login } from '@/modules/protocol/login'
import { go } from '@/modules/utils/go'
import { DAY_SECONDS } from '@/utils/localDay'
import { TimeUtils } from '@/utils/TimeUtils'
import { WeeklyTimeRefreshControl } from '@/utils/WeeklyTimeRefreshControl'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { anotherVeteran } from './play/anotherPlayer'
import { openGame } from './play/startGame'

// What runs beside the player from the first visit to the logout, and that no feature starts.

browser.language = 'en-GB'
const game = await openGame()
afterAll(() => game.stop())

const [newDay, newWeek] = [vi.fn(), vi.fn()]

test('a browser that reads English gets the game in English', async () => {
  await game.see('btn_begin', 'Play')
  await game.logIn()
  await game.reachHome()
})

test('the days of a new role count from today', () => {
  expect(TimeUtils.getSurplusTimeByDay(7) / DAY_SECONDS).toBeCloseTo(6.5, -0.1)
})

test('a player who stays for a week hears of seven midnights and one Monday', async () => {
  ZeroTimeRefreshControl.getInstance().on('ZERO_TIME_REFRESH', game, newDay)
  WeeklyTimeRefreshControl.getInstance().on('WEEKLY_TIME_REFRESH', game, newWeek)
  for (let day = 0; day < 7; day++) {
    await game.hide(DAY_SECONDS * 1000)
    await game.wait(1100)
  }
  expect([newDay.mock.calls.length, newWeek.mock.calls.length]).toEqual([7, 1])
})

test('a question that may name a price of yesterday ends with the day, and nothing is paid', async () => {
  const yes = vi.fn()
  AlertControl.getInstance().alertOnlyText('Spend 10 diamonds?', AlertButtons.both, yes)
  await game.see('ViewAlert')
  await game.passDays()
  await game.seeNo('ViewAlert')
  expect(yes).not.toHaveBeenCalled()
})

test('a correction of the time that jumps over midnight tells it once', async () => {
  newDay.mockClear()
  const now = Math.floor(ServerTimeControl.getInstance().serverUtcTime / 1000)
  game.onServer.send(login.Role_ModifyTime, { currTime: now + DAY_SECONDS })
  await game.wait(3000)
  expect(newDay).toHaveBeenCalledOnce()
})

test('a question ends with the role', async () => {
  const yes = vi.fn()
  AlertControl.getInstance().alertOnlyText('Really?', AlertButtons.both, yes)
  await game.see('ViewAlert')
  go.login()
  await game.seeNo('ViewAlert')
  expect(yes).not.toHaveBeenCalled()
})

test("what ended too early because the device's clock was set forward comes back", async () => {
  // The server's clock is that of the first client.
  const other = await anotherVeteran(game)
  const { clock } = await other.load<typeof import('@/engine/clock')>('/src/engine/clock.ts')
  const { GameCDControl } = await other.load<typeof import('@/common/cdmgr/GameCDControl')>(
    '/src/common/cdmgr/GameCDControl.ts',
  )
  const left = (): number => GameCDControl.getInstance().getLeftSecond('CD_THEME_BOX_END')
  const [before, date] = [left(), clock.date]
  clock.date = () => date() + 60 * DAY_SECONDS * 1000
  await other.wait(1000)
  expect(left()).toBe(0)
  // The heartbeat's answer has the server's time.
  await other.wait(60_000)
  expect(before - left()).toBeLessThan(70)
})
