import { afterAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import { Camp } from '@/modules/battle/base/kinds'
import { TICK_MS } from '@/modules/battle/base/rules'
import { powerItem } from '@/modules/game_breaktrough/power'
import { reachedLevel } from '@/modules/game_mythic_plus/gatepass/passPrizes'
import { rankScore, runOfScore, Track, TreasureState } from '@/modules/game_mythic_plus/mythicRules'
import { MythicPlusTeamControl } from '@/modules/game_mythic_plus/team/MythicPlusTeamControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { stamina } from '../content/braveTrials'
import { KEY_SHARD, MYTHIC_COIN } from '../content/mythicPlus'
import { setAttribute } from '../server/attributes'
import { countOf } from '../server/bag'
import { dice } from '../server/dice'
import { heroesOf } from '../server/heroes'
import { sendMail } from '../server/mailbox'
import { openMatchOf } from '../server/matches/Match'
import { roomOf } from '../server/matches/rooms'
import { bestLevelOf, fightRowOf, keyTeams, seasonData, tellMythic, weekData } from '../server/mythicPlus'
import { circle } from '../server/people'
import { seasonEnd } from '../server/seasons'
import { lifeCard, staminaOf } from '../server/stamina'
import { mondayOf, now, startOf, weekOf } from '../server/time'
import { anotherVeteran, type OtherGame, reload } from './play/anotherPlayer'
import { KeyHolder } from './play/KeyHolder'
import { summon } from './play/meeting'
import { veteran } from './play/startGame'
import { pay, takeRewards } from './play/steps'

const ann = await veteran()
afterAll(() => ann.stop())
const { role } = ann.onServer
const holder = new KeyHolder(ann)

async function holdKey(player: typeof ann | OtherGame, level: number): Promise<void> {
  Object.assign(seasonData(player.onServer.role), { key: 1, level })
  tellMythic(player.onServer.role)
  await player.see('txt_level', word('mythic_plus_key_level', level))
}

async function seeKeyChange(from: number, to: number): Promise<void> {
  await ann.see('txt_level_old', word('mythic_plus_key_level', from))
  await ann.see('txt_level_new', word('mythic_plus_key_level', to))
  await holder.confirm('ViewMythicPlusKeyChange', 'click')
}

test('a key that is timed beside a robot rises and becomes another one', async () => {
  await ann.tap('ButtonHomeMythic')
  await holder.openRoom()
  await holder.reachField()
  expect(staminaOf(role)).toBe(90)
  await holder.race()
  await ann.see('last_victory')
  await holder.backToKey()
  const { key, level, best } = seasonData(role)
  expect([key !== 1, level > 1, runOfScore(best[1]!.score).keyLevel]).toEqual([true, true, 1])
  await seeKeyChange(1, level)
  expect(countOf(role, MYTHIC_COIN)).toBeGreaterThan(200)

  await holder.open('btn_rank', 'ViewMythicPlusRank')
  await ann.tap('list_key > key_1')
  const leader = heroesOf(role).find(({ id }) => id === keyTeams(role).heroes[0])!
  await ann.see('item_me > item_team0', word('common_level', leader.level))
  await holder.confirm('ViewMythicPlusRank', 'btn_close')
})

test('the new key wants a team of its own, which is locked; a run that fails costs no level', async () => {
  const { key } = seasonData(role)
  await ann.tap('btn_play')
  await ann.see(word('mythic_plus_battle_array_condition_heros'))
  const free = VOItemControl.getInstance()
    .getHerosArmedGeneral()
    .filter(({ id }) => !keyTeams(role).heroes.includes(id))
  const team = MythicPlusTeamControl.getInstance()
  await ann.see('ViewMythicPlusTeam')
  team.toggle(VOItemControl.getInstance().getItemByStaticId(keyTeams(role).heroes[0]) as VOItemHero)
  await ann.see(word('mythic_plus_upon_hero_lock'))
  for (const hero of free.slice(0, 5)) team.toggle(hero)
  await ann.tap('btn_lock')
  await ann.see('ViewAlert', word('mythic_locked_without_gem'))
  await holder.confirm('ViewAlert')
  await ann.seeNo('ViewMythicPlusTeam')
  expect(weekData(role).locked).toEqual([1, key])

  Object.assign(seasonData(role), { level: 10 })
  tellMythic(role)
  await ann.see('txt_level', word('mythic_plus_key_level', 10))
  await holder.openRoom()
  // The battle may no longer begin when its helper is to come.
  seasonData(role).level = 9
  await ann.see(word('refusal_invalid'))
  await ann.seeNo('ViewCreateMythicPlusRoom')
  seasonData(role).level = 10
  await holder.openRoom()
  // A server that sends no helper leaves nobody waiting for ever.
  roomOf(role)!.stop()
  await ann.hide(200_000)
  await ann.see(word('room_nobody_came'))
  await ann.seeNo('ViewCreateMythicPlusRoom')
  await holder.openRoom()
  // Whoever calls a friend by another app finds the promised helper, however long that takes.
  await ann.hide(200_000)
  await ann.wait(500)
  expect(await ann.screen()).not.toContain(word('room_nobody_came'))
  await holder.reachField()
  await holder.skip(240_000)
  await ann.see(word('mythic_not_in_time'))
  expect((await holder.glance()).ticks * TICK_MS).toBeLessThan(200_000)
  await holder.backToKey()
  expect(seasonData(role)).toMatchObject({ key, level: 10 })
})

test('key change, pass, treasure with a reroll, and shop pay and take once', async () => {
  const shards = countOf(role, KEY_SHARD)
  await holder.open('btn_key', 'ViewMythicPlusKeyOption')
  await ann.tap('tab_wish')
  await ann.tap('list_key > key_1')
  await ann.tap('btn_ensure')
  await holder.confirm('ViewMythicPlusChangeKeyTip')
  await seeKeyChange(10, 10)
  expect([seasonData(role).key, countOf(role, KEY_SHARD)]).toEqual([1, shards - 3])

  await holder.open('btn_key', 'ViewMythicPlusKeyOption')
  await ann.tap('tab_lower')
  await ann.tap('btn_lower')
  await ann.see(word('mythic_key_ask_lower', 9))
  await holder.confirm('ViewAlert')
  await seeKeyChange(10, 9)
  expect(seasonData(role).level).toBe(9)

  await ann.tap('btn_gatepass')
  await pay(ann, 'btn_buy1')
  await ann.until('the track', () => seasonData(role).tracks.length)
  await ann.tap('btn_one_key')
  await takeRewards(ann)
  expect(seasonData(role).taken[2]).toEqual([Track.free, Track.stage1])
  // The chest among them has opened.
  await takeRewards(ann)
  await ann.tap('btn_one_key')
  await ann.see(word('task_nothing_to_take'))
  await ann.tap('ViewMythicPlusGatePass > btn_close')

  lifeCard(role).isOwned = true
  tellMythic(role)
  await holder.open('btn_treasure', 'ViewMythicPlusTreasure')
  // No chest among them, which would open.
  dice.seed(2)
  await ann.tap('item_max > btn_refresh')
  await ann.until('a second prize', () => weekData(role).max.extra.length)
  await ann.see('ViewMythicPlusExtraPrize')
  await holder.confirm('ViewMythicPlusExtraPrize', 'btn_close')
  await holder.open('item_max > btn_refresh', 'ViewMythicPlusExtraPrize')
  expect(weekData(role).rerolls).toBe(1)
  await ann.wait(600)
  const again = await ann.placeOf('ViewMythicPlusExtraPrize > btn_refresh')
  for (const _ of ['a tap', 'and its second half']) {
    await ann.tap(again)
    await ann.wait(100)
  }
  expect(weekData(role).rerolls).toBe(2)
  const { extra, prize } = weekData(role).max
  expect(extra).not.toEqual(prize)
  await holder.confirm('ViewMythicPlusExtraPrize', 'btn_extra')
  await takeRewards(ann)
  expect(weekData(role).max).toMatchObject({ state: TreasureState.claimed, prize: extra })
  await holder.confirm('ViewMythicPlusTreasure', 'btn_close')

  const coins = countOf(role, MYTHIC_COIN)
  await holder.open('btn_exchange', 'ViewMythicPlusExchange')
  await ann.tap('ware_1 > btn_exchange')
  await takeRewards(ann)
  await ann.see(word('mythic_limit_week', 4))
  expect(countOf(role, MYTHIC_COIN)).toBe(coins - 30)
  await holder.confirm('ViewMythicPlusExchange', 'btn_close')
})

let ben: OtherGame
let guest: KeyHolder

async function reloadBen(): Promise<void> {
  ben = await reload(ann, ben)
  guest = new KeyHolder(ben)
  await guest.reachField()
}

async function meetOnKey(level: number): Promise<void> {
  await holdKey(ann, level)
  await holder.openRoom()
  if (!(await ben.sees('ViewMythicPlusMain'))) await ben.tap('ButtonHomeMythic')
  await guest.open('btn_join', 'ViewJoinRoom')
  await ben.write('txt_roomID', roomOf(role)!.roomID)
  await ben.tap('ViewJoinRoom > btn_join')
  // What is locked already needs no warning.
  if (!weekData(ben.onServer.role).locked.includes(1)) {
    await ben.see(word('mythic_guest_lock'))
    await guest.confirm('ViewAlert')
  }
  for (const each of [holder, guest]) await each.reachField()
}

test("who types a room's number without stamina reads what is missing, or is led to it", async () => {
  ben = await anotherVeteran(ann)
  guest = new KeyHolder(ben)
  // Ann's room stays open to a friend who lets her down again and again.
  circle(role).friends = [ben.onServer.role.id]
  setAttribute(ben.onServer.role, Attr.ROLE_ATTR_GAMEPOWER, 3)
  await ben.tap('ButtonHomeMythic')
  await guest.open('btn_join', 'ViewJoinRoom')
  await ben.write('txt_roomID', '1')
  await ben.tap('ViewJoinRoom > btn_join')
  await ben.see(word('utils_notEnough', powerItem().getName()))

  sendMail(ben.onServer.role, { title: '礼物', fromName: '邮差', msg: '', annex: [stamina(50)] })
  await ben.tap('ViewJoinRoom > btn_join')
  await guest.confirm('ViewEmail', 'btn_close')
  await guest.confirm('ViewJoinRoom', 'btn_close')
  setAttribute(ben.onServer.role, Attr.ROLE_ATTR_GAMEPOWER, 100)
})

test('the invitation to a room says which key it is for', async () => {
  await holdKey(ann, 3)
  await holder.openRoom()
  await ann.tap('ViewCreateMythicPlusRoom > btn_chat')
  await guest.confirm('ViewMythicPlusMain', 'btn_close')
  await ben.see('ViewChatEntrance', word('chat_share_room_fight_22', word('mythic_key_1'), 3))
  await holder.confirm('ViewCreateMythicPlusRoom', 'btn_close')
})

test('a host who leaves at once costs the guest nothing, whose team stays open', async () => {
  await meetOnKey(1)
  const costs = () => [staminaOf(ben.onServer.role), weekData(ben.onServer.role).locked]
  expect(costs()).toEqual([90, [1]])
  await ann.tap('btn_giveup')
  await holder.confirm('ViewAlert')
  await holder.backToKey()
  expect(costs()).toEqual([100, []])
  await ben.reachHome()
})

test("a guest plays the host's key with their own team for it; both are paid, and only the host's key moves", async () => {
  Object.assign(seasonData(ben.onServer.role), { key: 4, level: 6 })
  await meetOnKey(2)
  expect(await ben.inBattle(({ VOPveControl }) => VOPveControl.getInstance().setup.mythicKey)).toEqual({
    keyID: 1,
    keyLevel: 2,
  })

  await ben.taps('btn_selectSkill', 'effect_3')
  // A page that is loaded anew gets the clock back, and the chosen skill.
  await ann.wait(6000)
  await reloadBen()
  const { PveMythicPlusSkillControl } = await ben.load<
    typeof import('@/modules/battle/base/mythicPlusSkill/PveMythicPlusSkillControl')
  >('/src/modules/battle/base/mythicPlusSkill/PveMythicPlusSkillControl.ts')
  expect(PveMythicPlusSkillControl.getInstance().getBOPlayerSkillByCamp(Camp.own)!.voRole.useSkillIndex).toBe(
    2,
  )
  const [hostTicks, guestTicks] = [(await holder.glance()).ticks, (await guest.glance()).ticks]
  expect(Math.abs(hostTicks - guestTicks) * TICK_MS).toBeLessThan(1000)

  // They are one kill from the end, though the guest's client has counted fewer.
  const kills = fightRowOf(1, 2)!.task.map(({ monsterType, num }) => [
    monsterType,
    num - Number(monsterType === 1),
  ])
  await ann.inBattle(({ VOPveReportControl }, kills) => {
    for (const [type, count] of kills) VOPveReportControl.getInstance().setMonsterDeathNumByType(type, count)
  }, kills)
  const match = openMatchOf(role)!
  match.fight!.kills = Object.fromEntries(kills)
  // So many monsters need their time to come.
  match.wave = 7
  await summon(ann, 3)
  await ann.wait(12_000)
  for (const each of [holder, guest]) await each.backToKey()
  await seeKeyChange(2, 4)
  expect(seasonData(ben.onServer.role)).toMatchObject({ key: 4, level: 6 })
  expect(weekData(ben.onServer.role).levels).toEqual({ 1: 2 })
})

test('a partner who gives up costs the host no level', async () => {
  await ben.wait(1000)
  // The last run may have dropped a piece that is new to him.
  if (await ben.sees('ViewOpenCompensateRewardInfo')) await takeRewards(ben)
  await meetOnKey(3)
  await ann.wait(31_000)
  await guest.giveUp()
  await holder.giveUp()
  for (const each of [holder, guest]) await each.backToKey()
  expect(seasonData(role)).toMatchObject({ key: 1, level: 3 })
})

test("a run that fails beside a partner costs the host no level, whoever's fault it was", async () => {
  await meetOnKey(3)
  for (const each of [ann, ben]) await summon(each, 4)
  // Long enough for a run that counts.
  await ann.wait(12_000)
  // The time is up.
  openMatchOf(role)!.fight!.endTime = now()
  for (const each of [holder, guest]) await each.backToKey()
  expect(seasonData(role)).toMatchObject({ key: 1, level: 3 })
})

test('beside a robot, a page that is loaded anew goes on with its clock and its kills, and is timed', async () => {
  const { role } = ben.onServer
  const killsOf = () =>
    ben.inBattle(({ VOPveReportControl }) => VOPveReportControl.getInstance().getMonsterDeathNumByType(1))
  await holdKey(ben, 1)
  await guest.openRoom()
  // The room waits, since another player is there.
  await ann.wait(60_000)
  await guest.reachField()
  await guest.play(40_000)
  await ann.wait(6000)
  const [{ ticks }, kills] = [await guest.glance(), await killsOf()]

  await reloadBen()
  expect(Math.abs((await guest.glance()).ticks - ticks) * TICK_MS).toBeLessThan(6000)
  expect(await killsOf()).toBeGreaterThan(kills / 2)
  await guest.race()
  await guest.backToKey()
  expect(seasonData(role).level).toBeGreaterThan(1)
  await ben.see('txt_level_old', word('mythic_plus_key_level', 1))
})

test("Monday unlocks the teams, and turns the week's levels into treasures, also that of a run over midnight", async () => {
  Object.assign(weekData(role), { levels: {} })
  await ann.hide((startOf(mondayOf(weekOf() + 1)) - now() - 120) * 1000)
  await ann.reachHome()
  await holdKey(ann, 1)
  await holder.openRoom()
  await ann.wait(60_000)
  await holder.reachField()
  await ann.hide(120_000)
  await holder.race()
  await holder.backToKey()
  await seeKeyChange(1, seasonData(role).level)
  const { locked, lastLevels, max, min } = weekData(role)
  expect([locked, lastLevels]).toEqual([[], { 1: 1 }])
  expect([max.state, min.state]).toEqual([TreasureState.claimable, TreasureState.none])
})

test('a season ends without runs; its end closes all pages of the mode, also the gems of a team', async () => {
  await ann.hide((seasonEnd(role) - now() - 3 * 3600) * 1000)
  await ann.wait(1500)
  await ann.reachHome()
  // The mode may still be open from a run.
  await ann.tapIfThere('ButtonHomeMythic')
  await ann.see('ViewMythicPlusMain > btn_play')
  await ann.see('txt_left_time', word('mythic_runs_left_time'))
  // The first key has a team, the third one has none.
  Object.assign(seasonData(role), { key: 1 })
  tellMythic(role)
  await ann.wait(500)
  await ann.tap('btn_play')
  await ann.see('ViewMythicPlusLockTeam')
  await ann.hide(2 * 3_600_000)
  await ann.seeNo('ViewMythicPlusLockTeam')
  Object.assign(seasonData(role), { key: 3 })
  tellMythic(role)
  await ann.see(word('mythic_plus_resting'))
  await ann.seeNo('ViewMythicPlusMain > btn_setting')
  await ann.tap('btn_rank')
  await ann.see('ViewMythicPlusRank', word('final_prize_missed'))
  await holder.confirm('ViewMythicPlusRank', 'btn_close')

  // Neither another key nor the rest of the pass would be of any use.
  const shards = countOf(role, KEY_SHARD)
  await holder.open('btn_key', 'ViewMythicPlusKeyOption')
  await ann.taps('tab_random', 'btn_ensure')
  await ann.see('ViewHintItem', word('mythic_plus_resting'))
  await holder.confirm('ViewMythicPlusKeyOption', 'btn_close')
  expect(countOf(role, KEY_SHARD)).toBe(shards)
  await ann.tap('btn_gatepass')
  await ann.tap('btn_buy2')
  await ann.see('ViewAlert', word('mythic_pass_ask_late', reachedLevel()))
  // Both tracks are bought now, and what that brings on top is shown.
  await holder.confirm('ViewAlert')
  await takeRewards(ann)
  await ann.tap('ViewMythicPlusGatePass > btn_close')

  await ann.taps('btn_team', 'item_picker > item_gem')
  await ann.see('ViewCommonWithTeamGem')
  seasonData(role).best[1] = { score: rankScore(7, 100), partner: '' }
  await ann.passDays(1)
  for (const page of ['ViewCommonWithTeamGem', 'ViewMythicPlusTeam', 'ViewMythicPlusMain'])
    await ann.seeNo(page)
  // Coins that were saved for a ware can still buy it.
  expect([seasonData(role).best, bestLevelOf(role)]).toEqual([{}, 7])
})
