import { FightType } from '@/modules/battle/base/fightTypes'
import { WarRefusal, WarStep } from '@/modules/game_union/union_battle/warKinds'
import { Refusal } from '@/modules/protocol/Refusal'
import { sociaty } from '@/modules/protocol/sociaty'
import { settings } from '../../content/settings'
import { answering, DONE, INVALID } from '../answering'
import { give } from '../bag'
import type { Feature } from '../features'
import { hasLendingPrize, returnBorrowed } from '../guilds/guildLending'
import { resetGrades } from '../guilds/guildMedals'
import { setSquads, squadsRecordOf } from '../guilds/guildSquads'
import { type Guild, guildOf, membersOf, worldOfGuild } from '../guilds/guilds'
import {
  type Boss,
  bossRowOf,
  entryOf,
  frontOf,
  guildsOfGrade,
  killPrizes,
  mailKillPrizes,
  pointsOf,
  roomOf,
  type Warrior,
  warEffort,
  warGradeOf,
  warOf,
  warPrize,
} from '../guilds/guildWar'
import { warNumber, warPlan, warStep } from '../guilds/guildWarCalendar'
import { openMatchOf } from '../matches/Match'
import { mailOwed } from '../owed'
import { cardOf, findAll } from '../people'
import type { Player } from '../player'
import { claimOne, hasPrize } from '../prizes'
import { isOnline, type Role, worldOf } from '../roles'
import { int64Of, mapOf } from '../wire'

const PER_PAGE = 20

type Page = { page: number }

/** An answer for members only. The war is up to date by then. */
const forMember =
  <Asked, Reply>(answer: (role: Role, guild: Guild, asked: Asked) => Reply) =>
  (asked: Asked, { role }: Player) => {
    const guild = guildOf(role)
    warOf(worldOf(role))
    return guild ? answer(role, guild, asked) : { errorcode: WarRefusal.noGuild }
  }

const playerRecordOf = (role: Role, warrior: Warrior) => ({
  ...cardOf(role),
  isForbid: warrior.isForbid,
  warScore: pointsOf(warrior.damage),
})

const playersOf = (asker: Role, warriors: Readonly<Record<string, Warrior>>) =>
  findAll(asker, Object.keys(warriors)).map(role => playerRecordOf(role, warriors[role.id]))

const logsOf = (asker: Role, guild: Guild) =>
  frontOf(guild).logs.map(({ damage, roles, ...log }) => ({
    ...log,
    damage: int64Of(damage),
    warScore: pointsOf(damage),
    players: findAll(asker, roles).map(cardOf),
  }))

/** Whoever has closed the page leaves a battle open, perhaps for days, and fights no more. */
function bossRecordOf(guild: Guild, { bossID, bossLevel, hp }: Boss) {
  const fighting = membersOf(guild)
    .filter(isOnline)
    .filter(member => {
      const match = openMatchOf(member)
      return match?.fightType === FightType.unionWarBoss && match.seats[0].wish.params[0] === bossID
    })
  const bossMaxHP = int64Of(bossRowOf(bossID, bossLevel)!.maxHP)
  return { bossID, bossLevel, bossHP: int64Of(hp), bossMaxHP, currFightPlayer: fighting.length }
}

/** The nearest page, if there is no such one. */
function paged<Entry>(all: readonly Entry[], wanted: number, isOwn: (entry: Entry) => boolean) {
  const ranked = all.map((entry, at) => ({ ...entry, rank: at + 1 }))
  const maxPage = Math.ceil(all.length / PER_PAGE)
  const page = Math.max(1, Math.min(wanted, maxPage))
  const shown = ranked.slice((page - 1) * PER_PAGE, page * PER_PAGE)
  return { head: { ...DONE, page, maxPage, own: ranked.filter(isOwn) }, shown }
}

function damageRanking(asker: Role, guilds: readonly Guild[], page: number) {
  const all = guilds
    .flatMap(guild => {
      const { warriors } = frontOf(guild)
      return findAll(asker, Object.keys(warriors)).map(role => ({ role, ...warriors[role.id] }))
    })
    .sort((a, b) => b.damage - a.damage)
    .map(({ role, ...warrior }) => ({
      playerData: playerRecordOf(role, warrior),
      damage: int64Of(warrior.damage),
      totalBossBattleNum: warrior.battles,
    }))
  const { head, shown } = paged(all, page, ({ playerData }) => playerData.roleID.equal(int64Of(asker.id)))
  return { ...head, players: shown }
}

const messages = answering(sociaty, {
  __cs__p_sociaty_war_rolegetdata: forMember((role, guild) => {
    const { row, fight, count, end } = warPlan(warNumber())
    const { usedSquads, resets } = warEffort(role)
    return {
      ...DONE,
      warID: row.id,
      warStep: warStep(),
      toFightTime: fight,
      toBalanceTime: count,
      toEndTime: end,
      isPartake: true,
      isSociatyWar: true,
      bossBattleNum: usedSquads.length,
      battleResetNum: resets,
      isForbid: !!frontOf(guild).warriors[role.id]?.isForbid,
      gradeRank: guildsOfGrade(worldOf(role), warGradeOf(guild)).indexOf(guild) + 1,
      warSocity: entryOf(guild),
      warRoom: { roomGrade: warGradeOf(guild), sociatys: roomOf(guild).map(entryOf) },
    }
  }),

  __cs__p_sociaty_war_rolegetbossdata: forMember((role, guild) => ({
    ...DONE,
    isPartake: true,
    logs: logsOf(role, guild).slice(0, 1),
    haveTaskPrize: hasPrize(killPrizes(role)),
    haveBorrowHeroPrize: hasLendingPrize(role),
    bossData: mapOf(frontOf(guild).bosses.map((boss, at) => [at + 1, bossRecordOf(guild, boss)] as const)),
    battleArray: squadsRecordOf(role),
  })),

  __cs__p_sociaty_war_rolegetbossfightlog: forMember((role, guild) => ({
    ...DONE,
    logs: logsOf(role, guild),
  })),

  __cs__p_sociaty_war_rolesetbattlearray: (asked, { role }) => (setSquads(role, asked) ? DONE : INVALID),

  __cs__p_sociaty_war_roleresetbattle: forMember(role => {
    const effort = warEffort(role)
    if (warStep() !== WarStep.fight) return { errorcode: WarRefusal.notNow }
    if (openMatchOf(role)) return { errorcode: Refusal.busy }
    if (effort.resets >= settings.sociaty_war_reset_battle_max_num.value) return { errorcode: Refusal.limit }
    Object.assign(effort, { usedSquads: [], resets: effort.resets + 1 })
    returnBorrowed(role)
    return DONE
  }),

  __cs__p_sociaty_war_rolegetsociatyplayerdamagerank: forMember((role, guild, { page }: Page) =>
    damageRanking(role, [guild], page),
  ),
  __cs__p_sociaty_war_rolegetroomplayerdamagerank: forMember((role, guild, { page }: Page) =>
    damageRanking(role, roomOf(guild), page),
  ),
  __cs__p_sociaty_war_rolegetgradesociatyrank: forMember(
    (role, guild, { grade, page }: Page & { grade: number }) => {
      const all = guildsOfGrade(worldOf(role), grade).map(each => ({ sociatyData: entryOf(each) }))
      const { head, shown } = paged(all, page, ({ sociatyData }) => sociatyData.sociatyID === guild.id)
      return { ...head, sociatys: shown }
    },
  ),

  __cs__p_sociaty_war_rolegettaskdata: forMember((role, guild) => ({
    ...DONE,
    bossDeathNum: frontOf(guild).kills,
    taskData: { tasks: mapOf(warEffort(role).claimedTasks.map(taskID => [taskID, { taskID }] as const)) },
  })),

  __cs__p_sociaty_war_rolereceivetaskprize: forMember((role, _, { taskID }: { taskID: number }) => {
    const prize = claimOne(role, killPrizes(role), taskID)
    return typeof prize === 'number' ? { errorcode: prize } : { ...DONE, taskID, prize }
  }),

  __cs__p_sociaty_war_rolegetsociatywarplayer: forMember((role, guild) => ({
    ...DONE,
    players: playersOf(role, frontOf(guild).warriors),
  })),

  __cs__p_sociaty_rolegetwarprizedata: forMember(role => {
    const { result } = warPrize(role)
    if (!result) return { errorcode: Refusal.taken }
    const players = mapOf(playersOf(role, result.warriors).map(each => [each.roleID, each] as const))
    return { ...DONE, ...result, players }
  }),

  __cs__p_sociaty_rolereceivewarprize: forMember(role => {
    const prize = warPrize(role).result?.prizes
    if (!prize) return { errorcode: Refusal.taken }
    warPrize(role).result = undefined
    give(role, prize)
    return { ...DONE, prize }
  }),
})

export const feature: Feature = {
  messages,
  sharedReplies: [
    { message: sociaty.Sociaty_War_RoleGetData },
    { message: sociaty.Sociaty_War_RoleGetBossData },
    { message: sociaty.Sociaty_War_RoleGetBossFightLog },
  ],
  /** A war that has ended before the season counts first. */
  worldDay(world) {
    warOf(world)
    resetGrades(world)
  },
  /** A player who has fought doesn't leave until the war is paid. To give a battle up is not to fight. */
  keepsInGuild(role, guild) {
    const isOn = !warOf(worldOfGuild(guild)).isOver
    const { damage = 0, isForbid } = frontOf(guild).warriors[role.id] ?? {}
    return isOn && damage && !isForbid ? 'war' : undefined
  },
  leavesGuild(role) {
    const { result } = warPrize(role)
    mailKillPrizes(role)
    mailOwed(role, 'union_war', result?.prizes ?? [])
    warPrize(role).result = undefined
  },
  hasWarPrize(role) {
    warOf(worldOf(role))
    return !!warPrize(role).result
  },
}
