import { afterAll, expect, test, vi } from 'vitest'
import { scriptsUnderWay } from '@/common/subloading/onDemand'
import { EventType } from '@/modules/activitys/EventType'
import { hasPage } from '@/modules/activitys/events'
import { RecieveLogin } from '@/modules/protocol/login'
import { openInHub } from './play/eventLife'
import { openGame } from './play/startGame'

const line = vi.hoisted(() => {
  let deliver!: () => void
  return { delivered: new Promise<void>(resolve => (deliver = resolve)), deliver, roleData: 0 }
})
vi.mock('@/modules/activitys/eventsScript', async original => {
  await line.delivered
  const { features } = await original<{ features: object }>()
  const listener = () => RecieveLogin.handle({ __sc__p_role_synroledata: () => void line.roleData++ })
  return { features: { ...features, listener } }
})

const game = await openGame()
afterAll(() => game.stop())

test("home doesn't wait for the events' script, and the events catch up when it comes", async () => {
  // Time goes on while this one script is on its way.
  vi.spyOn(scriptsUnderWay, 'add').mockReturnValueOnce(scriptsUnderWay)
  await game.logInAsVeteran()
  await game.reachHome()
  await game.see('ViewHomePage')
  expect(hasPage(EventType.starMarket)).toBe(false)

  line.deliver()
  await vi.waitFor(() => expect(line.roleData).toBe(1), 200_000)
  await openInHub(game, EventType.starMarket)
  await game.see('ViewCommonConvert')
})
