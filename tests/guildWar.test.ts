import { afterAll, expect, test, vi } from 'vitest'
import { clock } from '@/engine/clock'
import { word } from '@/globals/word'
import { FightType } from '@/modules/battle/base/fightTypes'
import { GUILD_COIN, GuildRefusal } from '@/modules/game_union/guildKinds'
import {
  changeByGradeRank,
  GradeChange,
  SQUAD_IDS,
  WarRefusal,
} from '@/modules/game_union/union_battle/warKinds'
import { damageText } from '@/modules/game_union/war_boss/showBoss'
import { PTCL_T_Fight_BattleReport as Report } from '@/modules/protocol/fight'
import { match } from '@/modules/protocol/match'
import { Refusal } from '@/modules/protocol/Refusal'
import { sociaty } from '@/modules/protocol/sociaty'
import { countOf } from '../server/bag'
import { wornBy } from '../server/equipment'
import { borrowedBy } from '../server/guilds/guildLending'
import { squadOf } from '../server/guilds/guildSquads'
import { disband, foundGuild, guildOf, memberOf, membersOf } from '../server/guilds/guilds'
import { entryOf, frontOf, pointsOf, roomOf, warEffort, warPrize, warriorOf } from '../server/guilds/guildWar'
import { warNumber, warPlan } from '../server/guilds/guildWarCalendar'
import { heroesOf } from '../server/heroes'
import { gemsOf, wearGem, wornGem } from '../server/legendGems'
import { lineUpOf, lineUps } from '../server/lineUps'
import { openMatchOf } from '../server/matches/Match'
import { endRobotMatch } from '../server/matches/robotBattles'
import mode from '../server/modes/guildWar'
import { isResident, worldOf } from '../server/roles'
import { themeBoxOf } from '../server/themeBox'
import { now } from '../server/time'
import { int64Of, mapOf } from '../server/wire'
import { anotherVeteran, reload } from './play/anotherPlayer'
import { join } from './play/guild'
import { ModePlayer } from './play/ModePlayer'
import { veteran } from './play/startGame'
import { askServer, takeRewards, tap } from './play/steps'

const ann = await veteran()
afterAll(() => ann.stop())

const { role } = ann.onServer
const player = new ModePlayer(ann)
const front = () => frontOf(guildOf(role)!)
const coins = () => countOf(role, GUILD_COIN)
const SQUADS = 'ViewUnionWarBossSquadConfiguration'
const BOSSES = 'ViewUnionPrincesWarMain'
const END = 'ViewPvpEndCoopration'

const refusalOf = (squad: number, boss = front().bosses[0].bossID): number =>
  askServer(ann, match.Match_Fight, { fightType: FightType.unionWarBoss, params: [boss, squad] }).errorcode

/** The battle against a robot ends with a report of this damage. */
function report(damage: number, by = role): void {
  const own = { sociatyWarBoss: mapOf([[0, { decHP: int64Of(damage) }]]) }
  const told = Report.decode(Report.encode({ fightTime: 180, fightRoleInfo: mapOf([[int64Of(by.id), own]]) }))
  endRobotMatch(by, openMatchOf(by)!, false, told)
}

test('damage is written short from a million on; the top grades go by their rankings', () => {
  expect([999_999, 1_000_000, 1_000_001].map(damageText)).toEqual(['999,999', '100w', '101w'])
  const { none, up, down } = GradeChange
  expect([5, 6].map(rank => changeByGradeRank(6, rank, 10))).toEqual([up, none])
  expect([4, 5].map(rank => changeByGradeRank(7, rank, 7))).toEqual([none, down])
})

test('a squad takes a borrowed hero and a gem, no hero twice and no sixth, and is kept however the page is left', async () => {
  // All are ready from the start, also with the usual gem.
  const gem = gemsOf(role)[0].stack
  wearGem(role, 1, gem.id)
  expect(SQUAD_IDS.map(id => wornGem(role, id)?.stack)).toEqual([gem, gem, gem])
  expect(SQUAD_IDS.map(id => squadOf(role, id).length)).toEqual([5, 5, 5])
  askServer(ann, sociaty.Sociaty_War_RoleSetBattleArray, { iddata: mapOf([11, 12].map(id => [id, {}])) })
  await join(ann)
  await tap(
    ann,
    'btn_battle',
    'btn_union_enter_war',
    'btn_squad_configuration',
    'btn_borrow',
    'hero_list > item_hero',
  )
  await player.confirm('ViewCommonTips')
  await ann.seeNo('ViewUnionBorrowHero')
  const hero = (at: number) => `${SQUADS} > list_hero > loader_hero#${at}`
  await tap(ann, `${SQUADS} > team_2`, hero(0), hero(0))
  await ann.see(word('txt_union_war_battle_array_no_repeat'))
  await tap(ann, ...[1, 2, 3, 4, 5, 6].map(hero))
  await ann.hide(1000)
  expect(squadOf(role, 11)).toHaveLength(5)
  await tap(ann, `${SQUADS} > item_gem`, 'list_gems > loader_icon', 'btn_equip')
  // The borrowed hero stays as its owner dressed it, and so does the player's own one of that name.
  await tap(ann, `${SQUADS} > btn_equip_up`, `${SQUADS} > btn_close`)
  const [lent, ...own] = squadOf(role, 11).map(({ heroID }) => heroID)
  const dressed = heroesOf(role).flatMap(hero => (wornBy(role, hero).length ? hero.id : []))
  expect([own.filter(id => dressed.includes(id)), dressed.includes(lent)]).toEqual([own, false])
  expect(squadOf(role, 11).map(({ bOwn }) => bOwn)).toEqual([false, true, true, true, true])
  expect([10, 11, 12].map(id => wornGem(role, id)?.stack)).toEqual([gem, gem, undefined])
  // The other squads go on being the usual line-up.
  lineUps(role).chosen = 2
  expect(squadOf(role, 10).map(({ heroID }) => heroID)).toEqual(lineUpOf(role, 2))
  lineUps(role).chosen = 1
})

test('the server takes no squad of heroes that the player lacks, and no battle without a whole one', () => {
  const slot = (heroID: number, bOwn = true) => ({ bOwn, heroData: { heroID } })
  const [own] = heroesOf(role)
  const lent = borrowedBy(role)[0].heroID
  const codes = [[slot(1)], [slot(own.id), slot(own.id)], [slot(lent, false)]].map(slots => {
    const iddata = mapOf([[12, { indexdata: mapOf(slots.entries()) }]])
    return askServer(ann, sociaty.Sociaty_War_RoleSetBattleArray, { iddata }).errorcode
  })
  expect(codes).toEqual([Refusal.invalid, Refusal.invalid, Refusal.invalid])
  expect([refusalOf(12), refusalOf(1), refusalOf(10, 7)]).toEqual([
    WarRefusal.tooFewHeroes,
    WarRefusal.noSquad,
    WarRefusal.noBoss,
  ])
})

test('a battle alone harms the boss, pays, is ranked, and leads back to the bosses', async () => {
  const before = coins()
  const { boxExp } = themeBoxOf(role)
  await tap(ann, 'item_boss_1', 'item_battle > team_2')
  // A partner may come, and is not promised.
  await ann.see('list_participation_reward', '?')
  await player.startBy('btn_one_on_one')
  await player.play()
  // The prize has five medals, and the player a card that doubles them.
  await ann.see('panel_camp_me > txt_boss', '10')
  await ann.see(`${END} > list_reward`, 'x10')
  expect(themeBoxOf(role).boxExp).toBe(boxExp + 10)
  await tap(ann, 'btn_hurtSummary')
  await ann.see('ViewHurtSummary > me_hurt_num', '100%')
  expect(await ann.sees('other_hurt_num'), 'there was no partner').toBe(false)
  await player.confirm('ViewHurtSummary')
  await player.goBack(END, BOSSES)
  const { damage } = front().warriors[role.id]
  expect(damage).toBeGreaterThan(10_000)
  expect(coins()).toBeGreaterThan(before)
  await ann.see(word('txt_union_war_challenge_num', 2, 3))
  await tap(ann, 'btn_union_war_damage_rank', 'tab_guild')
  await ann.see('item_rank_me', word('txt_union_war_boss_add_up_damage', damageText(damage)))
  await tap(ann, 'ViewUnionWarBossHarmRanking > btn_close')
  for (const { id } of worldOf(role).residents.slice(0, 25)) warriorOf(front(), id)
  const second = askServer(ann, sociaty.Sociaty_War_RoleGetSociatyPlayerDamageRank, { page: 2 })
  expect([second.page, second.players[0].rank]).toEqual([2, 21])
  expect(refusalOf(11)).toBe(WarRefusal.squadUsed)
  expect(askServer(ann, sociaty.Sociaty_RoleLeaveSociaty).errorcode).toBe(GuildRefusal.atWar)
})

test('a resident answers a call; a boss that falls comes back stronger, and its reward is paid once', async () => {
  const boss = front().bosses[1]
  const { bossLevel } = boss
  await tap(ann, 'item_boss_2', 'btn_team_challenge')
  // The caller is away for longer than the countdown, as if they called their mates by another app.
  ann.isOffline = true
  ann.cutLine()
  await ann.wait(100)
  await ann.hide(100_000)
  ann.isOffline = false
  await player.startBy()
  expect(openMatchOf(role)!.seats).toHaveLength(2)
  report(boss.hp)
  await player.goBack(END, BOSSES)
  expect([boss.bossLevel, front().logs[0].roles.length]).toEqual([bossLevel + 1, 2])
  await tap(ann, 'btn_union_war_beat_reward', 'btn_receive#0')
  await takeRewards(ann)
  await tap(ann, 'ViewUnionWarBossBeatReward > btn_close')
  expect(askServer(ann, sociaty.Sociaty_War_RoleReceiveTaskPrize, { taskID: 1 }).errorcode).toBe(
    Refusal.taken,
  )
})

test('a reset asks first, frees the squads and sends the borrowed hero home', async () => {
  const lent = borrowedBy(role)[0].heroID
  await tap(ann, 'btn_reset')
  await player.confirm('ViewAlert')
  await ann.see(word('union_war_reset_hero_home'))
  await ann.see(word('txt_union_war_challenge_num', 3, 3))
  expect(warEffort(role).usedSquads).toEqual([])
  // One of the player's own stands in for it.
  expect(squadOf(role, 11).map(({ bOwn }) => bOwn)).toEqual([true, true, true, true, true])
  // So it does in a squad that was changed on a page which still showed it.
  const [own] = heroesOf(role)
  const slots = [lent, own.id].map(heroID => ({ bOwn: heroID !== lent, heroData: { heroID } }))
  const iddata = mapOf([[12, { indexdata: mapOf(slots.entries()) }]])
  askServer(ann, sociaty.Sociaty_War_RoleSetBattleArray, { iddata })
  expect(squadOf(role, 12).map(({ bOwn }) => bOwn)).toEqual([true, true])
})

test('whose battles are used up borrows no hero, whom the reset would send home', async () => {
  const reopen = () => tap(ann, `${BOSSES} > btn_close`, 'btn_union_enter_war')
  warEffort(role).usedSquads = [...SQUAD_IDS]
  await reopen()
  await tap(ann, 'btn_squad_configuration', 'btn_borrow')
  await ann.see(word('union_war_no_battles'))
  expect(await ann.sees('ViewUnionBorrowHero')).toBe(false)
  await tap(ann, `${SQUADS} > btn_close`)
  warEffort(role).usedSquads = []
  await reopen()
})

test('a boss that has fallen meanwhile closes its page', async () => {
  await tap(ann, 'item_boss_3')
  front().bosses[2].hp = 0
  await ann.tap('btn_one_on_one')
  await ann.see(word('txt_union_war_boss_is_death'))
  await ann.seeNo('ViewUnionWarBossInfo')
})

test('a battle that ends long after the last ones moves no guild', () => {
  const guild = guildOf(role)!
  const [{ bossID, bossLevel, hp }] = front().bosses
  const note = { bossID, bossLevel, hp, war: warNumber(), guild: guild.id }
  const verdict = { match: { seeds: [1] }, own: { note, fighter: { id: role.id } }, isWon: true, prizes: [] }
  const warrior = front().warriors[role.id]
  const { battles } = warrior
  const end = vi.spyOn(clock, 'date').mockReturnValue(1000 * (warPlan(warNumber()).count + 3000))
  mode.settle(role, verdict as unknown as Parameters<typeof mode.settle>[1])
  end.mockRestore()
  expect(warrior.battles).toBe(battles)
})

test('a guild mate joins from the chat; who reports what cannot be is barred, and the other is paid at the end', async () => {
  const ben = await anotherVeteran(ann, 'Ben')
  const mate = new ModePlayer(ben)
  const him = ben.onServer.role
  await join(ben)
  // He may claim for the boss that has fallen.
  await ben.see('btn_battle > img_point')
  await tap(ann, 'item_boss_1', 'btn_team_challenge')
  await tap(ben, 'btn_join')
  await ben.see('btn_confirm_to_join')
  await tap(ann, 'btn_cancel')
  await ben.seeNo('btn_confirm_to_join')
  await tap(ann, 'btn_team_challenge')
  await tap(ben, 'btn_join')
  await mate.startBy('btn_confirm_to_join')
  await ann.see('random_dice_me')
  await ann.seeNo('ViewGameSubloading')
  for (const game of [ann, ben]) await tap(game, 'random_dice_me', 'random_dice_me')
  await ann.wait(30_000)
  for (const each of [player, mate]) await each.surrender()
  await player.goBack(END, BOSSES)
  await mate.goBack(END, BOSSES)
  expect(front().logs[0].roles.toSorted()).toEqual([role.id, him.id].toSorted())
  expect(front().warriors[him.id].damage).toBeGreaterThan(0)

  // He fells the boss in a battle of his own, a moment after a mate.
  const [boss] = front().bosses
  const [{ hp }, held] = [boss, countOf(him, GUILD_COIN)]
  await tap(ben, 'item_boss_1', 'item_battle > team_2')
  await mate.startBy('btn_one_on_one')
  boss.bossLevel++
  report(hp, him)
  await mate.goBack(END, BOSSES)
  expect([front().logs[0].isWin, countOf(him, GUILD_COIN) - held >= 50]).toEqual([true, true])

  await tap(ben, 'btn_reset')
  await mate.confirm('ViewAlert')
  await tap(ben, 'item_boss_1')
  await mate.startBy('btn_one_on_one')
  const { warScore } = entryOf(guildOf(role)!)
  // On the page that she has had open all the time.
  await ann.see('list_boss', '战斗中')
  ben.close()
  await ann.until('nobody who fights', async () => !(await ann.sees('战斗中')))
  const reloaded = new ModePlayer(await reload(ann, ben))
  await reloaded.startBy()
  report(10 ** 9, him)
  expect(entryOf(guildOf(role)!).warScore).toBe(warScore - pointsOf(front().warriors[him.id].damage))
  await reloaded.goBack(END, BOSSES)

  // Enough to lead the room, and so to go up.
  front().warriors[role.id].damage += 5_000_000
  const { grade } = guildOf(role)!
  // The members' medals bring one meanwhile, which counts for the next war.
  guildOf(role)!.grade++
  await tap(ann, `${BOSSES} > btn_close`, 'btn_pvp')
  await ann.passDays(3)
  expect([guildOf(role)!.grade, warPrize(role).result?.warGrade]).toEqual([grade + 2, grade])
  await ann.reachHome()
  await ann.closeGreetings()
  await tap(ann, 'btn_union', 'btn_battle', 'btn_prize')
  await ann.see('ViewUnionWarPrize', word('txt_union_war_room_rank', 1))
  await tap(ann, 'ViewUnionWarPrize > btn_cheat')
  await ann.see('ViewUnionBattleCheat', 'Ben')
  expect(await ann.sees('ViewUnionBattleCheat > txt_name#1')).toBe(false)
  const before = coins()
  await tap(ann, 'ViewUnionBattleCheat > btn_close', 'btn_receive')
  await takeRewards(ann)
  await ann.see('btn_union_enter_war')
  expect(coins()).toBeGreaterThan(before)
  expect([askServer(ann, sociaty.Sociaty_RoleReceiveWarPrize).errorcode, warPrize(him).result]).toEqual([
    Refusal.taken,
    undefined,
  ])
})

test('a call that nobody answers begins no battle', async () => {
  const guild = guildOf(role)!
  const { members } = guild
  guild.members = membersOf(guild).flatMap(each => (isResident(each) ? [] : memberOf(guild, each)!))
  await tap(ann, 'btn_union_enter_war', 'item_boss_1', 'btn_team_challenge')
  await ann.wait(50_000)
  await ann.see(word('room_nobody_came'))
  await ann.wait(5000)
  expect([guild.members.length, openMatchOf(role), warEffort(role).usedSquads]).toEqual([2, undefined, []])
  await ann.see('btn_one_on_one')
  guild.members = members
})

test('of two mates who call for the same boss, the later one joins the earlier', async () => {
  const cleo = await anotherVeteran(ann, 'Cleo')
  await join(cleo)
  await tap(cleo, 'btn_battle', 'btn_union_enter_war', 'item_boss_1')
  await Promise.all([ann, cleo].map(game => game.tap('btn_team_challenge')))
  await ann.wait(300)
  for (const game of [ann, cleo]) expect(await game.sees(word('refusal_notAllowed'))).toBe(false)
  for (const game of [ann, cleo]) await game.see('random_dice_me')
  expect(openMatchOf(role)).toBe(openMatchOf(cleo.onServer.role))
  await player.surrender()
  await player.goBack(END, BOSSES)
  cleo.close()
})

test('a guild that is founded or dissolved in the course of a war moves no other to new rivals', () => {
  const found = (name: string) =>
    foundGuild(role, { name, notice: 'Hello', flag: 1, enterType: 1, enterScore: 600 })
  const rivals = () => roomOf(first).map(({ name }) => name)
  const first = found('First')
  found('Second')
  const before = rivals()
  const late = found('Late')
  expect([rivals(), roomOf(late)]).toEqual([before, [late]])
  disband(late)
  expect(rivals()).toEqual(before)
})

test('a page of bosses that was left open says an hour before the next war that its battles are still to come', async () => {
  await tap(ann, 'btn_union_war_beat_reward')
  const { fight } = warPlan(warNumber() + 1)
  await ann.hide((fight - 1800 - now()) * 1000)
  await ann.wait(1500)
  await ann.see(BOSSES, word('txt_union_war_challenge_num', 3, 3))
  expect(await ann.see('ViewUnionWarBossBeatReward')).not.toContain('来不及了')
})
