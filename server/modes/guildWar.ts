import { FightType } from '@/modules/battle/base/fightTypes'
import { SQUAD_IDS, SQUAD_SIZE, WarRefusal, WarStep } from '@/modules/game_union/union_battle/warKinds'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { SociatyGradeTableData } from '@/staticdata/guild'
import { Robot } from '../../content/robots'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { give } from '../bag'
import { roll, summed } from '../drops'
import { lateAfter } from '../events/ranking'
import { fighterOf } from '../fighters'
import { idleMates, peerAmong } from '../guilds/guildMates'
import { squadFighter, squadOf } from '../guilds/guildSquads'
import { findGuild, guildOf } from '../guilds/guilds'
import { type Boss, bossRowOf, frontOf, strike, warEffort, warOf, warriorOf } from '../guilds/guildWar'
import { warNumber, warPlan, warStep } from '../guilds/guildWarCalendar'
import { isPerson, type Seat, type Wish } from '../matches/Match'
import type { Mode, Verdict } from '../matches/Mode'
import { tallyOf } from '../matches/tallies'
import { type Role, worldOf } from '../roles'
import { rowOf } from '../tables'
import { prizeWithCard } from '../themeBox'
import { now, present } from '../time'
import { int64Of, mapOfOne } from '../wire'

// A battle against a boss of the guild's war. A wish names the boss and the squad.

/** The boss as the battle finds it. */
interface Entry extends Boss {
  readonly war: number
  readonly guild: number
}

const fightType = FightType.unionWarBoss

const bossFor = (role: Role, { params: [id] }: Wish) =>
  frontOf(guildOf(role)!).bosses.find(({ bossID }) => bossID === id)

function refusal(role: Role, wish: Wish): number | undefined {
  const guild = guildOf(role)
  if (!guild) return WarRefusal.noGuild
  const squad = wish.params[1]
  const boss = bossFor(role, wish)
  const { usedSquads } = warEffort(role)
  if (warStep() !== WarStep.fight) return WarRefusal.notNow
  if (frontOf(guild).warriors[role.id]?.isForbid) return WarRefusal.barred
  if (!boss?.hp) return boss ? WarRefusal.bossDead : WarRefusal.noBoss
  if (usedSquads.length >= settings.sociaty_war_residue_challenge_value.value) return WarRefusal.noBattles
  if (!SQUAD_IDS.includes(squad)) return WarRefusal.noSquad
  if (usedSquads.includes(squad)) return WarRefusal.squadUsed
  return squadOf(role, squad).length < SQUAD_SIZE ? WarRefusal.tooFewHeroes : undefined
}

function killPrize(): Drop {
  const [, id, count] = settings.sociaty_war_boss_kill_prize.value.split(',').map(Number)
  return item(id, count)
}

/** Scores the battle, and gives what it has earned. */
function count(role: Role, { match, own, other, report, isWon, hasFought }: Verdict<Entry>): readonly Drop[] {
  const { war, guild: guildID, bossID, bossLevel, hp } = own.note
  const guild = findGuild(role, guildID)
  const { number, isOver } = warOf(worldOf(role))
  // The places have stood since the last battles, and nobody else can fight for them any more.
  const isLate = present() >= lateAfter(warPlan(war).count)
  if (!guild || number !== war || isOver || isLate) return []
  const front = frontOf(guild)
  const toldOf = ({ fighter }: Seat): number =>
    Math.max(
      0,
      report?.fightRoleInfo.getObj(int64Of(fighter.id))?.sociatyWarBoss.getObj(0)?.decHP.toNumber() ?? 0,
    )
  // An honest client ends the battle at this damage.
  if (toldOf(own) > Number(settings.sociaty_war_single_max_damage.value)) {
    warriorOf(front, role.id).isForbid = true
    return []
  }
  const blow = { battle: match.seeds.slice(0, 4).join(), bossID, bossLevel, logTime: now() }
  const damage = Math.min(toldOf(own), hp)
  const isOnline = !!other && isPerson(other)
  const byMate = other && !isOnline ? Math.min(toldOf(other), hp - damage) : 0
  const log = strike(front, role.id, { ...blow, damage }, isOnline && isWon)
  if (other && !isOnline) strike(front, other.fighter.id, { ...blow, damage: byMate })
  // A mate who fought it at the same time may have been quicker.
  log.isWin ||= isOnline ? isWon : damage + byMate >= hp
  const { warBalancePrize, companionDrop } = rowOf(SociatyGradeTableData, guild.grade)!
  return [
    ...(hasFought ? [...warBalancePrize, ...roll(companionDrop)] : []),
    ...(log.isWin ? [killPrize()] : []),
  ]
}

export default {
  fightType,
  hasQueue: true,
  isNeverShared: true,
  hasRooms: true,
  hasCalls: true,
  // It ends before the caller's client gives up.
  roomWaitMs: 1000 * (settings.sociaty_war_room_wait_time.value - 10),
  refusal,
  fits: (host, guest) =>
    guildOf(host.role) === guildOf(guest.role) && host.wish.params[0] === guest.wish.params[0],
  fighter: (role, { params: [, squad] }) => squadFighter(role, squad),

  enter(role, wish) {
    warEffort(role).usedSquads.push(wish.params[1])
    return { ...bossFor(role, wish)!, war: warNumber(), guild: guildOf(role)!.id }
  },

  refund(role, { wish }) {
    const effort = warEffort(role)
    effort.usedSquads = effort.usedSquads.filter(squad => squad !== wish.params[1])
  },

  /** A resident of the guild answers a call that no player has. */
  fillIn({ wish }, role) {
    const mate = wish.room && peerAmong(idleMates(role), role)
    return mate && { ...fighterOf(mate, tallyOf(mate, fightType)), aiid: Robot.hard }
  },

  canFillIn: role => idleMates(role).length > 0,

  extra({ note: { bossID, bossLevel, hp } }) {
    const bossMaxHP = int64Of(bossRowOf(bossID, bossLevel)!.maxHP)
    return { sociatyWarBattle: mapOfOne({ bossID, bossLevel, bossHP: int64Of(hp), bossMaxHP }) }
  },

  end: {
    seconds: Number(settings.battle_sociaty_war_timeout_server.value),
    bossHp: ({ seats }) => seats[0].note.hp,
  },

  settle(role, verdict) {
    const prize = summed([...count(role, verdict), ...verdict.prizes])
    give(role, prizeWithCard(role, prize))
    return { sociatyWar: mapOfOne({ prize }) }
  },
} satisfies Mode<Entry>
