/*
 * Tours a guild's war pages, one boss fight and the league pages, tapping buttons in the page
 * while it reads and changes the server's state directly. Two early returns cut the tour short
 * when the calendar allows no fight: one before the bosses, one before a league match. The first
 * skips the league pages as well. Views must be closed in turn, because the next button is looked
 * for on the page that the step before has left.
 */
import { WarStep } from '@/modules/game_union/union_battle/warKinds'
import { isInWindow, Phase } from '@/modules/game_union/union_forever_resound/leagueRules'
import { currentSeason, phase } from '../../server/guilds/guildLeague'
import { guildOf } from '../../server/guilds/guilds'
import { bossRowOf, frontOf } from '../../server/guilds/guildWar'
import { warStep } from '../../server/guilds/guildWarCalendar'
import { now } from '../../server/time'
import { join } from '../play/guild'
import { ModePlayer } from '../play/ModePlayer'
import { panelSteps } from '../play/panelSteps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const player = new ModePlayer(game)
  const { visit, close, glance } = panelSteps(game, station)

  // Joining has to come first: the boss step further down asserts with ! that the role has a
  // guild.
  await join(game)
  await visit('btn_battle', 'war', 'list_room > txt_name')
  await glance('ViewUnionBattle > btn_help', 'rules', 'ViewAcitivityCommonInfo')
  await glance('ViewUnionBattle > btn_rank', 'top guilds', 'ViewUnionBattleRank')
  await glance('btn_grade_prize', 'prizes', 'ViewUnionWarGradePrize')
  await glance('btn_cheat', 'barred', 'ViewUnionBattleCheat')
  // The war pauses on Monday morning.
  if (warStep() !== WarStep.fight) return
  // The last levels wear armour.
  const [wounded] = frontOf(guildOf(game.onServer.role)!).bosses
  // Level and health change together, because the health comes from the boss's row for level 4: a
  // maxHP of 1000 there leaves 500. This is done before the bosses' page is opened, so the page
  // meets the boss already wounded.
  Object.assign(wounded, { bossLevel: 4, hp: bossRowOf(wounded.bossID, 4)!.maxHP / 2 })
  await visit('btn_union_enter_war', 'bosses', 'item_boss_1')
  await glance('button_enter_help', 'help', 'ViewCommonHelp')
  await glance('btn_union_war_damage_rank', 'damage', 'ViewUnionWarBossHarmRanking')
  await glance('btn_union_war_beat_reward', 'boss rewards', 'ViewUnionWarBossBeatReward')
  await glance('btn_fight_details', 'log', 'ViewUnionWarFightDetails')
  await glance('btn_lease_hero', 'lend', 'ViewUnionBorrowOutHero')
  await game.tap('btn_squad_configuration')
  await visit('btn_borrow', 'borrow', 'ViewUnionBorrowHero')
  await player.open('hero_list > item_hero', 'ViewCommonTips')
  await player.confirm('ViewCommonTips')
  await game.seeNo('ViewUnionBorrowHero')
  await station('squads', 'ViewUnionWarBossSquadConfiguration')
  await game.tap('btn_determine')
  await visit('item_boss_1', 'boss', 'btn_one_on_one')
  await player.startBy('btn_one_on_one')
  // The limit stops play in mid-fight for the battle station; the call without one then carries
  // the fight on to its end view.
  await player.play(30_000)
  await station('battle', 'ItemUnionBossInfo')
  await player.play()
  await station('end', 'ViewPvpEndCoopration > btn_ensure')
  await player.goBack('ViewPvpEndCoopration', 'ViewUnionPrincesWarMain')
  await close('ViewUnionPrincesWarMain')

  await visit('btn_matchWar', 'league', 'txt_me_score')
  await visit('ViewForeverResoundMain > btn_rank', 'guilds', 'list_union_rank > text_score')
  await visit('tab_members', 'members', 'list_union_in_rank')
  await close('ViewForeverUnionRank')
  await glance('btn_log', 'matches', 'ViewForeverLog')
  await glance('ViewForeverResoundMain > btn_prize', 'loot', 'ViewRewardPrize')
  await glance('ViewForeverResoundMain > btn_reward', 'season prizes', 'ViewForeverRankPrize')
  await glance('ViewForeverResoundMain > btn_help', 'league rules', 'ViewAcitivityCommonInfo')
  // Matches have their days and hours.
  if (phase() !== Phase.fight || !isInWindow(currentSeason()!, now())) return
  await game.tap('btn_match')
  await station('searching', 'item_role_info', 300)
  // No button is named here, since btn_match was tapped above to fit the searching station in
  // between.
  await player.startBy()
  player.decide(true)
  await station('match won', 'result_me')
  await game.tap('ViewPvpEndForeverResound > btn_ensure')
  await station('won', 'list_reward')
}) satisfies Tour
