/*
 * Plays a whole round of the duel event, from joining to the prize mail, with a veteran, ann, and
 * later a second player, ben. The tests drive the pages by taps and compare what they show with
 * the state of the server, which they also change directly to bring about a shortage or an ending.
 * They run in order and build on each other: the team joined in the first is used by all that
 * follow, and the last one ends the event.
 */
import { afterAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import { duelRowOf } from '@/modules/activity_duel_match/vos/VoDuelMatchControl'
import { FightType } from '@/modules/battle/base/fightTypes'
import { PveDuelMatchLevelControl } from '@/modules/battle/battle_duel/PveDuelMatchLevelControl'
import { hasBattleFor } from '@/modules/gameMatch/panel_room/roomHooks'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { DUEL_TICKET, duelMatch } from '../content/events/duelMatch'
import { item } from '../content/rows'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, give, take } from '../server/bag'
import { endEvent } from '../server/events/course'
import { running } from '../server/events/runs'
import { mailsOf, sendMail } from '../server/mailbox'
import { openMatchOf, seatOf } from '../server/matches/Match'
import { roomOf } from '../server/matches/rooms'
import { now } from '../server/time'
import { anotherVeteran, reload } from './play/anotherPlayer'
import { Mode, ModePlayer } from './play/ModePlayer'
import { boardsOf, summon } from './play/meeting'
import { placeWith, rewardsShown } from './play/prizes'
import { veteran } from './play/startGame'
import { scroll, takeRewards, tap } from './play/steps'

const PAGE = 'ViewDuelMatchMain'
const END = 'ViewHuntingMatchResult'

const ann = await veteran()
const { role } = ann.onServer
const host = new ModePlayer(ann)
afterAll(() => ann.stop())

const tickets = () => countOf(role, DUEL_TICKET)

test('a team joins the round; a duel beside a robot takes a ticket, feeds the spirit, and counts on the page', async () => {
  // Below the trophies for gems, the lifetime card opens them.
  const best = attribute(role, Attr.ROLE_ATTR_MAX_SCORE)
  // Card and score are set just long enough to see that the gem button works, and both are put
  // back before the team joins. The score goes first and returns last.
  setAttribute(role, Attr.ROLE_ATTR_MAX_SCORE, 1200)
  setAttribute(role, Attr.ROLE_ATTR_LIFTTIME_CARD, 1)
  await host.enter(Mode.duel)
  await tap(ann, 'item_gem', 'ViewCommonChooseHeroNew > btn_close')
  setAttribute(role, Attr.ROLE_ATTR_LIFTTIME_CARD, 0)
  setAttribute(role, Attr.ROLE_ATTR_MAX_SCORE, best)
  await tap(ann, 'btn_join')
  await host.pick(5)
  await ann.see('txt_tickets', '3')
  const power = Number(await ann.see('itemFightValue'))
  await tap(ann, 'btn_fight', 'ViewDuelMatch > item_gem', 'ViewCommonChooseHeroNew > btn_close')

  await host.startBy('btn_fight', 'tab_away', 'btn_quick')
  // After `tab_away` she sits second, at index 1. The server must hold the power that the page has
  // shown, and one of the three tickets must be gone.
  const { wish, fighter } = openMatchOf(role)!.seats[1]
  expect([wish.fightType, wish.params, fighter.power, tickets()]).toEqual([20, [duelMatch.id, 2], power, 2])
  await ann.see('txt_figthValue', '4000')
  await host.play(45_000)
  expect(PveDuelMatchLevelControl.getInstance().curLevel).toBeGreaterThan(0)
  await host.surrender()
  await ann.see('txt_fighting_me', String(power))
  await ann.wait(2000)
  const score = await ann.see(`${END} > txt_score`)
  expect(Number(score)).toBeGreaterThan(0)

  await host.goBack(END, PAGE)
  await ann.see('txt_total_score', score)
  // The duel has raised the spirit's power by 100. The fight itself still showed the old value, as
  // seen in the result above.
  await ann.see('itemFightValue', String(power + 100))
  placeWith(item(DUEL_TICKET))!.open()
  await ann.see('ViewDuelMatchTask > btn_receive')
  await host.confirm('ViewDuelMatchTask', 'btn_close')
  expect(placeWith(item(ItemId.gold, 1000))).toBeDefined()
  const gold = countOf(role, ItemId.gold)
  // Starts noting rewards before the tap. Called afterwards with an item, it tells how many were
  // shown, and the bag must have grown by exactly that.
  const shown = rewardsShown()
  await tap(ann, 'item_reward')
  await takeRewards(ann)
  expect(countOf(role, ItemId.gold)).toBe(gold + shown(ItemId.gold))
  await ann.see('txt_task', word('duel_match_txt_battle_time', 5, 1, 5))

  // Without the list, nobody who has joined is told to join.
  ann.isOffline = true
  await tap(ann, 'btn_rank')
  await ann.see('ViewHintItem', word('rank_not_loaded'))
  expect(await ann.sees(word('duel_match_no_team'))).toBe(false)
  // Back on line before the ranking is opened again; this time it loads, with the score of the
  // duel and the raised power.
  ann.isOffline = false
  await host.confirm('ViewDuelMatchRank', 'btn_close')
  await tap(ann, 'btn_rank')
  await ann.see('itemMe > txt_score', score)
  await ann.see('itemMe > txt_fighting', String(power + 100))
  await host.confirm('ViewDuelMatchRank', 'btn_close')
})

test('after hours away the ranking and the page behind it ask once, for the page that is being read', async () => {
  await tap(ann, 'btn_rank')
  // Six scrolls take the list far enough that the page being read is the second, which the
  // question checked below must name.
  for (let turn = 0; turn < 6; turn++) await scroll(ann, 750, 300)
  // A list that still glides takes no tap.
  await ann.wait(2000)
  await tap(ann, 'ViewDuelMatchRank > btn_right')
  await ann.wait(2000)
  // Marks the end of the requests made so far, so those of opening and scrolling are left out of
  // the count.
  const asked = ann.asked.length
  // Two absences, of 60,000 ms and of 28,800,000 ms. Between them the ranking may be asked for
  // once, although two views that use it are open.
  for (const minutes of [1, 8 * 60]) {
    await ann.hide(minutes * 60_000)
    await ann.wait(2000)
  }
  const questions = ann.asked.slice(asked).filter(address => address.includes('rankType'))
  expect(questions).toEqual([expect.stringContaining('page=2&')])

  // A phone that wakes up may have no network yet. Nobody has asked, so nobody is told.
  ann.isOffline = true
  await ann.hide(3_600_000)
  await ann.wait(2000)
  expect(await ann.sees(word('rank_not_loaded'))).toBe(false)
  ann.isOffline = false
  await host.confirm('ViewDuelMatchRank', 'btn_close')
})

test("without a ticket, the day's task gives one; then the shop opens in place of the search", async () => {
  take(role, [item(DUEL_TICKET, tickets())])
  // The page has to show 0 first, or the tap could come before the client knows that its tickets
  // are gone.
  await ann.see('txt_tickets', '0')
  // Nobody is sold a ticket while a finished task has one.
  await tap(ann, 'btn_fight', 'ViewDuelMatchTask > btn_receive')
  await takeRewards(ann)
  await host.confirm('ViewDuelMatchTask', 'btn_close')
  await ann.see('txt_tickets', '1')

  take(role, [item(DUEL_TICKET)])
  await ann.see('txt_tickets', '0')
  await tap(ann, 'btn_fight', 'ViewDuelMatchShop > btn_free')
  await takeRewards(ann)
  // Each entry is a path of taps: three purchases of one ware, then one of another that has to be
  // confirmed. With the free one before them they empty the shop, which the next shortage relies
  // on.
  for (const buy of [...Array(3).fill(['gear_855002 > btn_cost']), ['gear_855003 > btn_buy', 'btn_ensure']]) {
    await ann.wait(3000)
    await tap(ann, ...buy)
    await takeRewards(ann)
  }
  await host.confirm('ViewDuelMatchShop', 'btn_close')

  // Takes away what the shop has just sold. Task and shop have nothing left to give now, so the
  // same button merely shows a hint.
  take(role, [item(DUEL_TICKET, tickets())])
  await ann.see('txt_tickets', '0')
  await tap(ann, 'btn_fight')
  await ann.see('ViewHintItem', word('utils_notEnough', '对决战书'))
  expect(await ann.sees('ViewDuelMatchShop'), 'nothing is left there').toBe(false)
  // Nor is there a way from the chat into another player's room.
  expect(hasBattleFor(FightType.duelMatch)).toBe(false)

  // A finished task that was not claimed yesterday has sent its ticket by mail.
  sendMail(role, { title: '礼物', fromName: '邮差', msg: '', annex: [item(DUEL_TICKET)] })
  // Waits for the client to hear of the mail. Rooms open up again as soon as a ticket can be had,
  // even before it is claimed.
  await ann.until('a way into rooms', () => hasBattleFor(FightType.duelMatch))
  await tap(ann, 'btn_fight', 'ViewEmail > btn_one_key_get')
  await takeRewards(ann)
  await host.confirm('ViewEmail', 'btn_close')
  await ann.see('txt_tickets', '1')
})

test('an invitation leads a newcomer to the page; then both see one spirit, also after a reload', async () => {
  // Not a constant, since the reload further down replaces this player by a new one; `accept`
  // reads the variable at the time of its call.
  let ben = await anotherVeteran(ann)
  await tap(ann, 'btn_fight', 'tab_home', 'btn_friend', 'btn_create', 'btn_share_chat')
  const accept = () =>
    tap(
      ben,
      'ViewChatEntrance',
      'btn_chat_state',
      `list_channel > ${word('chat_channel_duel')}`,
      'item_room > btn_join',
    )
  // Ben has not joined yet, so the invitation brings him to the event's page. When he accepts
  // again after joining, he gets into the room.
  await accept()
  await tap(ben, `${PAGE} > btn_join`)
  await new ModePlayer(ben).pick(5)
  await tap(ben, `${PAGE} > btn_close`, 'btn_pvp')
  await accept()
  for (const game of [ann, ben]) {
    await new ModePlayer(game).startBy()
    await summon(game, 4)
  }
  // Both screens are read together, so that the two levels belong to nearly the same moment.
  const spirits = () => Promise.all([ann, ben].map(game => game.see('progress_exp')))
  await ann.wait(16_000)
  await ann.until('the first skill', () => ben.sees('txt_release'))
  await ann.wait(1000)
  expect(await spirits()).toEqual([word('common_level', 2), word('common_level', 2)])
  // Both clients must hold the same pieces on every board.
  expect((await boardsOf(ben)).map(({ pieces }) => pieces)).toEqual(
    (await boardsOf(ann)).map(({ pieces }) => pieces),
  )

  ben = await reload(ann, ben)
  await ben.see('progress_exp', word('common_level', 2))
  // By then it counts for both.
  await ann.wait(12_000)
  // Both give up before either is led back, hence two loops rather than one.
  for (const game of [ann, ben]) await new ModePlayer(game).surrender()
  for (const game of [ann, ben]) await new ModePlayer(game).goBack(END, PAGE)

  // In a room, too, a guest stands where they wish if the host has left it open.
  give(role, [item(DUEL_TICKET)])
  await tap(ann, 'btn_fight', 'tab_either', 'btn_friend', 'btn_create')
  await tap(ben, 'btn_fight', 'tab_home', 'btn_friend', 'btn_join')
  await ben.write('txt_roomID', roomOf(role)!.roomID)
  await new ModePlayer(ben).startBy('ViewJoinRoom > btn_join')
  const match = openMatchOf(role)!
  // Ann left her side open and ben asked for home, so she has moved to the second seat, though the
  // room is hers.
  expect(match.seats.indexOf(seatOf(match, role))).toBe(1)
  await host.startBy()
  await host.surrender()
  await host.goBack(END, PAGE)
})

test('the last hours take no battles, and the end mails the prize of the place', async () => {
  const { end } = running(role, duelMatch.id)!
  // The value is a span counted back from the end, in seconds. With 5000 left it becomes 4990, so
  // the closing hours begin ten seconds from now.
  Object.assign(duelRowOf(duelMatch.id), { balanceBeginTime: end - now() - 10 })
  give(role, [item(DUEL_TICKET)])
  await tap(ann, 'btn_fight')
  await ann.see('btn_quick')
  // The room stays open across the boundary, so it has to close by itself and give way to the
  // page.
  await ann.wait(10_000)
  for (const button of ['btn_quick', 'btn_fight', 'btn_rune']) await ann.seeNo(button)
  await ann.see(PAGE, word('duel_match_over'))
  await ann.see(PAGE, '来不及拿下一个奖励了')
  await tap(ann, `${PAGE} > btn_shop`)
  await ann.see('ViewDuelMatchShop > img_gone')
  expect(await ann.sees('ViewDuelMatchShop > btn_cost')).toBe(false)
  await host.confirm('ViewDuelMatchShop', 'btn_close')
  await tap(ann, `${PAGE} > btn_tasks`)
  await ann.see('ViewDuelMatchTask', '来不及了')
  await host.confirm('ViewDuelMatchTask', 'btn_close')

  // A panel is left open over the page on purpose: the end of the event must take both away.
  await tap(ann, 'btn_rewards')
  endEvent(role, Mode.duel)
  await ann.seeNo(PAGE)
  await ann.seeNo('ViewRankPrizes')
  // Letters without a `mailID` are passed over by the first check. Exactly one prize may arrive.
  expect(mailsOf(role).filter(({ letter }) => 'mailID' in letter && letter.mailID === 855001)).toHaveLength(1)
})
