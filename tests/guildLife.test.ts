import { afterAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import { GUILD_COIN, GuildRefusal, Job } from '@/modules/game_union/guildKinds'
import { UnionTabControl } from '@/modules/game_union/UnionTabControl'
import { VOUnionWarControl } from '@/modules/game_union/union_battle/VOUnionWarControl'
import { additionOf, getFeastValue } from '@/modules/game_union/union_feast/feastRules'
import { VoUnionFeastControl } from '@/modules/game_union/union_feast/vos/VoUnionFeastControl'
import { openBorrowing, openLending } from '@/modules/game_union/union_rentHero/lendingWays'
import { VOUnionBargainControl } from '@/modules/game_union/vo/VOUnionBargainControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { SendSociaty, sociaty } from '@/modules/protocol/sociaty'
import { SociatyWarTaskTableData } from '@/staticdata/guild'
import { item } from '../content/rows'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, give, take } from '../server/bag'
import { features } from '../server/features'
import { scoreOfGuild } from '../server/guilds/guildLeague'
import { borrowedBy } from '../server/guilds/guildLending'
import { medalsOfGuild } from '../server/guilds/guildMedals'
import {
  guildLife,
  guildOf,
  guildsOf,
  levelRowOf,
  memberOf,
  membersOf,
  tellMembership,
} from '../server/guilds/guilds'
import { warEffort } from '../server/guilds/guildWar'
import { mailsOf } from '../server/mailbox'
import { openMatchOf } from '../server/matches/Match'
import { isResident, worldOf } from '../server/roles'
import { rowsOf } from '../server/tables'
import { taskOf } from '../server/tasks'
import { dayOf, now, startOf } from '../server/time'
import { int64Of } from '../server/wire'
import { anotherVeteran } from './play/anotherPlayer'
import { inMails } from './play/mails'
import { nothingWaits } from './play/nothingWaits'
import { rewardsShown } from './play/prizes'
import { veteran } from './play/startGame'
import { askServer, open, tap } from './play/steps'

const game = await veteran()
afterAll(() => game.stop())

const { role } = game.onServer
const coins = () => countOf(role, GUILD_COIN)
const LUCK = Attr.ROLE_ATTR_SOCIATYSHOPLUCK
const OPEN_CHESTS = 811210

async function passTo(hour: number): Promise<void> {
  await game.hide((startOf(dayOf()) + hour * 3600 - now()) * 1000)
  await game.wait(1500)
}

async function takeRewards(): Promise<void> {
  await game.see('ViewOpenCompensateRewardInfo')
  await game.wait(2000)
  await game.tap('ViewOpenCompensateRewardInfo > btn_confirm')
  await game.seeNo('ViewOpenCompensateRewardInfo')
}

test('a guild of residents admits at once; before their hours, bargain and feast say so', async () => {
  const [guild] = guildsOf(worldOf(role))
  const { level } = guild
  guild.level = 9
  const { exp } = guild
  await game.passDays(1)
  // Its residents have signed in.
  expect(guild.exp).toBeGreaterThan(exp)
  guild.level = level
  await game.tap('btn_union')
  await open(game, 'Lionheart', 'ViewUnionInfo')
  await open(game, 'btn_apply', 'ViewJoinUnionSuccessful')
  await game.tap('btn_i_kown')
  await game.seeNo('ViewJoinUnionSuccessful')
  await game.tap('btn_bargain')
  await game.see(word('union_bargain_tips', '12:00'))
  expect(askServer(game, sociaty.Sociaty_Bargainirg).error).toBe(Refusal.closed)
  await open(game, 'btn_feast', 'ViewUnionFeastMain')
  await game.tap('btn_list')
  await game.see(word('union_feast_not_open'))
  await game.tap('ViewUnionFeastMain > btn_close')
  // The page has slept until shortly before noon, when the bargain begins.
  await passTo(12 - 10 / 3600)
  expect(await game.sees('btn_bargain > img_point')).toBe(false)
  await game.wait(12_000)
  await game.see('btn_bargain > img_point')
  await passTo(13)
})

test('the own sign-in fills the chest, also in a guild of the highest level; it and a box of the season are paid once, and count as opened', async () => {
  const opened = () => taskOf(role, OPEN_CHESTS)!.taskCount
  const before = coins()
  const openedBefore = opened()
  const shown = rewardsShown()
  await game.tap('click_union_detailed')
  await game.tap('tab_sign_in')
  await game.see('pro_sentiment > txt_num', '140/150')
  expect(askServer(game, sociaty.Sociaty_RoleReceiveSignInPrize).errorcode).toBe(Refusal.notReached)
  await game.tap('btn_signIn')
  await game.see('btn_signIn > title', word('已签到'))
  await game.tap('item_signin_reward')
  await takeRewards()

  await game.tap('tab_boxes')
  await game.wait(500)
  await game.tap('list_union_box > item_box#7')
  await takeRewards()
  await open(game, 'btn_write', 'ViewUnionDanBoxLeaveAMessage')
  await game.write('txt_content', 'Hooray')
  await game.tap('btn_ensure')
  await game.see('txt_msg', 'Hooray')
  for (const [message, content] of [
    [sociaty.Sociaty_RoleSignIn, {}],
    [sociaty.Sociaty_RoleReceiveSignInPrize, {}],
    [sociaty.Sociaty_RoleReceiveSociatyBoxPrize, { boxID: 1 }],
    [sociaty.Sociaty_RoleReceiveSociatyBoxPrize, { boxID: 4 }],
  ] as const)
    expect(askServer(game, message, content).errorcode).not.toBe(0)
  expect(coins()).toBe(before + shown(GUILD_COIN))
  expect(opened()).toBe(openedBefore + 2)
})

test('a donation of gold or a video brings coins, and a line in the chat', async () => {
  const before = coins()
  const shown = rewardsShown()
  await game.seeNo('ViewUnionDanBoxLeaveAMessage')
  await game.tap('tab_members')
  await open(game, 'btn_union_donation', 'ViewUnionDonation')
  for (const way of ['btn_gold', 'btn_video']) {
    await game.tap(way)
    await takeRewards()
  }
  await game.tap('ViewUnionDonation > btn_close')
  await game.seeNo('ViewUnionDonation')
  await game.tap('ViewUnionDetailedMain > btn_close')
  await game.see(word('union_chat_log_5', role.name, 20))
  expect(coins()).toBe(before + shown(GUILD_COIN))
})

test('a box is sold for its whole price only, and brings luck', async () => {
  take(role, [item(GUILD_COIN, coins() - 29)])
  await open(game, 'item_union_tab > btn_shop', 'ViewUnionShopTab')
  await game.see('list_box', word('union_shop_luck', '+2'))
  // The war's fallen bosses have earned most.
  await game.tap('loader_btn#0')
  await game.see('ViewUnionPrincesWarMain')
  warEffort(role).claimedTasks.push(...rowsOf(SociatyWarTaskTableData).map(({ id }) => id))
  SendSociaty.__cs__p_sociaty_war_rolegettaskdata({})
  await game.wait(500)
  await game.tap('ViewUnionPrincesWarMain > btn_close')
  await game.seeNo('ViewUnionPrincesWarMain')
  // The season's chests hold some.
  await game.tap('loader_btn#0')
  await game.see('ViewUnionDetailedMain > list_union_box')
  await game.tap('ViewUnionDetailedMain > btn_close')
  await game.seeNo('ViewUnionDetailedMain')
  nothingWaits()
  await game.tap('loader_btn#0')
  await game.see(word('utils_notEnough', word('item_name_11')))
  give(role, [item(GUILD_COIN)])
  await game.wait(300)
  await game.tap('loader_btn#0')
  await takeRewards()
  expect([coins(), attribute(role, LUCK)]).toEqual([0, 2])
})

test('who leaves the shop while the strip runs to their legend gets it, and keeps the luck beyond', async () => {
  setAttribute(role, LUCK, 115)
  await game.see('item_union_tab > btn_shop > img_point')
  await game.tap('btn_reward')
  await game.wait(1000)
  expect(await game.sees('ViewOpenCompensateRewardInfo')).toBe(false)
  await game.tap('item_union_tab > btn_chat')
  await takeRewards()
  await open(game, 'item_union_tab > btn_shop', 'ViewUnionShopTab')
  await game.tap('btn_reward')
  await game.see(word('union_shop_luck_lacking'))
  expect([attribute(role, LUCK), UnionTabControl.getInstance().hasRedPoint('shop')]).toEqual([15, false])
})

test('the bargain is cut once, and bought once at the price that is left', async () => {
  const calls = () => UnionTabControl.getInstance().hasRedPoint('bargain')
  expect(calls()).toBe(true)
  await open(game, 'btn_bargain', 'btn_haggle')
  expect(await game.sees('ViewUnionShopTab')).toBe(false)
  await game.tap('btn_haggle')
  await game.see('btn_buy')
  const store = VOUnionBargainControl.getInstance()
  expect(calls()).toBe(false)
  expect(askServer(game, sociaty.Sociaty_Bargainirg).error).toBe(Refusal.taken)
  take(role, [item(ItemId.diamond, countOf(role, ItemId.diamond) - 500 + store.getTotalBargain())])
  await game.wait(500)
  await game.tap('btn_buy')
  await game.see(word('union_bargain_may_fall'))
  await game.wait(500)
  await tap(game, 'ViewAlert > btn_close')
  // Whoever has cut last may tap on to haggle, too.
  for (const mate of membersOf(guildOf(role)!).filter(isResident))
    askServer({ onServer: { role: mate } } as typeof game, sociaty.Sociaty_Bargainirg)
  SendSociaty.__cs__p_sociaty_getbargainirgdata({})
  await game.wait(1000)
  await tap(game, 'btn_buy')
  await game.see(word('common_prompt_diamond', store.m_bargainData!.currPrice))
  await game.wait(500)
  await game.tap('ViewAlert > btn_cost')
  await game.until('it is bought', () => store.getHagglePlayer()?.isBuy)
  expect(askServer(game, sociaty.Sociaty_BuyBargainirgGoods).error).toBe(9)
  for (let tries = 0; tries < 10; tries++) {
    await game.wait(1500)
    for (const way of ['btn_skip', 'btn_confirm']) if (await game.sees(way)) await game.tap(way)
  }
})

test('the two strongest guests add to a table', () => {
  const addition = additionOf(500, [100, 600, 100_000])
  expect([(100 * addition).toFixed(2), Math.floor(getFeastValue(100_000, addition) / 600)]).toEqual([
    '13.26',
    188,
  ])
})

test('dining with residents holds the player in the guild, and pays by mail', async () => {
  const feast = VoUnionFeastControl.getInstance()
  const mails = mailsOf(role).length
  await open(game, 'btn_feast', 'ViewUnionFeastMain')
  await open(game, 'btn_list', 'btn_join')
  await game.tap('btn_join')
  await game.see('btn_leave')
  await game.wait(35_000)
  expect(askServer(game, sociaty.Sociaty_RoleLeaveSociaty).errorcode).toBe(GuildRefusal.leaveAtFeast)
  expect([await game.sees('btn_leave'), feast.tableInfo!.member.length > 1]).toEqual([false, true])
  await game.wait(60_000)
  await game.see(word('union_feast_over'))
  expect([mailsOf(role).length - mails, feast.rewardsLeft, feast.serverdata.dinnerValue > 0]).toEqual([
    1,
    2,
    true,
  ])
})

test('from a finished table the player moves to another, leaves it, and opens one', async () => {
  const feast = VoUnionFeastControl.getInstance()
  const before = feast.tableInfo!.tableUID
  await open(game, 'panel_table > btn_list', 'btn_join')
  await open(game, 'btn_join', 'ViewUnionFeastJoinTable')
  await game.tap('ViewUnionFeastJoinTable > btn_join')
  await game.seeNo('ViewUnionFeastTableList')
  const table = feast.tableInfo!.tableUID
  expect(table).toBeGreaterThan(before)
  // Whoever leaves it for one that takes no guests any more is back at it.
  feast.requestSociatyDinnerTableLeave(table, before)
  await game.wait(500)
  expect(feast.tableInfo!.tableUID).toBe(table)
  await game.tap('btn_leave')
  // Who leads the guild reads at once that the time is fixed, since somebody has dined.
  const member = memberOf(guildOf(role)!, role)!
  member.job = Job.president
  tellMembership(role)
  await tap(game, 'panel_main > btn_setting')
  await game.see(word('union_feast_time_late'))
  member.job = Job.member
  tellMembership(role)
  await open(game, 'panel_main > btn_create', 'ViewUnionFeastCreateTable')
  await game.tap('btn_open_table')
  await game.seeNo('ViewUnionFeastCreateTable')
  expect([feast.tableInfo?.isHost, await game.sees('btn_leave')]).toEqual([true, false])
  await game.wait(8000)
  expect(feast.tableInfo!.member).toHaveLength(2)
})

test("a resident's hero is borrowed, and the own one earns its prize in a day", async () => {
  openBorrowing()
  await game.see('ViewUnionBorrowHero')
  await game.wait(500)
  await open(game, 'hero_list > item_hero', 'ViewCommonTips')
  await game.tap('ViewCommonTips > btn_ensure')
  await game.seeNo('ViewUnionBorrowHero')
  expect(borrowedBy(role)).toHaveLength(1)

  openLending()
  await game.see('ViewUnionBorrowOutHero')
  await game.wait(500)
  await open(game, 'hero_list > item_hero#0', 'ViewCommonTips')
  await game.tap('ViewCommonTips > btn_ensure')
  await game.see('txt_time_num')
  expect(askServer(game, sociaty.Sociaty_War_RoleReceiveBorrowOutHeroPrize).errorcode).toBe(
    Refusal.notReached,
  )
  await game.passDays(2)
  VOUnionWarControl.getInstance().requestC_Sociaty_War_RoleGetData()
  await game.wait(1000)
  const isCalled = () => UnionTabControl.getInstance().hasRedPoint('battle')
  const before = coins()
  const shown = rewardsShown()
  expect(isCalled()).toBe(true)
  // Residents borrow, too.
  SendSociaty.__cs__p_sociaty_war_rolegetborrowoutherodata({})
  await game.see('item_borOutRoleInfo > txt_info')
  await game.tap('ViewUnionBorrowOutHero > btn_reward')
  await takeRewards()
  expect([coins(), isCalled()]).toEqual([before + shown(GUILD_COIN), false])
  expect(shown(ItemId.gold)).toBe(1000)
})

test("the day's feast value was rewarded once, by mail", () => {
  const ofValue = mailsOf(role).filter(({ letter }) => 'mailID' in letter && letter.mailID === 831002)
  expect(ofValue).toHaveLength(1)
})

test('members cut the price all day; who comes too late for that can buy, and sees that they have', async () => {
  const guild = guildOf(role)!
  const free = worldOf(role).residents.filter(resident => !guildOf(resident))
  guild.members.push(...free.map(({ id }) => ({ id, job: Job.member, joined: now(), contribution: 0 })))
  give(role, [item(ItemId.diamond, 500)])
  const cuts = (): number => askServer(game, sociaty.Sociaty_GetBargainirgData).data.log.length
  await passTo(13)
  const early = cuts()
  await passTo(21)
  expect(cuts()).toBeGreaterThan(early)
  for (const mate of membersOf(guild).filter(isResident))
    askServer({ onServer: { role: mate } } as typeof game, sociaty.Sociaty_Bargainirg)
  await tap(game, 'ViewUnionBorrowOutHero > btn_close', 'ViewUnionFeastMain > btn_close')
  await tap(game, 'btn_bargain', 'btn_buy')
  const store = VOUnionBargainControl.getInstance()
  await game.until('it is bought', () => store.getHagglePlayer()?.isBuy)
  expect([await game.sees('btn_buy'), store.cuts.length]).toEqual([false, store.cutLimit])
})

test('a resident answers a call in the chat that no player has', async () => {
  await takeRewards()
  await tap(game, 'item_union_tab > btn_chat', 'btn_model', 'item_union_chat > btn_cooperation')
  await game.see('random_dice_me')
  const mate = openMatchOf(role)!.seats[1].fighter
  expect(membersOf(guildOf(role)!).find(({ id }) => id === mate.id)?.name).toBe(mate.nickName)
})

test('what a resident has brought the guild outlasts their removal, and counts once if they come back', () => {
  const guild = guildOf(role)!
  const roleID = int64Of(membersOf(guild).findLast(isResident)!.id)
  const standing = () => ({
    medals: medalsOfGuild(guild),
    league: scoreOfGuild(guild),
    signIns: askServer(game, sociaty.Sociaty_RoleGetSociatySignInData).signinData.currSignInExp,
  })
  const before = standing()
  memberOf(guild, role)!.job = Job.president
  expect(askServer(game, sociaty.Sociaty_RoleKickPlayer, { kickPlayerID: roleID }).errorcode).toBe(0)
  expect(standing()).toEqual(before)
  expect(askServer(game, sociaty.Sociaty_RoleInvite, { inviteRoleID: roleID }).errorcode).toBe(0)
  expect(standing()).toEqual(before)
})

test('a small guild keeps a sign-in chest that it can fill, however high it rises', async () => {
  const guild = guildOf(role)!
  const mate = membersOf(guild).find(isResident)!
  guild.members = guild.members.filter(({ id }) => id === role.id || id === mate.id)
  guild.level = 9
  await game.passDays(1)
  expect(askServer(game, sociaty.Sociaty_RoleSignIn).signinData.isReached).toBe(true)
  // Nor does it wait for one who has left.
  const ben = await anotherVeteran(game, 'Ben')
  askServer(ben, sociaty.Sociaty_RoleJoinSociaty, { sociatyID: guild.id })
  for (const each of [role, ben.onServer.role]) guildLife(each).signIn = { day: dayOf(), series: 7 }
  await game.passDays(1)
  expect(askServer(game, sociaty.Sociaty_RoleGetSociatySignInData).signinData.currLevel).toBe(1)
  askServer(ben, sociaty.Sociaty_RoleLeaveSociaty)
  expect(askServer(game, sociaty.Sociaty_RoleSignIn).signinData.isReached).toBe(true)
})

test('a member who never signs in costs the others no chest, nor the task of opening it', async () => {
  const guild = guildOf(role)!
  const cal = (await anotherVeteran(game, 'Cal')).onServer.role
  guild.members.push({ id: cal.id, job: Job.member, joined: now(), contribution: 0 })
  await game.passDays(1)
  guildLife(cal).signIn = { day: dayOf() - 1, series: 7 }
  const { signinData } = askServer(game, sociaty.Sociaty_RoleSignIn)
  expect([signinData.currLevel, signinData.isReached]).toEqual([1, false])
  const before = inMails(role, GUILD_COIN)
  const days: number[] = []
  features.set('chests', {
    deed: (who, { name }) => void (name === 'openedChest' && who === role && days.push(dayOf())),
  })
  await game.passDays(1)
  expect([inMails(role, GUILD_COIN) - before, days]).toEqual([30, [dayOf() - 1]])
})

test('the sign-in by which a guild rises still earns the star of its former level', async () => {
  const guild = guildOf(role)!
  await game.passDays(1)
  guild.level = 1
  const row = levelRowOf(guild)
  const { maxDayMedal } = row
  Object.assign(row, { maxDayMedal: medalsOfGuild(guild).day + 10 })
  Object.assign(guild, { exp: row.maxExp - 1, gradeExp: 0 })
  askServer(game, sociaty.Sociaty_RoleSignIn)
  Object.assign(row, { maxDayMedal })
  expect([guild.level, guild.gradeExp]).toEqual([2, 1])
})

test('shortly before midnight the feast invites nobody to open a table that the server would refuse', async () => {
  const feast = VoUnionFeastControl.getInstance()
  await passTo(24 - 1 / 20)
  expect(feast.whyNoTable).toBeUndefined()
  await game.hide(80_000)
  expect(feast.whyNoTable).toBe('union_feast_word_errcode_13')
  expect(askServer(game, sociaty.Sociaty_Dinner_Table_Create, { tableId: 1 }).errCode).toBe(13)
})
