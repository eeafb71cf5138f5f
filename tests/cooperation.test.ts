import { afterAll, beforeEach, expect, test } from 'vitest'
import { TypeMatching } from '@/consts/TypeMatching'
import { tellPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Camp } from '@/modules/battle/base/kinds'
import { PveActionControl } from '@/modules/battle/base/PveActionControl'
import { VOChatControl } from '@/modules/chat/vos/VOChatControl'
import { openSelectMatch } from '@/modules/gameMatch/panel_matching/selectWays'
import { VOTimeLockBoxControl } from '@/modules/homepage/vos/VOTimeLockBoxControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { limitChallenge } from '../content/events/limitChallenge'
import { MOP_UP_TICKET } from '../content/goods/cooperation'
import { legendGems } from '../content/legendGems'
import { coopPartner } from '../content/partners'
import { item, rowIn } from '../content/rows'
import { settings } from '../content/settings'
import { firstWins, rounds } from '../content/tables/cooperation'
import { setAttribute } from '../server/attributes'
import { countOf, give, stacksOf, take } from '../server/bag'
import { battlesLeft, coopToday, rewardsLeft } from '../server/cooperation'
import { did } from '../server/deeds'
import { startEvent } from '../server/events/course'
import { tellInformation } from '../server/information'
import { wearGem } from '../server/legendGems'
import { sendMail } from '../server/mailbox'
import { openMatchOf } from '../server/matches/Match'
import { tallyOf } from '../server/matches/tallies'
import { takeAll } from '../server/prizes'
import { taskOf, taskPrizes, tellTasks } from '../server/tasks'
import { drawMedals, tellThemeBox } from '../server/themeBox'
import { now } from '../server/time'
import { Partner } from './play/Partner'
import { sureIn } from './play/prizes'
import { veteran } from './play/startGame'
import { makeSure } from './play/sureDrop'

const CARD = settings.item_id_cooparationCard.value
/** Of the season's challenge: ten co-op battles. */
const COOP_TASK = 823110

const game = await veteran()
const { role } = game.onServer
const partner = new Partner(game)
afterAll(() => game.stop())

const holdDiamonds = (count: number): void => {
  take(role, [item(ItemId.diamond, countOf(role, ItemId.diamond))])
  give(role, [item(ItemId.diamond, count)])
}

const firstWinIds = firstWins.rows.map(({ id }) => Number(id))

/** While some of them wait, the button leads to them. */
function takeRewards(ids = [...firstWinIds, ...limitChallenge.tasks.map(({ id }) => id)]): void {
  takeAll(taskPrizes(role, ids))
  tellTasks(role)
}

/** The day's battles are used up, and a tap asks whether one more is worth diamonds. */
async function beOfferedAnother(): Promise<void> {
  holdDiamonds(15)
  takeRewards()
  coopToday(role).used = settings.match_cooperation_day_give_num.value
  tellInformation(role)
  await game.see('ButtonHomeCooperate', word('coop_left_today', 0))
  await game.tap('ButtonHomeCooperate')
}

const openPanel = () => partner.open('ButtonHomeCooperate', 'ViewSelectCooperation')
const closePanel = () => partner.confirm('ViewSelectCooperation', 'btn_close')

async function startQuickly(): Promise<void> {
  await partner.confirm('ViewSelectCooperation', 'btn_quick')
  await game.see('random_dice_me')
  await game.seeNo('ViewGameSubloading')
}

async function winTwoRewards(): Promise<void> {
  await startQuickly()
  await partner.play(8000)
  await game.see('rewardPreview', '2\n50')
  await partner.giveUp()
  await partner.goHome()
}

beforeEach(async () => {
  // A second one would turn into diamonds.
  take(role, [item(coopPartner.id, countOf(role, coopPartner.id))])
  Object.assign(coopToday(role), { used: 0, played: 0, rewards: 0, bought: 0 })
  tellInformation(role)
  await game.wait(200)
})

test('a veteran holds out beside a robot, is paid once for the wave, and finds it in the log', async () => {
  const [cards, battles] = [countOf(role, CARD), battlesLeft(role)]
  const slots = VOTimeLockBoxControl.getInstance()
  expect(slots.freeSlots).toBe(1)
  const gem = legendGems.find(({ worn }) => worn)!
  give(role, [item(gem.id, 1)])
  expect(wearGem(role, 1, gem.id)).toBe(true)
  await partner.findBattle()
  expect(await partner.play(60_000)).toBe(true)
  await partner.giveUp()

  const { bestWave } = coopToday(role)
  expect(bestWave).toBeGreaterThan(2)
  await game.see('ViewPvpEndCoopration', word('pve_battle_wave', bestWave))
  await partner.goHome()
  const won = sureIn(rowIn(rounds, bestWave).prize!, CARD)
  expect([countOf(role, CARD), battlesLeft(role)]).toEqual([cards + won, battles - 1])
  expect(slots.freeSlots).toBe(0)

  await partner.open('pvpModerl', 'ViewSelectMatch')
  await partner.open('btn_log', 'ViewFightLog')
  await game.tap('tab_cooperation')
  await game.see('list_log', word('pve_battle_wave', bestWave))
  await game.see('item_me > item_gem')
  for (const panel of ['ViewFightLog', 'ViewSelectMatch']) await partner.confirm(panel, 'btn_close')
})

test("a battle that ends on the robot partner's side is no victory", async () => {
  await partner.findBattle()
  await partner.play(10_000)
  PveActionControl.getInstance().playerBloodChange(Camp.other, 1)
  await partner.goHome()
  expect(tallyOf(role, FightType.cooperation)).toMatchObject({ winNum: 0, lostNum: 2 })
})

test('where nothing may be sold, the panel offers no cards, and the till takes nothing', async () => {
  const offers = ['panel_operate', 'check_double', 'panel_speedup']
  const offered = () => Promise.all(offers.map(name => game.sees(`ViewSelectCooperation > ${name}`)))
  tellPage({ __iosShieldingRecharge: 1 })
  await openPanel()
  expect(await offered()).toEqual([false, false, false])
  expect(RechargeControl.getInstance().request(settings.coop_recharge_config_id.value)).toBe(false)
  await closePanel()
  tellPage({ __iosShieldingRecharge: 0 })
  await openPanel()
  expect((await offered()).slice(0, 2)).toEqual([true, true])
  await closePanel()
})

test('a battle that outlasts midnight costs the new day nothing, and is paid, by a card that ended then too', async () => {
  const cards = countOf(role, CARD)
  const lastDay = now() - (settings.week_card_day.value - 1) * 86_400
  setAttribute(role, Attr.ROLE_ATTR_PRIVILEGE_WEEKCARDTIME, lastDay)
  coopToday(role).isDoubling = true
  await partner.findBattle()
  await partner.play(8000)
  await game.passDays()
  await partner.giveUp()
  await partner.goHome()
  expect([coopToday(role).used, coopToday(role).rewards, countOf(role, CARD)]).toEqual([0, 0, cards + 2])
})

test('beyond the day’s rewards a battle promises only medals, also after midnight, and none when they are used up', async () => {
  coopToday(role).rewards += rewardsLeft(role)
  tellInformation(role)
  await game.wait(200)
  await partner.findBattle()
  await partner.play(40_000)
  await game.passDays()
  await partner.play(60_000)
  const wave = Number((await game.see('text_wave')).match(/\d+/)![0])
  const medals = rowIn(rounds, wave).dropThemeMedal!
  // The card doubles them.
  expect(await game.see('rewardPreview')).toBe(String(2 * medals))
  drawMedals(role, settings.theme_medal_max_num.value)
  tellThemeBox(role)
  await partner.play(100_000)
  expect(await game.sees('rewardPreview')).toBe(false)
  await partner.giveUp()
  // The party's stones, which every battle brings, don't hide why there is nothing else.
  await game.see('ViewPvpEndCoopration > list_reward', 'x3')
  await game.see('ViewPvpEndCoopration > txt_limit', word('coop_only_chests'))
  await partner.goHome()

  takeRewards()
  Object.assign(coopToday(role), {
    used: settings.match_cooperation_day_give_num.value,
    rewards: settings.match_cooperation_day_prize_num.value,
  })
  tellInformation(role)
  await game.see('ButtonHomeCooperate', word('coop_left_today', 0))
  await game.tap('ButtonHomeCooperate')
  await game.see('ViewAlert', word('coop_only_chests'))
  await partner.confirm('ViewAlert', 'btn_cancel')
})

test('a quick word goes into the window, and a robot answers it', async () => {
  const lines = () => VOChatControl.getInstance().m_cooperationChatList.map(({ self }) => self)
  await partner.findBattle()
  await game.taps('btn_chat', 'ViewPvpChatMain > txt_word#1')
  expect(lines()).toEqual([true])
  await game.wait(1500)
  expect(lines()).toEqual([true, false])
  await game.taps('ViewPvpChatMain > btn_close')
  await partner.giveUp()
  await partner.goHome()
})

test('mop-up opens with a round reached today, and costs a ticket, a battle and a reward', async () => {
  await openPanel()
  await game.tap('btn_mop_up')
  await game.see(word('match_mop_up_cooperate_count', 20))
  did(role, 'reachedWave', { fightType: FightType.cooperation, count: 22 })
  tellInformation(role)
  await game.wait(200)
  const held = () => [countOf(role, MOP_UP_TICKET), battlesLeft(role), rewardsLeft(role), countOf(role, CARD)]
  const before = held()
  await partner.open('btn_mop_up', 'ViewMopUp')
  await game.tap('btn_consume_props')
  await partner.confirm('ViewOpenMopUpRewardInfo')
  const cards = sureIn(rowIn(rounds, 22).prize!, CARD)
  expect(held().map((count, at) => count - before[at])).toEqual([-1, -1, -1, cards])
  // One that has been earned by a wave only needs to be claimed.
  take(role, [item(MOP_UP_TICKET, countOf(role, MOP_UP_TICKET))])
  await game.wait(200)
  await game.tap('btn_consume_props')
  await game.see(word('claim_first', ItemTableDataUtils.getName(MOP_UP_TICKET), 1))
  await closePanel()
  await partner.confirm('ViewMopUp', 'btn_close')
  await openPanel()
  await closePanel()
})

test("at weekends the limit challenge pays on, once the first wins are taken, also after the day's last battle", async () => {
  startEvent(role, limitChallenge.clientType)
  coopToday(role).used = settings.match_cooperation_day_give_num.value
  tellInformation(role)
  did(role, 'reachedWave', { fightType: FightType.cooperation, count: 30 })
  takeRewards(firstWinIds)
  await openPanel()
  await game.see('ViewSelectCooperation', word('coop_limit_challenge'))
  const gold = countOf(role, ItemId.gold)
  await game.tap(`list_reward > ${word('pve_battle_wave', 10)}`)
  await partner.confirm('ViewOpenCompensateRewardInfo', 'btn_confirm')
  expect(countOf(role, ItemId.gold)).toBe(gold + 300)
  await closePanel()
})

test('a used-up day offers one more battle for diamonds', async () => {
  await beOfferedAnother()
  await partner.confirm('ViewAlert')
  await closePanel()
  expect([battlesLeft(role), countOf(role, ItemId.diamond)]).toEqual([1, 5])
})

test('the week card doubles one reward for two of the day’s battles', async () => {
  setAttribute(role, Attr.ROLE_ATTR_PRIVILEGE_WEEKCARDTIME, now())
  const counted = () => taskOf(role, COOP_TASK)!.taskCount
  const held = () => [countOf(role, CARD), battlesLeft(role), rewardsLeft(role), counted()]
  const before = held()
  await openPanel()
  await game.tap('check_double')
  await winTwoRewards()
  expect(held().map((count, at) => count - before[at])).toEqual([2, -2, -1, 2])
  expect(coopToday(role)).toMatchObject({ isDoubling: false, doubled: 1 })
})

test('the luxury card takes several rewards at once, as far as the diamonds go, each with its chance of a partner', async () => {
  makeSure(coopPartner.drop)
  setAttribute(role, Attr.ROLE_ATTR_LUXURY_MONTN_CARD_NUM, 1)
  setAttribute(role, Attr.ROLE_ATTR_PRIVILEGE_LUXURYMONTHCARDTIME, now())
  holdDiamonds(30)
  await openPanel()
  await game.tap('btn_up')
  await game.see('panel_operate', 'x2')
  sendMail(role, { title: '礼物', fromName: '邮差', msg: '', annex: [item(ItemId.diamond, 1000)] })
  await game.tap('btn_up')
  // Those that wait there would do.
  await partner.confirm('ViewEmail', 'btn_close')
  await game.tap('check_double')
  await game.see('panel_operate', word('cooperation_today_reward_times_tips', 3))
  await game.tap('check_double')
  await game.see('panel_operate', word('cooperation_today_reward_times_tips', 2))
  await closePanel()

  openSelectMatch(TypeMatching.MATCH_TYPE_COOPER)
  await game.see('ViewSelectMatch > txt_rewards', word('coop_rewards_bought', 2, 20))
  await partner.confirm('ViewSelectMatch', 'btn_close')
  await openPanel()
  const cards = countOf(role, CARD)
  await winTwoRewards()
  expect([countOf(role, CARD) - cards, countOf(role, ItemId.diamond), rewardsLeft(role)]).toEqual([2, 10, 6])
  // The second one has raised the first.
  expect(stacksOf(role).find(({ id }) => id === coopPartner.id)?.level).toBe(2)
})

test('bought speed goes into the next match', async () => {
  await openPanel()
  await game.tap('check_speedup')
  await partner.confirm('ViewCoopRecharge', 'btn_buy')
  await partner.confirm('ViewAlert')
  await game.tap('btn_confirm')
  await startQuickly()
  expect(openMatchOf(role)).toBeDefined()
  const script = await game.inBattle(
    ({ VOPveControl }) => VOPveControl.getInstance().m_voPveBattleEnterInfo.m_csvPveBattleData?.pveXmlId,
  )
  expect(script).toBe('coop_quick')
  await partner.giveUp()
  await partner.goHome()
})

test('a rewarded battle may bring the partner that the panel shows', async () => {
  makeSure(coopPartner.drop)
  await openPanel()
  await game.see('ViewSelectCooperation > itemPartnerDrop')
  await closePanel()
  await partner.findBattle()
  await partner.play(20_000)
  await partner.giveUp()
  await partner.goHome()
  expect(countOf(role, coopPartner.id)).toBe(1)
})

test('midnight takes back the offer of a further battle: the player goes in, and pays nothing', async () => {
  await beOfferedAnother()
  await game.see('ViewAlert > btn_ensure')
  await game.passDays()
  await game.seeNo('ViewAlert')
  await game.tap('ButtonHomeCooperate')
  // Yesterday's choice of several rewards would cost diamonds today.
  await game.see('panel_operate', 'x1')
  await closePanel()
  expect([coopToday(role).bought, countOf(role, ItemId.diamond)]).toEqual([0, 15])
})
