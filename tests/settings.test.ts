import { afterAll, expect, test, vi } from 'vitest'
import { SoundControl } from '@/common/sound/SoundControl'
import { browser } from '@/engine/browser'
import { storage } from '@/engine/Storage'
import { tellPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { VOPveControl } from '@/modules/battle/base/vos/VOPveControl'
import { CommonTipsControl } from '@/modules/common_tips/CommonTipsControl'
import { CommonTipsSever } from '@/modules/common_tips/vos/CommonTipsSever'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { game as features } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { setAttribute } from '../server/attributes'
import { countOf } from '../server/bag'
import { did } from '../server/deeds'
import { worldOf } from '../server/roles'
import { int64Of } from '../server/wire'
import { Duelist } from './play/Duelist'
import { rewardsShown } from './play/prizes'
import { newPlayer } from './play/startGame'

const game = await newPlayer('Ann')
afterAll(() => game.stop())
const { role } = game.onServer

async function doubleTap(name: string): Promise<void> {
  const place = await game.placeOf(name)
  for (const _ of [1, 2]) {
    await game.tap(place)
    await game.wait(150)
  }
}

const openSettings = () => game.taps('btn_setting', 'list_menu > btn_setting')

test('the notice board opens once on a new notice, and its red points go when their tabs are seen', async () => {
  await game.taps('btn_setting')
  await game.see('btn_notice > img_point')
  await game.taps('btn_notice')
  await game.see('list_notice', '亲爱的玩家')
  await game.see('list_notice', '欢迎来到英雄塔防')
  await game.see('tab_log > img_point')
  await game.taps('tab_log')
  await game.see('list_log', '城门开启')
  await game.taps('btn_confrim', 'btn_setting')
  expect(await game.sees('btn_notice > img_point')).toBe(false)
  await game.taps('btn_notice')
  await game.see('list_heros')
  await game.taps('btn_confrim')
})

test('an announcement calls at each login, until its reader wants no more of it', async () => {
  const openMenuAgain = async () => {
    go.login()
    await game.tap('btn_begin')
    await game.reachHome()
    await game.closeGreetings()
    await game.taps('btn_setting')
  }
  await openMenuAgain()
  await game.see('btn_notice > img_point')
  await game.taps('btn_notice', 'tab_notice', 'forbid_checkBox', 'btn_confrim')
  await openMenuAgain()
  expect(await game.sees('btn_notice > img_point')).toBe(false)
  await game.taps('btn_notice', 'btn_confrim')
})

test('advice pays who follows it, and the guide is read page by page', async () => {
  did(role, 'merged', { fightType: 1, hero: 101, count: 100 })
  await game.taps('btn_setting')
  await game.see('btn_game_stuck > img_point')
  await game.taps('btn_game_stuck', 'btn_receive')
  await game.wait(1500)
  await game.taps('btn_confirm', 'btn_close', 'btn_setting', 'btn_fightGuide', 'btn_guide', 'btn_right')
  await game.see('item_page', '2/3')
  await game.taps('tab_bosses')
  await game.see('item_page', '1/2')
  await game.taps('btn_close', 'btn_recommend')
  await game.see('ViewHeroCardGroup')
  await game.taps('btn_close')
  await game.see('ViewHeroCultivateMain')
  await game.taps('btn_pvp')
})

test('the menu leads to the logs, the ranks and the terms; the privacy text leaves it open', async () => {
  for (const [button, view, close] of [
    ['btn_fightlog', 'ViewFightLog', 'btn_close'],
    ['btn_cooprationRank', 'ViewRankMain', 'btn_close'],
    ['btn_hide', 'ViewAgreementPrivacyInfo', 'button_yes'],
    ['btn_privacy', 'ViewPrivacyInfo', 'button_yes'],
  ]) {
    await game.taps('btn_setting', button, `${view} > ${close}`)
    expect([await game.sees(view), await game.sees('ViewSettingMain')]).toEqual([
      false,
      button === 'btn_privacy',
    ])
  }
  await game.taps('btn_close')
  for (const [button, best] of [
    ['btn_cooprationRank', 'rank_hall_2'],
    ['btn_battleRank', 'rank_hall_1'],
  ] as const) {
    await game.taps('btn_setting', button)
    await game.see('ViewRankMain', word(best))
    await game.taps('btn_close')
  }
})

test("the menu offers the host's support only where there is one, and tells it who asks", async () => {
  await game.taps('btn_setting')
  expect(await game.sees('btn_support')).toBe(false)
  const support = vi.fn()
  tellPage({ __support: support, __supportNum: 2 })
  await game.taps('btn_close', 'btn_setting')
  await game.see('btn_support > img_point')
  await game.taps('btn_support', 'btn_setting')
  expect(await game.sees('btn_support > img_point')).toBe(false)
  await game.taps('btn_close')
  tellPage({ __support: undefined })
  expect(support).toHaveBeenCalledExactlyOnceWith(expect.any(Number), 'Ann', expect.stringMatching(/./))
})

test('a gift code: none, wrong, good, used', async () => {
  const shown = rewardsShown()
  const redeem = async (code: string) => {
    await game.write('txt_input', code)
    await game.taps('ViewSettingExchange > btn_exchange')
  }
  const diamonds = countOf(role, ItemId.diamond)
  await openSettings()
  await game.taps('btn_exchange', 'ViewSettingExchange > btn_exchange')
  await redeem('constructor')
  await game.see(word('GiftChange_code_-2'))
  await game.write('txt_input', ' welcome')
  await game.wait(600)
  await doubleTap('ViewSettingExchange > btn_exchange')
  await game.see('ViewOpenCompensateRewardInfo')
  await game.wait(1500)
  await game.taps('btn_confirm')
  expect(await game.sees('ViewSetting')).toBe(false)
  await openSettings()
  await game.taps('btn_exchange')
  await redeem('WELCOME')
  await game.see(word('GiftChange_code_5'))
  expect(countOf(role, ItemId.diamond)).toBe(diamonds + shown(ItemId.diamond))
  await game.taps('btn_close')
})

test('the assistant follows the trophies until the player chooses', async () => {
  const at = async (score: number) => {
    setAttribute(role, Attr.ROLE_ATTR_SCORE, score)
    await game.wait(100)
    return features.assitBattleOpenState()
  }
  expect([await at(0), await at(999), await at(1000)]).toEqual([true, true, false])
  await game.see(word('setting_assist_over'))
  await game.taps('setting_assist')
  expect(await at(1200)).toBe(true)
  await game.taps('setting_assist')
  expect([await at(100), await at(90)]).toEqual([false, false])
})

test('the language is stored, and the game loads again for it', async () => {
  const reload = vi.spyOn(browser, 'reload')
  const { LanguageContorl } = await import('@/common/language/LanguageContorl')
  await game.taps('btn_language', 'ViewAlert > btn_ensure')
  expect([reload.mock.calls.length, new LanguageContorl().LanguageType]).toEqual([1, 1])
  LanguageContorl.getInstance().SetLanguageType(0)
  new LanguageContorl()
  expect(storage.getItem('LANGUE_STORAGE_KEY_TESSIK')).toBe('0')
})

test('an opponent can be reported once a day', async () => {
  const [other] = worldOf(role).residents
  for (const _ of [1, 2]) {
    CommonTipsSever.getInstance().sendFightReportMsg(int64Of(other.id), 0, 1, other.name)
    await game.wait(200)
  }
  await game.see(word('report_success_tips'))
  expect([CommonTipsControl.getInstance().reports.m_reportNum, other.kept.complaints]).toEqual([
    4,
    { count: 1 },
  ])
})

test('a deletion logs out, greets at the next login, and can be taken back', async () => {
  await game.taps('btn_destory_account')
  await doubleTap('btn_enter')
  await game.taps('btn_enter1')
  await game.see(word('txt_destory_account_success_tips'))
  await game.wait(20_000)
  await game.taps('btn_begin')
  await game.see('ViewDestoryAccount', '14天')
  await game.wait(600)
  await game.taps('btn_return')
  await game.seeNo('ViewDestoryAccount')
  await game.passDays(16)
  await game.wait(60_000)
  await game.see('btn_setting')
})

test('when its time has come the account is gone, also under a player who has stayed', async () => {
  await openSettings()
  await game.taps('btn_destory_account', 'btn_enter', 'btn_enter1', 'btn_begin')
  await game.see('ViewDestoryAccount')
  await game.wait(600)
  await game.taps('btn_close')
  await game.passDays(16)
  await game.wait(60_000)
  await game.see('btn_begin')
  await game.logIn('Bea')
  await game.reachHome()
  expect(worldOf(role).players.map(({ name }) => name)).toEqual(['Bea'])
})

test('the switches take effect, and the next battle has them', async () => {
  await openSettings()
  await game.taps('setting_music', 'setting_damage', 'setting_weaken', 'btn_close')
  expect(SoundControl.getInstance().musicMuted).toBe(true)
  await new Duelist(game).search()
  await game.until('battle', () => VOPveControl.getInstance().damageTypeShow === 1)
  expect(VOPveControl.getInstance().weakenTypeEffect).toBe(1)
})
