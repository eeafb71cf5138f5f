import { afterAll, afterEach, expect, test } from 'vitest'
import { word } from '@/globals/word'
import { FightType } from '@/modules/battle/base/fightTypes'
import { VOTimeLockBoxControl } from '@/modules/homepage/vos/VOTimeLockBoxControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendLogin } from '@/modules/protocol/login'
import { SendThemeBox } from '@/modules/protocol/themebox'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { VoThemeBoxControl } from '@/modules/themebox/vos/VoThemeBoxControl'
import { GOLDEN_KEY } from '../content/chests'
import { settings } from '../content/settings'
import { countOf } from '../server/bag'
import { battleEnded } from '../server/battleEnd'
import { coopToday } from '../server/cooperation'
import { did } from '../server/deeds'
import { holdsWeekCard } from '../server/monthCards'
import { seasonEnd } from '../server/seasons'
import { addMedals, themeBoxOf } from '../server/themeBox'
import { purchasesOf } from '../server/till'
import { now } from '../server/time'
import { veteran } from './play/startGame'

// Cards and passes: what each of them opens up, bought by taps.

const game = await veteran()
afterAll(() => game.stop())
afterEach(async () => {
  expect(MeControl.getInstance().DelayRefreshData).toBe(false)
  // Past the guard against double taps.
  await game.wait(3000)
})

const { role } = game.onServer
const rack = VOTimeLockBoxControl.getInstance()
const theme = VoThemeBoxControl.getInstance()
const PAY = 'ViewAlert > btn_ensure'
const SEEN = 'ViewOpenCompensateRewardInfo > btn_confirm'

test('keys skip the wait of a chest, and a video skips a short one', async () => {
  await game.taps('slot_3', 'btn_key', 'btn_skip', SEEN)
  expect([countOf(role, GOLDEN_KEY), rack.boxAt(3)]).toEqual([10, undefined])
  await game.taps('slot_2')
  expect(await game.sees('btn_key'), 'a short wait is not worth a key').toBe(false)
  await game.taps('btn_cost2')
  if (await game.sees('btn_video')) await game.taps('btn_video')
  await game.taps('btn_skip', SEEN)
  expect([rack.role.dayFreeFastReceiveNum, rack.boxAt(2)]).toEqual([1, undefined])
})

test('co-op offers the week card to who would double without it, and then doubles', async () => {
  await game.taps('ButtonHomeCooperate', 'check_double', 'ViewWeedsCard > btn_get', PAY, SEEN)
  await game.seeNo('ViewWeedsCard')
  expect([holdsWeekCard(role), coopToday(role).isDoubling]).toEqual([true, true])
  await game.taps('ViewSelectCooperation > btn_close')
})

test('with the luxury card chests wait for a slot, and with the lifetime card they open at once', async () => {
  await game.taps('slot_5', 'gift_luxuryCard > btn_buy', PAY, SEEN)
  await game.wait(3000)
  await game.taps('gift_lifetimeCard > btn_buy', PAY, SEEN, 'btn_close')
  expect(MeControl.getInstance().voRole.battleSpeedup, 'battles are faster from the next one on').toBe(1)
  for (let won = 0; won < 5; won++)
    battleEnded(role, { fightType: FightType.ladder, isWon: true, hasFought: true })
  await game.see('slot_5', '2/10')
  await game.wait(2000)
  expect(rack.freeSlots, 'the end of a battle calls no chest missed that goes into the line').toBe(8)
  await game.taps('slot_4', 'ViewOpenTimeLockBox > btn_open', 'btn_skip', SEEN)
  await game.see('slot_5', '1/10')
  expect(rack.boxAt(4)).toBeDefined()
})

test('who holds both month cards takes their reward, and its line goes', async () => {
  await game.taps('entrance_activities', 'event_10155', 'gift_monthCard > btn_buy', PAY, SEEN)
  await game.drag([320, 900], [320, 500])
  await game.wait(1500)
  await game.taps('gift_bothCards > btn_buy', SEEN, 'btn_skip', SEEN)
  await game.seeNo('gift_bothCards')
  await game.taps('btn_close')
})

test('the theme box ends with the season', () => {
  expect(theme.m_dataThemebox?.boxEndTime).toBe(seasonEnd(role))
})

test('late in the season the super pass comes with its bonus, and is sold once', async () => {
  const both = settings.themeboxbuymax_rechargeID.value
  await game.hide((seasonEnd(role) - 86_400 - now()) * 1000)
  await game.wait(1500)
  await game.closeGreetings()
  await game.taps('ButtonHomeThemeBox')
  await game.wait(4000)
  await game.taps('btn_vip')
  expect(await game.sees('txt_tips2'), 'the lifetime card leaves no chest to queue').toBe(false)
  await game.taps('btn_super_buy', PAY)
  await game.see('ViewOpenCompensateRewardInfo')
  await game.taps(SEEN)
  expect(themeBoxOf(role)).toMatchObject({ isRecharge: true, isExtraRecharge: true })
  expect(countOf(role, ItemId.doubleMedalCard)).toBe(1)
  SendLogin.__cs__p_recharge_role_recharge({ rechargeID: both, rechargeNum: 1 })
  await game.wait(600)
  expect([await game.sees('ViewAlert'), purchasesOf(role, both).total]).toEqual([false, 1])
})

test('the next level is bought for diamonds, once; a super level pays its chest', async () => {
  const box = themeBoxOf(role)
  const taken = { isPrize: true, isRechargePrize: true }
  const level = box.boxLevel + 1
  for (let each = 1; each <= 30; each++) box.levelData[each] = taken
  addMedals(role, 0)
  await game.taps('ViewThemeBox > btn_close', 'ButtonHomeThemeBox')
  const diamonds = countOf(role, ItemId.diamond)
  await game.taps('list_theme > btn_buy', 'ViewAlert > btn_cost')
  SendThemeBox.__cs__p_role_themeboxlevelcostup({ level })
  await game.wait(300)
  expect([box.boxLevel, diamonds - countOf(role, ItemId.diamond)]).toEqual([level, 38 + 2 * level])

  box.boxLevel = 31
  addMedals(role, 0)
  await game.taps(
    'ViewThemeBox > btn_close',
    'ButtonHomeThemeBox',
    'SuperItemThemeBox#0 > item_box_vip',
    'btn_skip',
    SEEN,
  )
  expect(box.levelData[31]).toEqual({ isRechargePrize: true })
})

test('chests in reserve outlast the luxury card, which is then no longer said to keep more', async () => {
  await game.taps('ViewThemeBox > btn_close')
  await game.passDays(4)
  expect([rack.line.length, await game.see('slot_5')]).toEqual([1, expect.not.stringContaining('/10')])
  await game.tap('slot_5')
  await game.see(word('time_lock_line_tip'))
})

test('a week card that is bought after the day’s co-op battles has all its days from the next one on', async () => {
  coopToday(role).used = settings.match_cooperation_day_give_num.value
  did(role, 'recharged', { recharge: 814501, count: 1200 })
  await game.wait(200)
  expect(VoNewMonthCardControl.getInstance().weeksCardDaysLeft).toBe(settings.week_card_day.value)
  await game.passDays(settings.week_card_day.value)
  expect(holdsWeekCard(role)).toBe(true)
  await game.passDays(1)
  expect(holdsWeekCard(role)).toBe(false)
})
