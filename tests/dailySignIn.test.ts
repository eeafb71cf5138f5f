import { afterAll, expect, test } from 'vitest'
import { VoEveryDaySignInControl } from '@/modules/game_setting/panel_everydaysignin/vo/VoEveryDaySignInControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { settings } from '../content/settings'
import { countOf } from '../server/bag'
import { veteran } from './play/startGame'

const game = await veteran()
afterAll(() => game.stop())
const store = VoEveryDaySignInControl.getInstance()
const gold = () => countOf(game.onServer.role, ItemId.gold)

async function claim(button: string, amount: string): Promise<void> {
  await game.wait(500)
  await game.tap(button)
  await game.see('ViewOpenCompensateRewardInfo', amount)
  await game.wait(1500)
  await game.tap('btn_confirm')
  await game.seeNo('ViewOpenCompensateRewardInfo')
}

test("the day's prize is paid once, and once more for a video", async () => {
  const before = gold()
  await game.tap('entrance_gifts')
  await game.see('entrance_dailySignIn > img_point')
  await game.wait(500)
  await game.tap('entrance_dailySignIn')
  await claim('btn_ordinary', '300')
  expect([gold(), store.isEveryDaySignInRedPoint()]).toEqual([before + 300, false])
  await claim('btn_AD_get', '300')
  await game.see('明天再来吧！')
  store.requestC_Role_TotalSignInReceivePrize(true, true)
  await game.see('签到奖励暂时无法领取')
  expect(gold()).toBe(before + 600)
})

test('midnight brings the next day, and days that are missed cost nothing', async () => {
  await game.passDays(3)
  await game.see('btn_ordinary')
  expect([1, 2, 3].map(day => store.isSignIn(1, day)).concat(store.isSignIn(2, 1))).toEqual([1, 1, 2, 3])
})

test('a head that the player has is not the prize of the week again', async () => {
  const { role } = game.onServer
  const [owl, beans] = [1003, ItemId.rainbow]
  Object.assign(role.kept.dailySignIn!, { daysBefore: 5, isReceive: true, isExtraReceive: false })
  await game.passDays(1)
  expect(await game.see('item_last')).not.toContain('x15')
  await claim('btn_ordinary', 'x15')
  const before = countOf(role, beans)
  Object.assign(role.kept.dailySignIn!, { daysBefore: 14 + 5, isReceive: true, isExtraReceive: false })
  await game.passDays(1)
  await game.see('item_last', 'x15')
  await claim('btn_ordinary', 'x15')
  expect([countOf(role, owl), countOf(role, beans) - before]).toEqual([1, 15])
})

test('the last day promises no other one; then the panel closes, and nothing more is paid', async () => {
  const days = 14 * settings.total_signin_round_num.value
  Object.assign(game.onServer.role.kept.dailySignIn!, { daysBefore: days - 2, isReceive: true })
  await game.passDays(1)
  await claim('btn_AD_get', '100')
  await game.see('ViewEveryDaySignIn', '已全部领完！')
  await game.passDays(1)
  await game.seeNo('ViewEveryDaySignIn')
  store.requestC_Role_TotalSignInReceivePrize(true, false)
  await game.see('签到奖励暂时无法领取')
  expect(store.isEveryDaySignInRedPoint()).toBe(false)
})
