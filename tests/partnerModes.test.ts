import { afterAll, afterEach, expect, test, vi } from 'vitest'
import { tellPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { ActivityTaskJumpControl } from '@/modules/activitys/panel_activitys/ActivityTaskJumpControl'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Camp } from '@/modules/battle/base/kinds'
import { TICK_MS } from '@/modules/battle/base/rules'
import { PvePlayControl } from '@/modules/battle/public_ui/panel_pve_play/PvePlayControl'
import { coopRowOf } from '@/modules/cooperationActivity/vos/VOCoopActivityControl'
import { VOBossRewardOrderControl } from '@/modules/game_boss_reward_order/vos/VOBossRewardOrderControl'
import { joinSharedRoom } from '@/modules/gameMatch/panel_room/invitations'
import { roomHooks } from '@/modules/gameMatch/panel_room/roomHooks'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendActivity } from '@/modules/protocol/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { go } from '@/modules/utils/go'
import { TaskTableData } from '@/staticdata/home'
import { BossRewardOrderInfoTableData } from '@/staticdata/shop'
import { worthOfWave } from '../content/coopWaves'
import { coopEvent, hunt, LANTERN } from '../content/events/partnerModes'
import { goals } from '../content/goals'
import { partners } from '../content/partners'
import { item } from '../content/rows'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, take } from '../server/bag'
import { battlesLeft, coopToday, coopVip } from '../server/cooperation'
import { dice } from '../server/dice'
import { endEvent } from '../server/events/course'
import { addScore, scoreIn } from '../server/events/ranking'
import { running } from '../server/events/runs'
import { tellInformation } from '../server/information'
import { openMatchOf } from '../server/matches/Match'
import { rowOf } from '../server/tables'
import { themeBoxOf } from '../server/themeBox'
import { anotherVeteran, reload } from './play/anotherPlayer'
import { Mode, ModePlayer } from './play/ModePlayer'
import { rewardsShown, sureIn } from './play/prizes'
import { veteran } from './play/startGame'
import { takeRewards, tap } from './play/steps'
import { makeSure } from './play/sureDrop'

const END = 'ViewPvpEndCoopration'

const game = await veteran()
const { role } = game.onServer
const player = new ModePlayer(game)
const gold = () => countOf(role, ItemId.gold)

afterEach(async () => {
  go.homeTab(HomeTab.home)
  await game.wait(500)
})
afterAll(() => game.stop())

test('a hunt goes on until ten lives are gone; its score ranks the player and opens prizes', async () => {
  // An invitation leads whoever has no team yet to where it is chosen.
  joinSharedRoom({ fightType: FightType.huntingRace, longRoomID: 'closed', extra: `${hunt.id},0` })
  await game.see(word('hunt_no_team'))
  await game.see('ViewHuntingMatchMain')
  await tap(game, 'btn_start')
  await player.pick(5)
  await player.startBy('btn_match', 'tab_away', 'btn_quick')
  expect(openMatchOf(role)!.seats[1].fighter.id).toBe(role.id)
  const countdown = vi.spyOn(PvePlayControl.getInstance(), 'updateHuntingRaceCD')
  await player.play(40_000)
  expect(countdown).toHaveBeenCalledWith(0)
  const [share, report] = [vi.fn(), vi.fn()]
  tellPage({ __isWeChatGame: true, __shareeAppMessage: share, __reportShareBehavior: report })
  await player.skip(900_000)
  expect((await player.glance()).lives).toBeLessThanOrEqual(0)
  await game.see('ViewHuntingMatchResult')
  const score = scoreIn(role, running(role, hunt.id)!)
  await game.see('ViewHuntingMatchResult > txt_score', String(score))
  await tap(game, 'btn_flaunt')
  await player.goBack('ViewHuntingMatchResult', 'ViewHuntingMatchMain')
  tellPage({ __isWeChatGame: false })
  expect(share.mock.calls).toEqual([
    [word('share_title_hunt_score', score), 'hunt.jpg', 0, 20, expect.stringContaining('intoGameType=2')],
  ])
  expect(report.mock.calls.map(String)).toEqual(['1,20', '3,20'])
  await game.see('btn_match', '2/3')
  await game.see('list_rank > txt_score#1')

  const held = gold()
  const shown = rewardsShown()
  await tap(game, 'prize_500')
  await takeRewards(game)
  await tap(game, 'btn_task', 'ViewHuntingMatchList > btn_receive')
  await takeRewards(game)
  expect(gold()).toBe(held + shown(ItemId.gold))
})

test('a special prize of the hunt shows the partner that may come with it, and pays it', async () => {
  const [{ id: partner }] = partners
  const run = running(role, hunt.id)!
  take(role, [item(partner)])
  makeSure(762001)
  addScore(role, run, Math.max(0, 2000 - scoreIn(role, run)))
  SendActivity.__cs__p_activity_synchuntingmatchdata({ activityID: hunt.id })
  await player.enter(Mode.hunt)
  await game.see('prize_2000 > item_partner')
  expect(await game.sees('prize_1200 > item_partner')).toBe(false)
  await tap(game, 'prize_2000')
  await takeRewards(game)
  expect(countOf(role, partner)).toBe(1)
})

test('a hunt previews its next special prize, and is renewed by an advert and for a price', async () => {
  await player.enter(Mode.hunt)
  await game.see('item_special > txt_info', '4000')
  const hunts = async (count: number) => {
    for (let done = 0; done < count; done++) {
      await player.startBy('btn_match', 'btn_quick')
      await player.surrender()
      await player.goBack('ViewHuntingMatchResult', 'ViewHuntingMatchMain')
    }
  }
  await hunts(2)
  await tap(game, 'btn_ad')
  await game.see('btn_match', '1/3')
  await hunts(1)
  expect(await game.sees('btn_ad')).toBe(false)
  const diamonds = countOf(role, ItemId.diamond)
  await tap(game, 'btn_buy')
  await game.see('btn_match', '1/3')
  expect(countOf(role, ItemId.diamond)).toBe(diamonds - 30)
})

test('a room of the co-op event can be made by who has never opened its page; who lacks trophies for it reads how many', async () => {
  const mode = roomHooks.modes[FightType.cooperationActivity]!
  const { voRole } = MeControl.getInstance()
  const { score } = voRole
  expect(mode.createParams!()[0]).toBe(coopEvent.id)
  expect([mode.mayJoin!(mode.createParams!()), mode.isPlayable!()]).toEqual([true, true])
  voRole.score = coopRowOf(coopEvent.id).neednum - 50
  expect(mode.isPlayable!()).toBe(false)
  expect(mode.mayJoin!(mode.createParams!())).toBe(false)
  await game.see(word('random_arena_not_enough_cup', 50))
  voRole.score = score
})

test('its invitation tells who has too few trophies', async () => {
  const { voRole } = MeControl.getInstance()
  const { score } = voRole
  const extra = JSON.stringify({ activityID: coopEvent.id, teamGroup: 0 })
  voRole.score = coopRowOf(coopEvent.id).neednum - 50
  joinSharedRoom({ fightType: FightType.cooperationActivity, longRoomID: '1', extra })
  await game.see(word('random_arena_not_enough_cup', 50))
  voRole.score = score
})

test('with the usual battles used up, a task of co-op leads to those of the event, which count too', async () => {
  coopToday(role).used += battlesLeft(role)
  tellInformation(role)
  await game.wait(200)
  ActivityTaskJumpControl.getInstance().jumpToWay(Object.assign(new TaskTableData(), goals.cooperate))
  await game.see('ViewCoopActivityMain')
})

test('the co-op event gives each partner a fixed team, and pays lanterns that are gone at its end', async () => {
  await player.enter(Mode.coop)
  await tap(game, 'prize_20')
  await game.see(word('coopActivity_reward_unlock', 20))
  await tap(game, 'tab_assist')
  await player.startBy('btn_quick')
  expect(openMatchOf(role)!.seats.map(({ fighter }) => fighter.heroes[0].id)).toEqual([103, 101])
  expect(VOGameMatchControl.getInstance().getStoneMapByCamp(Camp.own)?.gemID).toBe(
    coopRowOf(coopEvent.id).assistGemId,
  )
  await player.play(100_000)
  await player.surrender()
  await game.see(END)
  const wave = await game.inBattle(({ PveWaveControl }) => PveWaveControl.getInstance().getWave())
  await player.goBack(END, 'ViewCoopActivityMain')
  await game.see('ViewCoopActivityMain', '2/3')
  await game.see('txt_max_round', word('coopActivity_challenge_max', wave))
  expect(countOf(role, LANTERN)).toBe(worthOfWave(wave))
  // A medal for every second round, doubled by the newcomer's card.
  expect(themeBoxOf(role).lastMedals).toBe(2 * Math.floor(wave / 2))

  const diamonds = countOf(role, ItemId.diamond)
  const shown = rewardsShown()
  await tap(game, 'item_challenge')
  await takeRewards(game)
  expect(countOf(role, ItemId.diamond)).toBe(diamonds + shown(ItemId.diamond))
  await game.see('txt_condition', word('coopActivity_challenge_condition', 10))

  expect(VOGameMatchControl.getInstance().getCooperationVipData()).toBe(0)
  coopVip(role).isUse = true
  for (let left = 2; left > 0; left--) {
    await player.startBy('btn_quick')
    expect(VOGameMatchControl.getInstance().getCooperationVipData()).toBe(1)
    await player.surrender()
    await player.goBack(END, 'ViewCoopActivityMain')
  }
  // Who has taken part stays in, also with fewer trophies.
  const score = attribute(role, Attr.ROLE_ATTR_SCORE)
  setAttribute(role, Attr.ROLE_ATTR_SCORE, coopRowOf(coopEvent.id).neednum - 1)
  await tap(game, 'btn_buy')
  await player.confirm('ViewAlert')
  await game.see('ViewCoopActivityMain', '1/3')
  expect(countOf(role, ItemId.diamond)).toBe(diamonds + shown(ItemId.diamond) - 10)

  // A battle that outlasts the event is paid as any other.
  await player.startBy('btn_quick')
  setAttribute(role, Attr.ROLE_ATTR_SCORE, score)
  endEvent(role, Mode.coop)
  expect(countOf(role, LANTERN)).toBeGreaterThan(0)
  await player.play(20_000)
  const held = gold()
  await player.surrender()
  await game.see(`${END} > btn_ensure`)
  expect([gold() > held, countOf(role, LANTERN)]).toEqual([true, 0])
  await game.wait(1000)
  await game.tap(`${END} > btn_ensure`)
  await game.reachHome()
  // The trophies that were lost and won back are a new grade.
  await game.closeGreetings()
})

test('a robot helps to kill an easy bounty; a hard one gets away', async () => {
  await player.enter(Mode.bounty)
  const held = gold()
  await player.startBy('btn_match', 'tab_easy', 'btn_enter')
  await player.play()
  await game.see('last_victory')
  await player.goBack(END, 'ViewBossRewardOrderMain')
  await game.see('item_kill_num', '1/10')
  expect(gold()).toBe(held + sureIn(rowOf(BossRewardOrderInfoTableData, 827001)!.killDropID, ItemId.gold))

  // Now and then a helper comes who is a match for any boss.
  dice.seed(1)
  await player.startBy('btn_match', 'tab_hard', 'btn_enter')
  await player.play(20_000)
  await player.skip(200_000)
  expect((await player.glance()).ticks * TICK_MS).toBeLessThanOrEqual(180_000 + TICK_MS)
  expect(await game.sees('lastBlow')).toBe(false)
  await player.goBack(END, 'ViewBossRewardOrderMain')
  await game.see('item_kill_num', '1/10')
  expect(gold()).toBe(held + 400 + 40)
})

test('a bounty that may no longer be fought when its helper is due closes its room, and says why', async () => {
  const { role } = game.onServer
  const score = attribute(role, Attr.ROLE_ATTR_SCORE)
  await player.enter(Mode.bounty)
  await tap(game, 'btn_match', 'tab_easy', 'btn_enter')
  await game.see('ViewCreateRoom')
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 0)
  await game.see(word('refusal_notReached'))
  await game.seeNo('ViewCreateRoom')
  setAttribute(role, Attr.ROLE_ATTR_SCORE, score)
})

test('who has had all rewards for helping is asked before they follow an invitation', async () => {
  const bounty = VOBossRewardOrderControl.getInstance()
  const id = bounty.currentID
  const told = bounty.getData(id)
  bounty.put(id, { ...told, helpKillBossNum: 10 })
  joinSharedRoom({ fightType: FightType.bountyBoss, longRoomID: 'closed' })
  await game.see('ViewAlert', word('bounty_all_helped'))
  await game.taps('ViewAlert > btn_ensure')
  await game.see('ViewHintItem')
  bounty.put(id, told)
})

test('a reload finds the boss as wounded as it was, and leads back to the bounty afterwards', async () => {
  const other = await anotherVeteran(game)
  const before = new ModePlayer(other)
  await before.enter(Mode.bounty)
  await tap(other, 'btn_match', 'tab_easy', 'btn_enter')
  await other.wait(60_000)
  await before.startBy()
  await before.play(40_000)
  await other.wait(6000)
  expect(await other.see('text_life_num')).not.toBe('x10')

  const again = await reload(game, other)
  expect(await again.see('text_life_num')).not.toBe('x10')
  const after = new ModePlayer(again)
  await after.play()
  await after.goBack(END, 'ViewBossRewardOrderMain')
  await again.see('item_kill_num', '1/10')
})
