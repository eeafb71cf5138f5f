import { afterAll, expect, test } from 'vitest'
import { mayPay } from '@/modules/activity_cid_testing/ageChecks'
import { MeControl } from '@/modules/me_data/MeControl'
import { settings } from '../content/settings'
import { openGame } from './play/startGame'

const game = await openGame({ host: 'androidMinor' })
afterAll(() => game.stop())
await game.tap('btn_create')
await game.reachHome()
await game.see('ViewCountdown')
await game.wait(500)
await game.tap('ViewCountdown > btn_close')
await game.seeNo('ViewCountdown')

test.each([
  [0, 50, undefined],
  [0, 60, '200元'],
  [160, 30, undefined],
  [160, 40, '40元'],
  [230, 1, '0元'],
])(
  'in the app a player of twelve who has spent %i yuan pays %i; refused, they read what is left: %s',
  async (spent, price, left) => {
    MeControl.getInstance().voRole.montherChargeNum = spent * 100
    expect(mayPay(price * 100)).toBe(!left)
    if (!left) return
    expect(await game.see('ViewRechargeAlert > txt_amount')).toBe(left)
    await game.wait(500)
    await game.tap('ViewRechargeAlert > btn_ok')
    await game.seeNo('ViewRechargeAlert')
  },
)

test('when the evening ends, so does play, however much time is left', async () => {
  Object.assign(settings.minor_day_ends, { value: new Date(game.date).getHours() })
  await game.hide(60_000)
  await game.see('ViewCountdown', '已经用完')
})
