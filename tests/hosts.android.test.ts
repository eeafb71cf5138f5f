import { afterAll, expect, test } from 'vitest'
import { callPage, PageGlobals, tellPage } from '@/globals/PageGlobals'
import { MeControl } from '@/modules/me_data/MeControl'
import { reportadjust } from '@/modules/protocol/reportadjust'
import { openGame } from './play/startGame'

const game = await openGame({ host: 'android' })
afterAll(() => game.stop())
const app = game.host.app!

test('the app is asked for a login before the game connects, and hears of the new role', async () => {
  await game.tap('btn_create')
  await game.reachHome()
  const { playName, strId } = MeControl.getInstance().voRole
  expect(app.calls.map(([method]) => method).slice(0, 6)).toEqual([
    ...['forceUpdate', 'getServeList', 'enterGame', 'activeExitVoIPChat', 'login', 'getBind'],
  ])
  expect(JSON.parse(PageGlobals.getLoginKey())).toMatchObject({ accountName: 'android-player', sign: '' })
  expect(JSON.parse(app.got('talkingToVk')[0]!)).toEqual({
    roleStr: strId,
    roleName: playName,
    laber: 'created',
  })
})

test('the attribution events that the server names are tracked, and no others', async () => {
  const tracked: unknown[] = []
  tellPage({ __AdjustTrack: (token: string) => tracked.push(token) })
  for (const iAdjustID of [7, 8]) game.onServer.send(reportadjust.Role_VKAdjust, { iAdjustID })
  await game.wait(100)
  expect(tracked).toEqual(['q7rbzu'])
})

test("a guest's account can be made a lasting one", async () => {
  tellPage({ __isTourism: '1' })
  for (const name of ['btn_setting', 'list_menu > btn_setting', 'btn_guest']) {
    await game.tap(name)
    await game.wait(600)
  }
  expect(app.got('accountToInformal')).toHaveLength(1)
  callPage('__accountFormalSuccess')
  await game.seeNo('btn_guest')
})

test('an error of the account leads back to the login', async () => {
  callPage('__accountError')
  await game.see('btn_begin')
})

test("whoever types for long in the host's own login hears of no fault, and goes in when they are done", async () => {
  app.replies.login = undefined
  await game.taps('ViewAlert > btn_ensure', 'btn_begin')
  await game.wait(60_000)
  expect(await game.sees('ViewAlert')).toBe(false)
  callPage('loginResultCallback')
  await game.see('ViewGameHome')
})
