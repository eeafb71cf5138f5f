import { FightType } from '@/modules/battle/base/fightTypes'
import { NO_KEY_TEAM, PASS_SCORE, rankScore, TOO_WEAK } from '@/modules/game_mythic_plus/mythicRules'
import type { PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import { Refusal } from '@/modules/protocol/Refusal'
import type { MysticRealmFightTableData } from '@/staticdata/pve'
import { settings } from '../../content/settings'
import { give } from '../bag'
import { roll, summed } from '../drops'
import { type Fighter, fighterOf, hasWholeDeck, partnerFor } from '../fighters'
import { isPerson, killsOf, type Match, type Seat, secondsOf, type Wish } from '../matches/Match'
import type { Mode } from '../matches/Mode'
import { tallyOf } from '../matches/tallies'
import {
  type BestRun,
  drawKey,
  fightRowOf,
  hasMythic,
  isPassComplete,
  isResting,
  keyArray,
  keyTeams,
  lockTeam,
  mythicSeason,
  noteLevel,
  seasonData,
  teamIn,
  tellMythic,
  unlockTeam,
  weekBuff,
} from '../mythicPlus'
import { rankedTeam } from '../ranks'
import type { Role } from '../roles'
import { hasStamina, lifeCard, spendStamina } from '../stamina'
import { int64Of, mapOfOne } from '../wire'

const askedIn = ({ params: [, power = 0, key = 0, level = 0] }: Wish) => ({ power, key, level })

function rowFor(wish: Wish) {
  const { key, level } = askedIn(wish)
  return fightRowOf(key, level)
}

function keyFighter(role: Role, wish: Wish): Fighter {
  const { key } = askedIn(wish)
  const heroes = teamIn(keyTeams(role).heroes, key).filter(Boolean)
  return fighterOf(role, tallyOf(role, FightType.mythicPlus), keyArray(key), heroes)
}

/** The seconds in which all tasks were done; nothing if they weren't, or too late. */
function timeOf({ wish, fighter }: Seat, report: PTCL_T_Fight_BattleReport | undefined): number | undefined {
  const { task, timeNeed1 } = rowFor(wish)!
  const killed = report?.fightRoleInfo.getObj(int64Of(fighter.id))?.typeMonster
  const isDone = task.every(({ monsterType, num }) => (killed?.getObj(monsterType)?.deathNum ?? 0) >= num)
  return report && isDone && report.fightTime <= timeNeed1 ? Math.max(0, report.fightTime) : undefined
}

/** All tasks are done, or the time is up. Monsters that get through take some off, which only the clients know. */
function isRaceOver(match: Match): boolean {
  const { task, timeNeed1 } = rowFor(match.seats[0].wish)!
  const isDone = task.every(({ monsterType, num }) => killsOf(match, monsterType) >= num)
  return isDone || secondsOf(match) >= timeNeed1
}

/**
 * Two partners race the clock with the host's key, which rises if they are in time. It never falls by a run: else one
 * partner could cost the other a level. Whoever finds it too hard lowers it by hand.
 */
export default {
  fightType: FightType.mythicPlus,
  hasRooms: true,
  roomWaitMs: 1000 * settings.room_helper_wait_time.value,
  // The host decides. But an invitation names the key, and a guest may have come only for that one: their team for it is locked.
  guestParams: ({ params }, [, , key, level]) => (key ? [...params.slice(0, 2), key, level] : params),
  fits(host, guest) {
    const [theirs, told] = [askedIn(host.wish), askedIn(guest.wish)]
    return theirs.key === told.key && theirs.level === told.level
  },

  refusal(role, wish) {
    const { power, key, level } = askedIn(wish)
    const own = seasonData(role)
    if (!hasMythic(role)) return Refusal.locked
    if (isResting(role)) {
      tellMythic(role)
      return Refusal.closed
    }
    if (!rowFor(wish) || (wish.room === 'host' && (key !== own.key || level !== own.level)))
      return Refusal.invalid
    if (!hasStamina(role, mythicSeason().fightCost)) return Refusal.lacking
    const fighter = keyFighter(role, wish)
    if (!hasWholeDeck(fighter)) return NO_KEY_TEAM
    return (fighter.power ?? 0) < power ? TOO_WEAK : undefined
  },

  fighter: keyFighter,
  fillIn: partnerFor,

  enter(role, wish) {
    spendStamina(role, mythicSeason().fightCost)
    return { hasLocked: lockTeam(role, askedIn(wish).key) }
  },
  refund(role, { wish, note }) {
    give(role, mythicSeason().fightCost)
    if (note.hasLocked) unlockTeam(role, askedIn(wish).key)
    tellMythic(role)
  },

  extra({ wish }) {
    const { key: keyID, level: keyLevel } = askedIn(wish)
    return { mysticRealmData: mapOfOne({ keyID, keyLevel, weekBuffID: weekBuff() }) }
  },

  end: { isThrough: isRaceOver },
  judge: (own, report) => timeOf(own, report) !== undefined,

  settle(role, { own, other, hasFought, report, prizes }) {
    const row = rowFor(own.wish)!
    const seconds = timeOf(own, report)
    const isHost = own.wish.room === 'host'
    const isQuick = seconds !== undefined && seconds <= row.timeNeed2
    const drops = hasFought ? [...row.joinReward] : []
    if (seconds !== undefined) {
      noteRun(role, row, {
        score: rankScore(row.keyLevel, seconds),
        partner: other && isPerson(other) ? other.fighter.id : '',
        teams: [own, other].flatMap(seat => (seat ? rankedTeam(seat.fighter) : [])),
      })
      drops.push(...row.task1Reward, ...(isQuick ? row.task2Reward : []))
      if (lifeCard(role).isOwned) drops.push(row.lifeCardReward)
    }
    if (isHost && seconds !== undefined) raiseKey(role, row, isQuick ? 2 : 1)
    const thanks = !isHost && seconds !== undefined ? row.assistReward : []
    const prize = summed([...drops.flatMap(id => roll(id)), ...thanks, ...prizes]).filter(
      ({ dropID }) => dropID !== PASS_SCORE || !isPassComplete(role),
    )
    give(role, prize)
    tellMythic(role)
    return { coopration: mapOfOne({ prize }) }
  },
} satisfies Mode<{ hasLocked: boolean }>

function noteRun(role: Role, row: MysticRealmFightTableData, run: BestRun): void {
  const { best } = seasonData(role)
  noteLevel(role, row)
  if (run.score > (best[row.key]?.score ?? 0)) best[row.key] = run
}

/** It becomes another one. A new season may have replaced it meanwhile. */
function raiseKey(role: Role, { key, keyLevel }: MysticRealmFightTableData, by: number): void {
  const own = seasonData(role)
  if (own.key !== key || own.level !== keyLevel) return
  own.level = keyLevel + by
  while (!fightRowOf(key, own.level)) own.level--
  own.key = drawKey(key)
}
