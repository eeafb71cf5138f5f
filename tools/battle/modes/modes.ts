/*
 * Lists the modes a Contestant can try and what each needs for a match to start. An entry gives
 * the wish sent to the server; join does what must come before it, params then works out its
 * numbers, and reached tells the progress in words. Events, dice and the role's state are asked
 * for when these functions run, not when the table is built, so they follow the date and seed the
 * Contestant has set.
 */
import { chapters } from '../../../content/braveTrials'
import { copyArena, limitChallenge, winStreak } from '../../../content/events/arenas'
import { DUEL_TICKET, duelMatch } from '../../../content/events/duelMatch'
import { godVsDemon } from '../../../content/events/godVsDemon'
import { coopEvent, hunt } from '../../../content/events/partnerModes'
import { BAN_PICK } from '../../../content/leagues'
import { item } from '../../../content/rows'
import { give } from '../../../server/bag'
import { trialState } from '../../../server/braveTrials'
import { dice } from '../../../server/dice'
import { scoreIn } from '../../../server/events/ranking'
import { running } from '../../../server/events/runs'
import { foundGuild, guildOf } from '../../../server/guilds/guilds'
import { leagueNow } from '../../../server/leagues/kingLeague'
import type { Wish } from '../../../server/matches/Match'
import { formerBest, keyTeams, seasonData } from '../../../server/mythicPlus'
import type { Role } from '../../../server/roles'
import { rowsOf } from '../../../server/tables'
import { mapOf } from '../../../server/wire'
import { TeamType } from '../../../src/modules/activity_god_and_demon/godRules'
import { FightType } from '../../../src/modules/battle/base/fightTypes'
import { ChapterState } from '../../../src/modules/game_breaktrough/trialRules'
import { EnterType, Job } from '../../../src/modules/game_union/guildKinds'
import { activity } from '../../../src/modules/protocol/activity'
import { totalwinawardactivity } from '../../../src/modules/protocol/totalwinawardactivity'
import { BossRewardOrderInfoTableData } from '../../../src/staticdata/shop'
import type { Stranger } from '../../../tests/play/Stranger'

/** How a player comes into a mode. */
export interface ModeTried extends Partial<Omit<Wish, 'params'>> {
  readonly fightType: number
  /**
   * Where this is missing, the match is asked for with an empty list.
   */
  params?(role: Role): readonly number[]
  /** What must be done first, such as to choose a team. */
  join?(player: Stranger, team: readonly number[]): void
  /** For modes in which one battle leads to the next: what the server keeps of that. */
  readonly keeps?: string
  /** How far the role has come in all its battles. */
  reached?(role: Role): string
}

/**
 * Gives a function that returns the same numbers for any role: inEvent(7, 2) leads to [7, 2], with
 * the event's id first.
 */
const inEvent =
  (id: number, ...more: number[]) =>
  () => [id, ...more]
/**
 * The place in the team becomes the slot, counted from 0: heroes 103 and 108 give 0 to 103 and 1
 * to 108.
 */
const slotsOf = (team: readonly number[]) => mapOf(team.map((id, at) => [at, id]))

const bounty = (degree: number): ModeTried => ({
  fightType: FightType.bountyBoss,
  room: 'host',
  params() {
    // The degree is the row's place in the table, not its id. The hero is drawn from those of that
    // row with the server's dice, so one seed asks for the same hero again.
    const { id, unlockHero } = rowsOf(BossRewardOrderInfoTableData)[degree]
    return [id, dice.anyOf(unlockHero).heroTableID]
  },
})

/** With a guild of its own, which is old enough. */
function signUp(player: Stranger): void {
  const { role } = player.player
  const charter = { name: role.name, notice: '', flag: 1, enterType: EnterType.free, enterScore: 0 }
  // Joining happens before each battle and also while looking for an open day, so a guild that is
  // already there is used again.
  if (!guildOf(role)) {
    const guild = foundGuild(role, charter)
    // The role is made the sole member and president. Zero as the time of joining and of founding
    // puts both far in the past, so that waiting times are over.
    guild.members = [{ id: role.id, joined: 0, contribution: 0, job: Job.president }]
    Object.assign(guild, { created: 0 })
  }
  player.ask(activity.Activity_GodVsDemon_SignUp, { activityID: godVsDemon.id })
}

/**
 * The keys are the names of the modes. One fightType may stand under several of them, as for gods
 * and demons, which differ in the team they ask for.
 */
export const MODES: Readonly<Record<string, ModeTried>> = {
  'co-op': { fightType: FightType.cooperation },
  'co-op event': { fightType: FightType.cooperationActivity, params: inEvent(coopEvent.id) },
  hunt: {
    fightType: FightType.huntingRace,
    params: inEvent(hunt.id),
    // The answer is dropped, since join returns nothing.
    join: (player, team) =>
      void player.ask(activity.Activity_UpHuntingMatchHero, { activityID: hunt.id, heroMap: slotsOf(team) }),
    // The event must be running when this is asked, as its run is used without a check.
    reached: role => `${scoreIn(role, running(role, hunt.id)!)} points`,
  },
  'duel match': {
    fightType: FightType.duelMatch,
    params: inEvent(duelMatch.id),
    join(player, team) {
      // This request wants a record for each slot, not the bare id that slotsOf gives.
      const heroMap = mapOf(team.map((heroID, at) => [at, { heroID }]))
      player.ask(activity.Activity_DuelMatch_UpHero, { activityID: duelMatch.id, heroMap })
      give(player.player.role, [item(DUEL_TICKET)])
    },
  },
  'bounty, easy': bounty(0),
  'bounty, middle': bounty(1),
  'bounty, hard': bounty(2),
  'mythic plus': {
    fightType: FightType.mythicPlus,
    room: 'host',
    // Key and level are read anew for each battle. As keeps holds on to the season, a level
    // reached in one battle is the one asked for in the next.
    params: role => [0, 0, seasonData(role).key, seasonData(role).level],
    join({ player: { role } }, team) {
      // There may be more places than heroes, so the team is gone through again: with five heroes,
      // place 5 gets the first and place 7 the third.
      keyTeams(role).heroes = keyTeams(role).heroes.map((_, at) => team[at % team.length])
      formerBest(role).level = 0
    },
    keeps: 'mythic season',
    reached: role => `key of level ${seasonData(role).level}`,
  },
  'brave trials': {
    fightType: FightType.braveTrials,
    // The first open chapter is played. If none is open, the sixth in the list is asked for, so
    // that there is an id in any case, and the server may refuse it.
    params: role => [
      (chapters.find(({ id }) => trialState(role, id) === ChapterState.open) ?? chapters[5]).id,
    ],
    keeps: 'brave trials',
    // Counts cleared chapters; one that is merely open adds nothing.
    reached: role =>
      `${chapters.filter(({ id }) => trialState(role, id) === ChapterState.cleared).length} chapters`,
  },
  'win streak': {
    fightType: FightType.winStreak,
    params: inEvent(winStreak.id),
    join: player =>
      void player.ask(totalwinawardactivity.Activity_JoinTotalWin, { activityID: winStreak.id }),
  },
  'limit challenge': {
    fightType: FightType.limitChallenge,
    params: inEvent(limitChallenge.id),
    // The first hero of the team is left out and the others move up: of five heroes four are sent,
    // the second one in slot 0.
    join: (player, team) =>
      void player.ask(activity.Activity_JoinLimitChallenge, {
        activityID: limitChallenge.id,
        heroMap: slotsOf(team.slice(1)),
      }),
  },
  'copy arena': { fightType: FightType.copyArena, params: inEvent(copyArena.id) },
  gods: {
    fightType: FightType.godVsDemon,
    params: inEvent(godVsDemon.id, TeamType.god),
    join: signUp,
  },
  demons: {
    fightType: FightType.godVsDemon,
    params: inEvent(godVsDemon.id, TeamType.demon),
    join: signUp,
  },
  'league, ban-pick': {
    fightType: FightType.kingsLeague,
    banPick: BAN_PICK,
    // Asked at the time of the match, and used without a check, so the Contestant's date must fall
    // within a league.
    params: () => [leagueNow()!.id],
  },
}
