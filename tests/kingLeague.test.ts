import { afterAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import { Camp } from '@/modules/battle/base/kinds'
import { DAN_TASKS, LeagueState } from '@/modules/game_king_league/leagueKinds'
import { VOKingLeagueControl } from '@/modules/game_king_league/vos/VOKingLeagueControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { VOItemLegendGemControl } from '@/modules/herocultivatemain/legendstone/vos/VOItemLegendGemControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import { TaskState } from '@/modules/task/taskKinds'
import { go } from '@/modules/utils/go'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { BAN_PICK, LEAGUE_COIN, LeagueMail } from '../content/leagues'
import { partners } from '../content/partners'
import { item } from '../content/rows'
import { countOf, take } from '../server/bag'
import { heroesOf } from '../server/heroes'
import { careerOf, leagueNow, tellKingLeague, todayOf } from '../server/leagues/kingLeague'
import { mailsOf } from '../server/mailbox'
import { openMatchOf } from '../server/matches/Match'
import { endRobotMatch } from '../server/matches/robotBattles'
import { taskOf, taskRules } from '../server/tasks'
import { Duelist } from './play/Duelist'
import { fight, fillThreeTeams, KingForm, onTheField, reachKingLeague } from './play/leagues'
import { ModePlayer } from './play/ModePlayer'
import { placeWith } from './play/prizes'
import { veteran } from './play/startGame'
import { takeRewards, tap } from './play/steps'
import { makeSure } from './play/sureDrop'

const game = await veteran()
afterAll(() => game.stop())

const { role } = game.onServer
const duelist = new Duelist(game)
const mailed = (mailID: number) =>
  mailsOf(role).filter(({ letter }) => 'mailID' in letter && letter.mailID === mailID)

async function enter(page: string): Promise<void> {
  await game.closeGreetings()
  await new ModePlayer(game).enter(word('kings_league_name'))
  await game.see(page)
}

async function battle(how: 'play' | 'idle'): Promise<void> {
  if (how === 'play') duelist.disarmNextRobot()
  await game.tap('btn_battle')
  await duelist.confirm('ViewSelectMatchNew', 'btn_match')
  await fight(game, how)
  await duelist.confirm('ViewPvpEndGoldLeague')
  await game.see('ViewKingLeagueScoreChange')
}

test('a win lights a star and leads into the next dan; the change is shown once', async () => {
  await reachKingLeague(game, KingForm.plain)
  careerOf(role).level = 3
  await enter('ViewKingLeagueMainNew')
  await game.see('item_dan > txt_name', `${word('kings_league_tier_1')} II`)
  await battle('play')
  await game.see('btn_ok')
  expect(await game.see('ViewKingLeagueScoreChange > txt_name')).toBe(`${word('kings_league_tier_1')} I`)
  await game.tap('btn_ok')
  await game.see('txt_score', '20')
  await game.see('txt_times', '(14/15)')
  tellKingLeague(role)
  await game.wait(500)
  expect(await game.sees('ViewKingLeagueScoreChange')).toBe(false)
})

test('win prize, tier prize and shop pay once, and a good that waits for a dan says so', async () => {
  const [gold, diamonds, coins] = [ItemId.gold, ItemId.diamond, LEAGUE_COIN].map(id => countOf(role, id))
  go.homeTab(HomeTab.home)
  await game.seeNo('ViewKingLeagueMainNew')
  placeWith(item(ItemId.gold, 800))!.open()
  await game.tap('prize_1')
  await duelist.confirm('ViewOpenCompensateRewardInfo', 'btn_confirm')
  // A prize that waits is in reach from a higher tier too.
  const { level } = careerOf(role)
  careerOf(role).level = 7
  tellKingLeague(role)
  await game.wait(500)
  await game.tap('btn_dan')
  await game.wait(500)
  await game.tap('tier_1 > item_reward')
  await duelist.confirm('ViewOpenCompensateRewardInfo', 'btn_confirm')
  careerOf(role).level = level
  tellKingLeague(role)
  await game.tap('ViewKingLeagueDanInfo > btn_close')
  await game.seeNo('ViewKingLeagueDanInfo')
  await game.tap('btn_shop')
  await game.tap('good_3 > btn_cost')
  await game.tap('good_1 > btn_cost')
  await game.wait(500)
  await game.tap('btn_type')
  await game.see('item_kingscore > txt_num', String(coins - 20))
  expect([countOf(role, ItemId.gold), countOf(role, ItemId.diamond)]).toEqual([gold + 1800, diamonds + 50])
  await game.wait(1500)
  await game.tap('ViewKingLeagueShop > btn_close')
})

test('nobody falls out of a tier, and from the high dans on that is explained', async () => {
  careerOf(role).level = 25
  tellKingLeague(role)
  await game.wait(200)
  await battle('idle')
  await game.see(word('kings_league_txt_protect'))
  await game.tap('btn_ok')
  expect(careerOf(role).level).toBe(25)
})

test('whoever has taken all win prizes is called to the reset that brings them back', async () => {
  expect(await game.sees('btn_zone > img_point')).toBe(false)
  Object.assign(careerOf(role).run, { wins: 20, taken: [1, 2, 4, 6, 8, 12, 20] })
  tellKingLeague(role)
  await game.see('btn_zone > img_point')
})

test('the gate tells the last match of the day, and the settling', async () => {
  todayOf(role).matches = 15
  tellKingLeague(role)
  await game.wait(200)
  await game.tap('btn_battle')
  await game.see(word('kings_league_txt_match_max_num'))
  const row = VOKingLeagueControl.getInstance().tabledata!
  const { endTime } = row
  Object.assign(row, { endTime: game.date / 1000 + 7000 })
  await game.tap('btn_battle')
  await game.see(word('kings_league_tip_settle'))
  Object.assign(row, { endTime })
  await game.tap('ViewKingLeagueMainNew > btn_close')
  await game.tap('btn_pvp')
})

test('whoever looks on as a league ends finds the next one open at once', async () => {
  await enter('ViewKingLeagueMainNew')
  const { id, endTime } = leagueNow()!
  await game.hide(1000 * endTime - game.date - 20_000)
  expect(VOKingLeagueControl.getInstance().state).toBe(LeagueState.over)
  await game.wait(22_000)
  const { leagueId, state } = VOKingLeagueControl.getInstance()
  expect([leagueId, state]).toEqual([id + 1, LeagueState.running])
  await game.tap('ViewKingLeagueMainNew > btn_close')
  await game.tap('btn_pvp')
})

test('the end of a league pays both ranks; all-stars play with lent heroes, in runs that can be reset', async () => {
  await reachKingLeague(game, KingForm.allStars)
  expect([mailed(LeagueMail.zoneRank).length, mailed(LeagueMail.worldRank).length]).toEqual([1, 1])
  await enter('ViewKingLeagueMain')
  await game.tap('btn_battle')
  await game.see(word('kings_league_txt_empty_heros'))
  await game.tap('btn_climb')
  await game.tap('ViewKingLeagueMainNew > btn_battle')
  await game.seeNo('ViewKingLeagueMainNew')
  await game.tap('btn_choose_hero')
  for (let at = 0; at < 5; at++) await game.tap(`list_hero > item_hero#${at}`)
  // Raised heroes show at once what they put on, and nobody is called to what fits only at the league's level.
  await game.tap('btn_equip_up')
  await game.see('btn_equip_down')
  expect(await game.sees('btn_equip_up > img_point')).toBe(false)
  await tap(game, 'item_picker > item_gem', 'list_gems > loader_icon#0', 'btn_equip')
  // Nobody is warned that the gem is missing.
  await game.tap('btn_confirm')
  await game.until('the line-up', () => careerOf(role).heroes.length)
  const { heroes } = careerOf(role)
  take(role, [item(heroes[0], countOf(role, heroes[0]))])
  heroesOf(role).find(({ id }) => id === heroes[1])!.level = 1

  careerOf(role).run = { wins: 2, defeats: 2, taken: [1] }
  await game.tap('btn_battle')
  await onTheField(game)
  expect((await duelist.glance()).heroes.map(({ id }) => id)).toEqual(heroes)
  const { fighter } = openMatchOf(role)!.seats.find(seat => seat.fighter.id === role.id)!
  expect(fighter.heroes.slice(0, 2).map(({ level }) => level)).toEqual([9, 9])
  expect(VOGameMatchControl.getInstance().getStoneMapByCamp(Camp.own)?.gemID).toBe(
    VOItemLegendGemControl.getInstance().allCanEquipGems[0].id,
  )
  await fight(game, 'idle')
  await duelist.confirm('ViewPvpEndGoldLeague')
  await game.tap('btn_battle')
  await game.see(word('kings_league_run_over'))
  await game.tap('btn_refresh')
  await duelist.confirm('ViewAlert')
  await game.until('a new run', () => !careerOf(role).run.defeats)
  expect(mailed(LeagueMail.left).map(({ letter }) => letter.annex)).toEqual([[item(LEAGUE_COIN, 30)]])
  await game.tap('btn_refresh')
  await game.see(word('kings_league_no_resets'))

  // The ladder is longer than the page is wide.
  careerOf(role).run = { wins: 8, defeats: 0, taken: [1, 2, 4, 6] }
  tellKingLeague(role)
  await game.wait(500)
  await game.tap('prize_8')
  await takeRewards(game)
})

test('all-stars with a ban-pick id: the zone plays the line-up and shows a partner won, the dan page bans and picks', async () => {
  const rows = [leagueNow()!, VOKingLeagueControl.getInstance().tabledata!]
  const partner = partners[3].id
  take(role, [item(partner)])
  for (const row of rows) Object.assign(row, { banpick: BAN_PICK })
  makeSure(rows[0].companionDrop)
  await game.tap('btn_battle')
  await onTheField(game)
  expect((await duelist.glance()).heroes.map(({ id }) => id)).toEqual(careerOf(role).heroes)
  endRobotMatch(role, openMatchOf(role)!, true, new PTCL_T_Fight_BattleReport())
  await game.see('ViewPvpEndGoldLeague > list_reward', ItemTableDataUtils.getName(partner))
  await duelist.confirm('ViewPvpEndGoldLeague')
  await takeRewards(game)
  expect(countOf(role, partner)).toBe(1)

  await game.tap('btn_climb')
  await game.tap('ViewKingLeagueMainNew > btn_battle')
  await game.see('ViewBanPKMain')
  await game.wait(75_000)
  await fight(game, 'idle')
  await duelist.confirm('ViewPvpEndGoldLeague')
  await game.tap('ViewKingLeagueScoreChange > btn_ok')
  for (const row of rows) Object.assign(row, { banpick: 0 })
  await game.wait(500)
  await game.tap('btn_zone')
})

test("the developers' panel plays a dan change without a match", async () => {
  await tap(game, 'btn_test', 'btn_result')
  await game.write('txt_new', '22')
  await tap(game, 'btn_play')
  await game.see('ViewKingLeagueScoreChange > btn_ok')
  await game.see('ViewKingLeagueScoreChange > txt_name', `${word('kings_league_tier_4')} I`)
  await tap(game, 'btn_ok', 'ViewKingLeagueMain > btn_close')
})

test('a new season sets the level back, its tiers pay again, and the history keeps the old one', async () => {
  const { seasonID } = leagueNow()!
  const firstTier = taskRules.find(({ showType }) => showType === DAN_TASKS)!
  const stateOfPrize = () => taskOf(role, firstTier.id)?.taskState
  expect(stateOfPrize()).toBe(TaskState.taken)
  await game.tap('ViewKingLeagueMainNew > btn_close')
  await game.tap('btn_pvp')
  await reachKingLeague(game, KingForm.plain)
  await enter('ViewKingLeagueMainNew')
  await game.see('item_dan > txt_name', `${word('kings_league_tier_3')} II`)
  expect(stateOfPrize()).toBe(TaskState.open)
  await game.tap('btn_history')
  await game.see(`season_${seasonID} > txt_name`, `${word('kings_league_tier_5')} II`)
  // Every year has a season in the same weeks.
  expect(await game.see(`season_${seasonID} > txt_time`)).toMatch(/^20\d\d\//)
})

test('by ban-pick the rival stays unknown, and the battle leads back to the dan', async () => {
  await duelist.confirm('ViewKingLeagueHistory', 'btn_close')
  await game.tap('ViewKingLeagueMainNew > btn_close')
  await game.tap('btn_pvp')
  await reachKingLeague(game, KingForm.banPick)
  await enter('ViewKingLeagueMainNew')
  await game.tap('btn_battle')
  await game.see('roleInfo_other > txt_name', word('goldLeague_other_txt_name'))
  // Whoever doesn't wait for it on the league's page is brought back there, too.
  for (const page of ['ViewBanPKMain', 'ViewKingLeagueMainNew']) await game.tap(`${page} > btn_close`)
  // No other match begins before this one, so a search for one leads back.
  await game.tap('btn_pvp')
  await duelist.search()
  expect(await game.sees('ViewBanPKMain')).toBe(true)
  await game.tap('ViewBanPKMain > btn_close')
  // The same goes for a friend's duel.
  await duelist.openVersus()
  await tap(game, 'btn_friend', 'btn_create')
  await duelist.confirm('ViewBanPKMain', 'btn_close')
  await game.wait(60_000)
  await fight(game, 'idle')
  await duelist.confirm('ViewPvpEndGoldLeague')
  await game.tap('ViewKingLeagueScoreChange > btn_ok')
  await game.see('txt_times', '(14/15)')
})

test('three teams are one match, also when it is given up', async () => {
  await game.wait(500)
  await game.tap('ViewKingLeagueMainNew > btn_close')
  await game.tap('btn_pvp')
  await reachKingLeague(game, KingForm.threeTeams)
  fillThreeTeams(game)
  await enter('ViewKingLeagueMainNew')
  await game.tap('btn_battle')
  await game.tap('ViewBattleArrayGroupChange > btn_match')
  await game.see('ViewBattleArraySelect > txt_countdown')
  await game.wait(1500)
  await game.tap('btn_quit')
  await duelist.confirm('ViewAlert')
  await duelist.confirm('ViewPvpEndGoldLeague')
  await game.see('txt_times', '(14/15)')
})
