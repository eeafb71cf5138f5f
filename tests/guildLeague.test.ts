import { afterAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Job } from '@/modules/game_union/guildKinds'
import { ForeverResoundMainControl } from '@/modules/game_union/union_forever_resound/ForeverResoundMainControl'
import { LeagueRefusal } from '@/modules/game_union/union_forever_resound/leagueRules'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ONOFF_ID } from '@/modules/protocol/data/enum/role'
import { gmopenadverttick } from '@/modules/protocol/gmopenadverttick'
import { match } from '@/modules/protocol/match'
import { Refusal } from '@/modules/protocol/Refusal'
import { SendSociaty, sociaty } from '@/modules/protocol/sociaty'
import { MEDALS_PER_DEED, MedalWay } from '../content/guild'
import { partners } from '../content/partners'
import { item } from '../content/rows'
import { countOf, take } from '../server/bag'
import {
  currentSeason,
  isSigned,
  leagueDay,
  leagueOf,
  leagueRecordOf,
  leagueTeams,
  membersRanked,
  scoreOfGuild,
  tellLeague,
} from '../server/guilds/guildLeague'
import { guildDay, guildOf, guildsOf } from '../server/guilds/guilds'
import { gemsOf } from '../server/legendGems'
import { lineUpOf, lineUps } from '../server/lineUps'
import { mailsOf } from '../server/mailbox'
import { openMatchOf } from '../server/matches/Match'
import { tell, worldOf } from '../server/roles'
import { seasonEnd } from '../server/seasons'
import { dayOf, now, startOf } from '../server/time'
import { mapOf } from '../server/wire'
import { anotherVeteran } from './play/anotherPlayer'
import { join } from './play/guild'
import { ModePlayer } from './play/ModePlayer'
import { sureIn } from './play/prizes'
import { veteran } from './play/startGame'
import { askServer, scroll, tap } from './play/steps'
import { makeSure } from './play/sureDrop'

const game = await veteran()
const ben = await anotherVeteran(game, 'Ben')
afterAll(() => game.stop())

const { role } = game.onServer
const player = new ModePlayer(game)
const PAGE = 'ViewForeverResoundMain'
const END = 'ViewPvpEndForeverResound'

const markedTab = (): number =>
  ForeverResoundMainControl.getInstance().view.m_item_team.m_list_select_team.selectedIndex

const refusalOf = (position: number): number =>
  askServer(game, match.Match_Fight, { fightType: FightType.foreverResound, params: [position] }).errorcode

function giveGemTo(position: number): number {
  const gems = mapOf([[position, { gems: mapOf([[0, gemsOf(role)[0].stack.id]]) }]])
  return askServer(game, sociaty.Role_ForeverResoundUpGem, { gems }).errCode
}

async function passTo(time: number): Promise<void> {
  await game.hide((time - now()) * 1000)
  await game.wait(1000)
}

/** From the open page, by way of home. */
async function comeAgainAt(time: number): Promise<void> {
  await tap(game, `${PAGE} > btn_close`, 'btn_pvp')
  await passTo(time)
  await game.reachHome()
  await game.closeGreetings()
  await tap(game, 'btn_union', 'btn_matchWar')
}

test('a win against another guild brings points, locks the team for the day, and leads back', async () => {
  await join(game)
  expect(giveGemTo(1)).toBe(0)
  const firstTeamWith = (chosen: number) => {
    lineUps(role).chosen = chosen
    return leagueTeams(role)[1]
  }
  expect([2, 1].map(firstTeamWith)).toEqual([2, 1].map(id => lineUpOf(role, id)))
  await tap(game, 'btn_matchWar')
  await player.startBy('btn_match')
  const partner = partners[3].id
  take(role, [item(partner)])
  makeSure(currentSeason()!.winCompanion)
  player.decide(true)
  await game.see('result_me', '+25')
  await game.see('result_me', 'Lionheart')
  await game.wait(1000)
  await tap(game, `${END} > btn_ensure`)
  await game.see('list_reward', `x${sureIn(currentSeason()!.winPrize, ItemId.gold)}`)
  expect(countOf(role, partner)).toBe(1)
  expect(guildDay(role).medals[MedalWay.victory]).toBe(MEDALS_PER_DEED)
  await player.goBack(END, PAGE)
  await game.see('txt_me_score', '25')
  await game.see(word('union_forever_match_times', 2))
  expect(markedTab()).toBe(1)
  await tap(game, 'btn_match')
  await game.see(word('union_forever_war_match_team_heros_not_enough'))
  await tap(game, 'item_team > team_1', 'btn_match')
  await game.see(word('union_forever_war_cur_team_is_locked'))
  expect(markedTab()).toBe(0)
  expect([1, 2, 4].map(refusalOf)).toEqual([Refusal.limit, LeagueRefusal.tooFewHeroes, Refusal.invalid])
  // Whoever changes their line-up now can't field the same heroes once more in another team.
  expect([2, 1].map(firstTeamWith)).toEqual([1, 1].map(id => lineUpOf(role, id)))
})

test('a second team is filled, but not with the heroes or the gem of the first', async () => {
  expect(giveGemTo(2)).toBe(Refusal.invalid)
  const teams = mapOf([[2, { heros: mapOf(leagueTeams(role)[1].entries()) }]])
  expect(askServer(game, sociaty.Role_ForeverResoundUpHero, { teams }).errCode).toBe(Refusal.invalid)
  const picker = 'ViewCommonTeamHeroWithLock'
  await tap(game, 'item_team > team_2', 'btn_team')
  const heroes = [0, 1, 2, 3, 4, 5].map(at => `${picker} > list_hero > loader_hero#${at}`)
  await tap(game, ...heroes.slice(0, 4))
  // What the server tells meanwhile, at midnight or after another gem, takes none of them away.
  SendSociaty.__cs__p_role_foreverresoundsync({})
  await tap(game, ...heroes.slice(4), 'btn_lock')
  await player.confirm('ViewAlert')
  // One with a gap is saved empty, so nothing is left to be saved.
  await tap(game, `${picker} > team_3`, `${picker} > list_hero > loader_hero#8`, 'btn_lock')
  await game.see('ViewAlert', word('hero_picker_saved_empty'))
  await player.confirm('ViewAlert')
  await tap(game, `${picker} > btn_close`)
  await game.seeNo(picker)
  expect([2, 3].map(at => leagueTeams(role)[at].length)).toEqual([5, 0])
})

test('a guild that rises a level wins no match that its residents have lost', () => {
  const guild = guildOf(role)!
  const before = scoreOfGuild(guild)
  guild.level += 2
  expect(scoreOfGuild(guild)).toBe(before)
  guild.level -= 2
})

test('rankings and logs tell of the match', async () => {
  const free = worldOf(role).residents.filter(each => !guildOf(each))
  guildOf(role)!.members.push(
    ...free.slice(0, 5).map(({ id }) => ({ id, job: Job.member, joined: now(), contribution: 0 })),
  )
  await tap(game, `${PAGE} > btn_rank`)
  await game.see('list_union_rank', 'Night Watch')
  await tap(game, 'tab_members')
  await game.see('item_my_rank', '25')
  for (let turn = 0; turn < 4; turn++) await scroll(game, 750, 350)
  // A list that still glides takes no tap.
  await game.wait(2000)
  await game.see('list_union_in_rank', '1/2')
  await tap(game, 'list_union_in_rank > btn_right')
  await game.see('list_union_in_rank', '2/2')
  await game.see('list_union_in_rank', membersRanked(guildOf(role)!)[12].role.name)
  await tap(game, 'ViewForeverUnionRank > btn_prize', 'ViewForeverRankPrize > btn_close')
  await tap(game, 'ViewForeverUnionRank > btn_close', 'btn_log', 'tab_own')
  await game.see('ViewForeverLog > txt_info')
  expect(await game.sees('ViewForeverLog > txt_info#1')).toBe(false)
  await tap(game, 'ViewForeverLog > btn_close')
})

test('the window closes on the hour, and ends a search', async () => {
  await passTo(startOf(dayOf()) + 23 * 3600 - 5)
  await game.see('txt_fight_time')
  expect(await game.sees(word('txt_union_forever_fight_refresh_time'))).toBe(false)
  await tap(game, 'btn_match')
  await game.see('item_role_info')
  await game.wait(4000)
  expect(await game.sees('item_role_info')).toBe(false)
  await game.see(word('txt_union_forever_fight_refresh_time'))
  await tap(game, 'btn_match')
  await game.see(word('union_forever_no_can_fight_time'))
  expect([refusalOf(2), openMatchOf(role)]).toEqual([Refusal.closed, undefined])
})

test('players of two guilds meet, and each is scored for their own', async () => {
  const rival = new ModePlayer(ben)
  await comeAgainAt(startOf(dayOf() + 1) + 12 * 3600)
  await ben.reachHome()
  await ben.closeGreetings()
  await join(ben, 'Night Watch')
  await tap(ben, 'btn_matchWar')
  await tap(game, 'btn_match')
  await rival.startBy('btn_match')
  await player.startBy()
  expect(openMatchOf(role)).toBe(openMatchOf(ben.onServer.role))
  await rival.surrender()
  await game.see('result_me', '+25')
  await game.see('result_other', 'Night Watch')
  for (const [side, guild] of [
    ['result_me', guildOf(role)!],
    ['result_other', guildOf(ben.onServer.role)!],
  ] as const)
    expect(await game.see(`${side} > txt_foreveResound_sorce`)).toBe(String(scoreOfGuild(guild)))
  for (const [each, finger, score] of [
    [game, player, '50'],
    // Nothing consoles whoever gives up, so there is no page of prizes either.
    [ben, rival, '0'],
  ] as const) {
    await each.wait(1000)
    if (each === game) await tap(each, `${END} > btn_ensure`)
    await finger.goBack(END, PAGE)
    await each.see('txt_me_score', score)
  }
})

test('who leaves their guild during a match wins it for that guild, and is not led back to its league', async () => {
  const rival = new ModePlayer(ben)
  const leaver = ben.onServer.role
  leagueDay(leaver).locked = []
  tellLeague(leaver)
  await rival.startBy('btn_match')
  const former = guildOf(leaver)!
  askServer(ben, sociaty.Sociaty_RoleLeaveSociaty)
  rival.decide(true)
  await ben.wait(1000)
  await tap(ben, `${END} > btn_ensure`)
  expect(leagueOf(worldOf(role)).points[former.id][leaver.id]).toBe(25)
  await rival.goBack(END, 'item_join_union')
  expect(await ben.sees(PAGE)).toBe(false)
})

test('the last evening of matches promises no others; while the season is counted, the rankings are shut from noon on', async () => {
  const { balanceTime, showTime } = currentSeason()!
  await comeAgainAt(balanceTime - 1800)
  await game.see(word('union_forever_matches_over'))
  expect(await game.sees('item_partner')).toBe(false)
  const noon = startOf(dayOf(balanceTime + 12 * 3600)) + 12 * 3600
  await comeAgainAt(Math.min(noon + 60, showTime - 60))
  await tap(game, `${PAGE} > btn_rank`)
  await game.see(word('forever_resound_balance_begin_time'))
  expect(await game.sees('ViewForeverUnionRank')).toBe(false)
})

test('the season pays by mail once, also who has left, and shows its best; the next one signs the player up', async () => {
  const { showTime, endTime } = currentSeason()!
  const mails = (to = role) =>
    mailsOf(to).filter(({ letter }) => 'mailID' in letter && [857001, 857002].includes(letter.mailID))
  const leaver = ben.onServer.role
  // He won more for one that was dissolved when its last member left.
  leagueOf(worldOf(role)).points[999] = { [leaver.id]: 400 }
  await comeAgainAt(showTime + 60)
  await game.see('list_hall > txt_name#4')
  expect([mails().length, guildOf(leaver), mails(leaver).length]).toEqual([2, undefined, 2])
  expect(mails(leaver).flatMap(({ letter }) => ('values' in letter ? letter.values : []))).toContain(1)
  await comeAgainAt(endTime + 60)
  await game.see('txt_me_score', '0')
  expect([isSigned(role), mails().length]).toEqual([true, 2])
})

test('a server without a season takes the page, what lies over it and its tab away', async () => {
  const tellSeason = (seasonId: number): void =>
    tell(role, sociaty.Role_ForeverResoundSync, { data: { ...leagueRecordOf(role), seasonId } })
  await tap(game, 'item_team > team_2', 'btn_team', 'item_picker > item_gem', 'list_gems > loader_icon#1')
  await tap(game, 'ViewCommonWithTeamGem > btn_close')
  await game.see('ViewAlert', word('panel_unsaved'))
  tellSeason(0)
  for (const gone of ['ViewAlert', 'ViewCommonWithTeamGem', 'ViewCommonTeamHeroWithLock', PAGE])
    await game.seeNo(gone)
  await game.seeNo('btn_matchWar')
  tellSeason(currentSeason()!.id)
  await tap(game, 'btn_matchWar')
})

test('a league that the server switches off takes its open pages and its tab away, until it is on again', async () => {
  const { ONOFF_ID_FUNC_FOREVER_RESOUND: league, ONOFF_ID_FUNC_SOCIATY_DINNER: feast } = Enum_ONOFF_ID
  const switchOn = (...ids: number[]): void =>
    tell(role, gmopenadverttick.Role_OnOffDataInfo, { OnOffData: mapOf(ids.map(id => [id, 1])) })
  await tap(game, `${PAGE} > btn_log`)
  await game.see('ViewForeverLog')
  switchOn(feast)
  for (const gone of ['ViewForeverLog', PAGE, 'btn_matchWar']) await game.seeNo(gone)
  await tap(game, 'btn_feast')
  await game.see('ViewUnionFeastMain')
  switchOn(league)
  for (const gone of ['ViewUnionFeastMain', 'btn_feast']) await game.seeNo(gone)
  switchOn(league, feast)
  await game.see('btn_feast')
  await tap(game, 'btn_matchWar')
  await game.see(PAGE)
})

test("at a season's end the guild's page closes, and every guild goes down a grade", async () => {
  const end = seasonEnd(role)
  await comeAgainAt(end - 60)
  const before = guildsOf(role).map(({ grade }) => grade)
  guildOf(role)!.gradeExp = 3
  await tap(game, `${PAGE} > btn_close`, 'click_union_detailed')
  await game.wait((end - now() - 3) * 1000)
  await game.see('ViewUnionDetailedMain')
  await game.wait(5000)
  expect(await game.sees('ViewUnionDetailedMain')).toBe(false)
  expect(guildsOf(role).map(({ grade }) => grade)).toEqual(before.map(grade => Math.max(1, grade - 1)))
  expect(guildOf(role)!.gradeExp).toBe(0)
})
