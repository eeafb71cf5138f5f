/*
 * Tours the gold league in three forms and then the king league, with one match ended by the
 * server in each form that is played. The page does the choosing of heroes and teams; the server
 * is told the outcome once the field is reached. The king league part follows whatever league runs
 * now, so its path branches by mode and may stop before a match.
 */
import { LeagueMode } from '@/modules/game_king_league/leagueKinds'
import { PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import { startEvent } from '../../server/events/course'
import { careerOf, isPlayed, leagueNow } from '../../server/leagues/kingLeague'
import { openMatchOf } from '../../server/matches/Match'
import { endRobotMatch, robotRoundsOf } from '../../server/matches/robotBattles'
import { Duelist } from '../play/Duelist'
import { film } from '../play/film'
import {
  commonHeroes,
  fillThreeTeams,
  GoldForm,
  onTheField,
  openGoldLeague,
  startGoldLeague,
} from '../play/leagues'
import { ModePlayer } from '../play/ModePlayer'
import type { Station, Tour } from '../play/Tour'

export default (async (game, station) => {
  const { role } = game.onServer
  const duelist = new Duelist(game)
  const close = async (view: string): Promise<void> => duelist.confirm(view, 'btn_close')
  // Closes the view again, so it fits only side pages; pages the tour goes on from use tap and
  // station.
  async function visit(button: string, name: string, view: string): Promise<void> {
    await game.tap(button)
    await station(name, view)
    await close(view)
  }
  async function open(form: number): Promise<void> {
    startGoldLeague(game, form)
    // The old league page must be gone first, or opening could find the page of the form before.
    await game.seeNo('ViewGoldLeagueMain')
    await openGoldLeague(game)
  }
  // The pictures are passed in, so the same steps can run without any. The two see calls do the
  // waiting that a silent picture would not.
  async function banAndPick(picture: Station): Promise<void> {
    await game.see('ViewBanPKMain')
    await game.tap('list_hero > loader_hero#0')
    await picture('ban', 'btn_disable')
    await game.tap('btn_disable')
    await game.see('btn_lockHero')
    await game.tap('quality_1')
    // At most seven heroes are tapped, after the quality filter has been chosen so that they are
    // in reach.
    for (const id of commonHeroes.slice(0, 7)) await game.tap(`hero_${id}`)
    await picture('pick', 'btn_lockHero')
    await game.tap('btn_lockHero')
  }
  async function openChoice(): Promise<void> {
    await game.tap('ViewBattleArrayGroupChange > btn_match')
    await game.see('team_1 > loader_icon')
    await game.seeNo('ViewGameSubloading')
  }
  // Ends the match on the server as won, with an empty report. The ! checks nothing at run time,
  // so a match must be open: call it only after onTheField.
  const win = () => endRobotMatch(role, openMatchOf(role)!, true, new PTCL_T_Fight_BattleReport())

  await station('entrance', 'ButtonHomeGoldLeague')
  // One day of running time makes the entrance show the league's last day.
  startEvent(role, GoldForm.plain, { days: 1 })
  await station('last day', 'ButtonHomeGoldLeague')
  await open(GoldForm.plain)
  await station('gold league', 'ViewGoldLeagueMain')
  await visit('btn_rank', 'gold ranks', 'ViewGoldLeagueRank')
  await visit('btn_reward', 'gold prizes', 'ViewGoldLeagueReward')
  await visit('btn_help', 'gold rules', 'ViewGoldLeagueHelp')

  await open(GoldForm.banPick)
  await game.tap('btn_match')
  await banAndPick(station)
  await station('picked teams', 'list_select_other', 600)
  await onTheField(game)
  win()
  await station('league end', 'ViewPvpEndGoldLeague', 1800)
  await duelist.confirm('ViewPvpEndGoldLeague')
  await station('prizes wait', 'ViewGoldLeagueMain')

  // The teams are filled before the league opens, as the group choice expects them.
  fillThreeTeams(game)
  await open(GoldForm.threeTeams)
  await game.tap('btn_match')
  await station('three teams', 'ViewBattleArrayGroupChange')
  await openChoice()
  await film(game, station, 'round versus', 'btn_comfirm', [400, 900])
  await onTheField(game)
  const match = openMatchOf(role)!
  // Ends just one round, with the first seat handed over, so the match stays open for the next
  // team and win can still close it.
  robotRoundsOf(role, match)!.endRound(match.seats[0])
  await station('round end', 'ViewPvpEndBattleArryGroup')
  await station('next team', 'btn_comfirm')
  win()
  await duelist.confirm('ViewPvpEndGoldLeague')
  await close('ViewGoldLeagueMain')

  // The career is set on the server before the card is looked for, so the league's pages open with
  // this level and these heroes.
  careerOf(role).level = 15
  careerOf(role).heroes = [105, 106, 115, 102, 104]
  const card = await new ModePlayer(game).findCard(game.word('kings_league_name'))
  await station('card', card)
  await game.tap(card)
  await station('king league', 'btn_battle')
  await visit('btn_rank', 'king ranks', 'ViewKingLeagueRank')
  await visit('btn_shop', 'shop', 'ViewKingLeagueShop')
  await visit('btn_info', 'king rules', 'ViewKingLeagueNote')
  await game.tap('btn_dan')
  await station('tiers', 'ViewKingLeagueDanInfo')
  await visit('btn_seasons', 'history', 'ViewKingLeagueHistory')
  await close('ViewKingLeagueDanInfo')

  // An all-star league opens with the zone's page, the others with the dan's.
  const league = leagueNow()!
  // Either branch must leave the dan's page in front: climbing leads there from the zone's page,
  // while visit closes the zone's page again.
  if (league.mode === LeagueMode.allStars) await game.tap('btn_climb')
  else await visit('btn_zone', 'zone', 'ViewKingLeagueMain')
  await station('dan', 'ViewKingLeagueMainNew')
  await game.tap('list_prize > prize_4')
  await station('prize bubble', 'ViewPrizeBubble')
  await game.tap('ViewKingLeagueMainNew > loader_title')
  await game.seeNo('ViewPrizeBubble')
  // Without a league in play there is no match to open, and win would find none.
  if (!isPlayed(league)) return
  await game.tap('ViewKingLeagueMainNew > btn_battle')
  // The order counts: a league with banpick takes this branch whatever its other settings are. One
  // that fits no branch goes straight to the field.
  if (league.banpick) await banAndPick(async () => {})
  else if (league.battleArrayGroup) {
    await openChoice()
    await game.tap('btn_comfirm')
  } else if (league.mode === LeagueMode.usual) await game.tap('ViewSelectMatchNew > btn_match')
  await onTheField(game)
  win()
  await duelist.confirm('ViewPvpEndGoldLeague')
  await station('dan change', 'ViewKingLeagueScoreChange > btn_ok')
}) satisfies Tour
