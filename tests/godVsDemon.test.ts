import { afterAll, expect, test, vi } from 'vitest'
import { word } from '@/globals/word'
import {
  godRowOf,
  VoActivityGodAndDemonControl,
} from '@/modules/activity_god_and_demon/vos/VoActivityGodAndDemonControl'
import { Job } from '@/modules/game_union/guildKinds'
import { HintControl } from '@/modules/hint/HintControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { sociaty } from '@/modules/protocol/sociaty'
import { FEATHER, godVsDemon, sides } from '../content/events/godVsDemon'
import { setAttribute } from '../server/attributes'
import { countOf } from '../server/bag'
import { endEvent, startEvent } from '../server/events/course'
import { guildOf, memberOf, membersOf, tellMembership } from '../server/guilds/guilds'
import { mailsOf } from '../server/mailbox'
import { openMatchOf } from '../server/matches/Match'
import { rankPage } from '../server/ranks'
import { isResident } from '../server/roles'
import { dayOf, now, startOf } from '../server/time'
import { int64Of } from '../server/wire'
import { anotherVeteran } from './play/anotherPlayer'
import { Mode, ModePlayer } from './play/ModePlayer'
import { veteran } from './play/startGame'
import { askServer, takeRewards, tap } from './play/steps'

const PAGE = 'ViewGodAndDevilMain'
const END = 'ViewPvpEndGodAndDevil'

const ann = await veteran()
const { role } = ann.onServer
const player = new ModePlayer(ann)
const hints = vi.spyOn(HintControl.getInstance(), 'hint')
afterAll(() => ann.stop())

const lastHint = () => hints.mock.lastCall?.[0]
const [favoured, other] = dayOf() % 2 ? ['button_devail', 'button_god'] : ['button_god', 'button_devail']

test('only a member of a guild that is more than seven days old is signed up', async () => {
  // Whoever lacks trophies too isn't sent to look for a guild alone.
  for (const [trophies, told] of [
    [1249, 'god_vs_demon_lacks_both'],
    [1250, 'god_vs_demon_text_none_sociaty'],
  ] as const) {
    setAttribute(role, Attr.ROLE_ATTR_MAX_SCORE, trophies)
    await player.enter(Mode.gods)
    expect(lastHint()).toBe(told)
  }
  await player.joinGuild()
  for (const age of [7, 8]) {
    Object.assign(guildOf(role)!, { created: startOf(dayOf() - age) })
    tellMembership(role)
    await player.enter(Mode.gods)
    expect(await ann.sees(PAGE)).toBe(age === 8)
  }
  expect(lastHint()).toBe('god_vs_demon_text_sociaty_limit_seven_day')
  await ann.see('txt_line', guildOf(role)!.name)
})

test('a win with the favoured team brings extra points, counts up, and leads back to the same team', async () => {
  const teamType = favoured === 'button_god' ? 1 : 2
  const feathers = countOf(role, FEATHER)
  await tap(ann, favoured)
  await player.startWithRunesAsTheyAre()
  const [own, robot] = openMatchOf(role)!.seats
  expect(own.wish.params).toEqual([godVsDemon.id, teamType])
  expect([own, robot].map(({ fighter }) => fighter.heroes.map(({ id }) => id))).toEqual([
    sides[teamType - 1].heroes,
    sides[2 - teamType].heroes,
  ])
  // Her heroes are of a low level. They are raised, and keep what she has made of them.
  expect(own.fighter.heroes.filter(({ level, bonus }) => level < 9 || !bonus?.length)).toEqual([])
  player.decide(true)
  expect(await ann.see('result_me > txt_total')).toBe('0')
  await ann.see('result_me > txt_total', '40')
  expect([await ann.see('result_me > txt_score'), await ann.see('result_me > txt_sore_extra')]).toEqual([
    '+30',
    '+10',
  ])
  expect(await ann.see('result_other > txt_score')).toBe('+10')

  await player.goBack(END, PAGE)
  await ann.see(`${favoured} > txt_score`, '40')
  await ann.see('btn_play', '4/5')
  await ann.see(
    'txt_group_type',
    word(teamType === 1 ? 'god_vs_demon_text_god_team' : 'god_vs_demon_text_demon_team'),
  )
  await tap(ann, 'btn_task', 'btn_receive')
  await takeRewards(ann)
  await ann.see('list_task', word('god_vs_demon_task_fought', 10))
  await player.confirm('ViewGodAndDevilTask', 'btn_close')
  await tap(ann, `${PAGE} > btn_shop`, 'good_6 > btn_cost', 'btn_type')
  await takeRewards(ann)
  await player.confirm('ViewGodAndDevilShop', 'btn_close')
  expect(countOf(role, FEATHER)).toBe(feathers + 12 + 12 - 10)
})

test('two people meet, and each sees the loser and the winner on the right side', async () => {
  const ben = await anotherVeteran(ann)
  const rival = new ModePlayer(ben)
  await rival.joinGuild()
  await rival.enter(Mode.gods)
  await tap(ben, other, 'btn_play')
  if (await ben.sees('ViewAlert')) await rival.confirm('ViewAlert')
  await player.startWithRunesAsTheyAre()
  await rival.startBy()
  expect(openMatchOf(role)).toBe(openMatchOf(ben.onServer.role))
  await player.surrender()
  for (const [game, mine, theirs] of [
    [ann, '60', '30'],
    [ben, '30', '60'],
  ] as const) {
    await game.see('result_me > txt_total', mine)
    expect(await game.see('result_other > txt_total')).toBe(theirs)
    await new ModePlayer(game).goBack(END, PAGE)
  }
})

test('three rankings share a page, which opens on the world', async () => {
  await tap(ann, 'btn_rank')
  await ann.see('item_player > txt_score', '60')
  await tap(ann, 'tab_guilds')
  await ann.see('item_player > txt_name', guildOf(role)!.name)
  expect(await ann.sees('item_first')).toBe(false)
  await tap(ann, 'item_player > loader_prize')
  await player.confirm('ViewRankPrizes', 'btn_close')
  await tap(ann, 'tab_members')
  await ann.see('item_player > txt_battleTimes', word('god_vs_demon_text_rank_battle_times', 2))
  await tap(ann, 'ViewGodAndDevilRank > btn_close', 'btn_rank')
  await ann.see('item_player > loader_prize')
  await tap(ann, 'ViewGodAndDevilRank > btn_close')
})

test('a resident who is removed from the guild goes on fighting for it', () => {
  const guild = guildOf(role)!
  const score = () =>
    rankPage(role, { rankType: godRowOf(godVsDemon.id).sociatyRankType }, 1).playerdata!.score
  const before = score()
  memberOf(guild, role)!.job = Job.president
  const removed = membersOf(guild).findLast(isResident)!
  expect(
    askServer(ann, sociaty.Sociaty_RoleKickPlayer, { kickPlayerID: int64Of(removed.id) }).errorcode,
  ).toBe(0)
  expect([guildOf(removed), score()]).toEqual([undefined, before])
})

test.each([
  [{ fightStartTime: 1330, fightEndTime: 2200 }, 'god_vs_demon_text_out_time'],
  [{ fightStartTime: 1230, fightEndTime: 0, dailyBattleTimes: 2 }, 'random_arena_day_max_word'],
])('with %o a battle is refused by %s', async (row, why) => {
  Object.assign(godRowOf(godVsDemon.id), row)
  await tap(ann, 'btn_play')
  expect(lastHint()).toBe(why)
})

test("the hub's card turns to the results before the player's eyes", async () => {
  const store = VoActivityGodAndDemonControl.getInstance()
  const { end } = store.checkBattleState(store.curActivity!)
  await player.confirm(PAGE, 'btn_close')
  await ann.hide((end - now() - 20) * 1000)
  const mode = await player.findCard(Mode.gods)
  const card = `${mode} > txt_time_activity`
  await ann.see(card, word('god_vs_demon_text_challenge'))
  await ann.see(`${mode} > text_time`, '-22:00')
  await ann.wait((end - now()) * 1000)
  await ann.see(card, word('god_vs_demon_text_result'))
  await player.enter(Mode.gods)
})

test('the end closes the page, and mails the prizes of player and guild', async () => {
  endEvent(role, Mode.gods)
  await ann.seeNo(PAGE)
  expect(mailsOf(role).flatMap(({ letter }) => ('mailID' in letter ? letter.mailID : []))).toEqual(
    expect.arrayContaining([855002, 855003]),
  )
})

test('until it begins, its card tells whose guild will still be too young then', async () => {
  const ages = [
    [5, 1],
    [5, 4],
  ]
  for (const [age, daysAhead] of ages) {
    Object.assign(guildOf(role)!, { created: startOf(dayOf() - age) })
    tellMembership(role)
    endEvent(role)
    startEvent(role, Mode.gods, { inSeconds: startOf(dayOf() + daysAhead) - now() })
    await tap(ann, 'btn_pvp', 'btn_activity')
    const card = await ann.see(`mode_${Mode.gods}`)
    expect(card.includes(word('god_vs_demon_text_condition_sociaty'))).toBe(age + daysAhead < 8)
  }
  Object.assign(guildOf(role)!, { created: now() })
  tellMembership(role)
  setAttribute(role, Attr.ROLE_ATTR_MAX_SCORE, 1249)
  await ann.see(`mode_${Mode.gods}`, word('god_vs_demon_lacks_both', 1250))
})
