import { afterAll, afterEach, expect, test, vi } from 'vitest'
import { TypeMatching } from '@/consts/TypeMatching'
import { tellPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { ownTeam } from '@/modules/gameMatch/panel_matching/ownTeam'
import { amountOf } from '@/modules/herocultivatemain/growth'
import { HomeTab } from '@/modules/home/homeTabs'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { SendActivity } from '@/modules/protocol/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { SendMatch } from '@/modules/protocol/match'
import { go } from '@/modules/utils/go'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { ActivityTableData } from '@/staticdata/activities'
import { chests } from '../content/chests'
import { ARENA_TICKET, randomArena } from '../content/events/arenas'
import { Attribute } from '../content/heroes'
import { legendGems } from '../content/legendGems'
import { item } from '../content/rows'
import { heroes } from '../content/skeletons/heroes'
import { copyPrizes } from '../content/tables/arenas'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, give } from '../server/bag'
import { endEvent, startEvent } from '../server/events/course'
import { averageLevel, type Fighter } from '../server/fighters'
import { wearGem } from '../server/legendGems'
import { tellLineUps } from '../server/lineUpRecords'
import { lineUps } from '../server/lineUps'
import { openMatchOf } from '../server/matches/Match'
import { totals } from '../server/relics'
import { tellThemeBox, themeBoxOf } from '../server/themeBox'
import { now } from '../server/time'
import { endForeverResound } from './play/foreverResound'
import { Mode, ModePlayer } from './play/ModePlayer'
import { inMails } from './play/mails'
import { rewardsShown } from './play/prizes'
import { veteran } from './play/startGame'
import { takeRewards, tap } from './play/steps'

const END = 'ViewPvpEndRandomArena'

const game = await veteran()
const { role } = game.onServer
const player = new ModePlayer(game)
const diamonds = () => countOf(role, ItemId.diamond)
const gold = () => countOf(role, ItemId.gold)
const decks = () => openMatchOf(role)!.seats.map(({ fighter }) => fighter.heroes.map(({ id }) => id))

afterEach(async () => {
  go.homeTab(HomeTab.home)
  await game.wait(500)
})
afterAll(() => game.stop())

test('the hub announces a mode, opens it by the clock, and lights its tab', async () => {
  endEvent(role)
  startEvent(role, Mode.streak, { inSeconds: 20 })
  await game.wait(500)
  expect(await game.sees('btn_activity > img_point')).toBe(false)
  await game.wait(20_000)
  await game.see('btn_activity > img_point')

  startEvent(role, Mode.copy, { inSeconds: 10 })
  await player.enter(Mode.copy)
  await game.see(word('activity_preview_item_time_text3'))
  await game.see('ViewNoneActivity')
  await player.enter(Mode.copy)
  await game.see('ViewCopyArenaMain')
  endEvent(role, Mode.copy)
  await game.seeNo('ViewCopyArenaMain')
  await game.seeNo(`mode_${Mode.copy}`)
  for (const mode of [Mode.arena, Mode.copy, Mode.limit]) startEvent(role, mode)
})

test('the random arena asks for trophies, and keeps its hours', async () => {
  const row = ActivityTableData.getData(randomArena.id)!
  Object.assign(row, { param4: attribute(role, Attr.ROLE_ATTR_SCORE) + 1 })
  await player.enter(Mode.arena)
  await game.see('ViewHintItem', word('random_arena_not_enough_cup', 1))

  const opens = new Date(now() * 1000).getHours() < 12 ? 20 : 4
  Object.assign(row, { param4: 0, param8: 1, param6: opens, param7: opens + 1 })
  await game.wait(3000)
  await player.enter(Mode.arena)
  await game.see(
    'ViewHintItem',
    word('random_arena_not_open_time', ...(opens === 4 ? ['04', '05'] : ['20', '21'])),
  )
  Object.assign(row, { param8: 0 })
})

test('a run of the random arena: fee, five picks, a win, its prize, and the rest at its end', async () => {
  const before = diamonds()
  // What there is to win can be read before the fee is paid.
  await tap(game, `${await player.findCard(Mode.arena)} > btn_help`)
  await game.see('ViewAcitivityCommonInfo', ItemTableDataUtils.getName(chests.magic.id))
  await tap(game, 'btn_confrim')
  await player.enter(Mode.arena)
  await player.confirm('ViewAlert')
  expect(diamonds()).toBe(before - 40)
  SendActivity.__cs__p_activity_uprandomarenahero({ activityID: randomArena.id, selectHeroID: [99] })
  await game.see(word('refusal_invalid'))
  for (let pick = 1; pick <= 5; pick++) {
    await game.see('txt_pick', word('arena_pick', pick))
    const place = await game.placeOf('btn_pick#1')
    await game.tap(place)
    await game.wait(80)
    await game.tap(place)
    await game.wait(500)
  }
  const search = { showType: TypeMatching.MATCH_TYPE_RANDOM_ARENA, banPick: 0, arrayGroup: 0 }
  const searching = ownTeam(search).map(({ id }) => id)
  await player.startBy('btn_match')
  expect([new Set(searching).size, decks()[0]]).toEqual([5, searching])
  player.decide(true)
  await player.goBack(END, 'ViewRandomArenaMain')
  await game.see('item_record', '1/9')

  const held = gold()
  const shown = rewardsShown()
  await tap(game, 'prize_1')
  await takeRewards(game)
  expect(gold()).toBe(held + shown(ItemId.gold))
  await tap(game, 'btn_giveup')
  await player.confirm('ViewAlert')
  await tap(game, 'btn_end')
  await takeRewards(game)
  expect(gold()).toBe(held + shown(ItemId.gold))
  await game.seeNo('ViewRandomArenaMain')
  await game.see(`mode_${Mode.arena}`, word('arena_runs_left', 2))

  give(role, [item(ARENA_TICKET)])
  await game.wait(200)
  await player.enter(Mode.arena)
  await player.confirm('ViewAlert')
  await game.see('txt_pick', word('arena_pick', 1))
  expect([diamonds(), countOf(role, ARENA_TICKET)]).toEqual([before - 40, 0])
  // The run stays open to who loses trophies.
  await tap(game, 'ViewRandomArenaMain > btn_close')
  const row = ActivityTableData.getData(randomArena.id)!
  Object.assign(row, { param4: 99_999 })
  await player.enter(Mode.arena)
  await game.see('txt_pick', word('arena_pick', 1))
  Object.assign(row, { param4: 0 })
  endEvent(role, Mode.arena)
  startEvent(role, Mode.arena)
})

test('in the copy arena both play one deck, and a win pays at once', async () => {
  const __endGameRecorder = vi.fn()
  tellPage({ __endGameRecorder })
  await player.enter(Mode.copy)
  await player.startBy('btn_match')
  const [own, other] = decks()
  const [first, second] = copyPrizes.rows
  const [{ dropNum: prize = 0 }] = first.prize!
  const held = gold()
  expect(other).toEqual(own)
  player.decide(true)
  await game.see('list_reward', `x${prize}`)
  await player.goBack(END, 'ViewCopyArenaMain')
  await game.see('item_record', '1/5')
  expect(gold()).toBe(held + prize)

  await player.startBy('btn_match')
  expect(gold()).toBe(held + prize - second.cost![0].dropNum!)
  await player.surrender()
  await player.goBack(END, 'ViewCopyArenaMain')
  await game.until('the end of both recordings', () => __endGameRecorder.mock.calls.length === 2)
})

test('a streak starts with more energy, stops at three losses, goes on for a price, an advert or the pass, and mails what is left', async () => {
  await player.enter(Mode.streak)
  await tap(game, 'btn_join')
  for (const isWon of [true, false, false, false]) {
    await player.startBy('btn_match', 'ViewSelectMatchNew > btn_match')
    if (isWon) expect((await player.glance()).energy).toBeGreaterThanOrEqual(200)
    player.decide(isWon)
    await player.goBack(END, 'ViewWinStreakMain')
  }
  await game.see('item_revival')
  SendMatch.__cs__p_match_fight({ fightType: 13, params: [827002] })
  await game.wait(500)
  expect(openMatchOf(role)).toBeUndefined()

  const before = diamonds()
  await tap(game, 'item_revival > btn_cost')
  await game.see('btn_match')
  expect(diamonds()).toBe(before - 20)

  themeBoxOf(role).isRecharge = true
  tellThemeBox(role)
  for (const way of ['btn_ad', 'btn_vip']) {
    for (let lost = 0; lost < 3; lost++) {
      await player.startBy('btn_match', 'ViewSelectMatchNew > btn_match')
      player.decide(false)
      await player.goBack(END, 'ViewWinStreakMain')
    }
    expect(await game.sees('item_revival > btn_ad')).toBe(way === 'btn_ad')
    const held = diamonds()
    await tap(game, `item_revival > ${way}`)
    await game.see('btn_match')
    expect(diamonds()).toBe(held)
  }
  const mailed = inMails(role, ItemId.gold)
  endEvent(role, Mode.streak)
  expect(inMails(role, ItemId.gold) - mailed).toBe(300)
})

test('the limit challenge lends its featured hero to a team of the own, and relics to who has begun them', async () => {
  const featured = heroes.dragon.id
  totals(role)[featured] = 1
  give(role, [item(featured)])
  await player.enter(Mode.limit)
  await game.see('list_hero > txt_equipment#0', '+20')
  await tap(game, 'prize_3')
  await game.see('ViewPrizeBubble', 'x20')
  await game.tap(await game.placeOf('prize_3'))
  await game.seeNo('ViewPrizeBubble')
  const { id: gem } = legendGems.find(({ id, worn }) => worn && countOf(role, id))!
  wearGem(role, lineUps(role).chosen, gem)
  tellLineUps(role)
  await tap(game, 'btn_join')
  await player.pick(4)
  await player.startBy('btn_match')
  expect(decks().map(([first]) => first)).toEqual([featured, featured])
  const [{ fighter }, rival] = openMatchOf(role)!.seats
  const levelBeside = ({ heroes }: Fighter) => averageLevel(heroes.slice(1))
  expect(levelBeside(rival.fighter), 'a strong featured hero makes no rival stronger').toBe(
    levelBeside(fighter),
  )
  expect(fighter.gem?.gemID, 'a new team begins with the usual gem').toBe(gem)
  expect([fighter.gear!.relicLevels![featured], fighter.gear!.weapons[featured]?.level]).toEqual([20, 1])
  expect(amountOf(fighter.heroes[0].bonus, Attribute.critRate)).toBeGreaterThanOrEqual(5)
  player.decide(true)
  await player.goBack(END, 'ViewLimitChallengeMain')
  const held = gold()
  const shown = rewardsShown()
  await tap(game, 'prize_1')
  await takeRewards(game)
  SendActivity.__cs__p_activity_receivelimitchallengeprize({ activityID: 827004, winNum: 1 })
  await game.see(word('refusal_taken'))
  expect(gold()).toBe(held + shown(ItemId.gold))

  await tap(game, 'btn_team', 'item_picker > item_gem')
  await game.see('ViewCommonWithTeamGem')
  endEvent(role, Mode.limit)
  for (const page of ['ViewCommonWithTeamGem', 'ViewCommonChooseHeroNew', 'ViewLimitChallengeMain'])
    await game.seeNo(page)

  startEvent(role, Mode.limit)
  await player.enter(Mode.limit)
  // The heroes of the last round are there, and need only be confirmed.
  await tap(game, 'btn_join', 'ViewCommonChooseHeroNew > btn_confirm')
  await game.see('ViewLimitChallengeMain > btn_match')
})

test('the forever resound shows both results, then its rewards, and only then leads home', async () => {
  await endForeverResound(game)
  await game.see('result_me', '+20')
  await game.wait(1000)
  await tap(game, 'ViewPvpEndForeverResound > btn_ensure')
  await game.see('list_reward', 'x77')
  await tap(game, 'ViewPvpEndForeverResound > btn_ensure')
  await game.see('ViewHomePage')
})

test('in the last half hour before ten the arena counts down beside its fee; within a run its help is about the run', async () => {
  await game.passDays(1)
  await game.reachHome()
  endEvent(role)
  startEvent(role, Mode.arena)
  await game.hide(new Date(game.date).setHours(21, 45) - game.date)
  await game.reachHome()
  Object.assign(ActivityTableData.getData(randomArena.id)!, { param8: 1, param6: 10, param7: 22 })
  await player.enter(Mode.arena)
  await game.see('ViewAlert', word('random_arena_left_time'))
  await player.confirm('ViewAlert')
  await tap(game, 'ViewRandomArenaMain > btn_help')
  await game.see(word('random_arena_in_help3'))
})

test('so it does before the end of its event, which ends the run too', async () => {
  endEvent(role)
  startEvent(role, Mode.arena, { days: 1 })
  Object.assign(ActivityTableData.getData(randomArena.id)!, { param8: 0 })
  await game.hide(new Date(game.date).setHours(23, 45) - game.date)
  await game.reachHome()
  await player.enter(Mode.arena)
  await game.see('ViewAlert', word('random_arena_left_time'))
})

test('an announced mode tells how many trophies the player still lacks', async () => {
  await tap(game, 'ViewAlert > btn_cancel')
  for (const index of [Attr.ROLE_ATTR_MAX_SCORE, Attr.ROLE_ATTR_SCORE]) setAttribute(role, index, 650)
  endEvent(role)
  startEvent(role, Mode.duel, { inSeconds: 600 })
  await tap(game, 'btn_activity')
  await game.see(`mode_${Mode.duel}`, word('random_arena_not_enough_cup', 200))
})
