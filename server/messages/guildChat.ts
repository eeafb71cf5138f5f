import { FightType } from '@/modules/battle/base/fightTypes'
import { Channel } from '@/modules/chat/chatKinds'
import { GuildRefusal } from '@/modules/game_union/guildKinds'
import { sociaty } from '@/modules/protocol/sociaty'
import { settings } from '../../content/settings'
import { answering, DONE } from '../answering'
import { type ChatLine, chatRecordOf, keepLine } from '../chat'
import type { Feature } from '../features'
import { idleMates } from '../guilds/guildMates'
import { guildOf, keptByGuild, logRecordOf, logsOf, membersOf } from '../guilds/guilds'
import { addLast } from '../history'
import { fillLater, roomOf } from '../matches/rooms'
import { blocks, cardOf, findAll } from '../people'
import { type Role, tell } from '../roles'
import { now } from '../time'

// The guild's channel, with the battles that two members have had together.

interface FightLog {
  readonly logTime: number
  readonly fightType: number
  /** For the first of the two. */
  readonly isWin: boolean
  readonly round: number
  readonly roles: readonly string[]
}

const MOST_FIGHT_LOGS = 20
/** So long other players of the guild may answer. It ends before the caller's client gives up. */
const CALL_MS = 1000 * (settings.union_fight_room_wait_time.value - 10)
const LOGGED: readonly number[] = [FightType.cooperation, FightType.cooperationActivity, FightType.roomDuel]

const lines = keptByGuild('chat', (): ChatLine[] => [])
const fights = keptByGuild('fights', (): FightLog[] => [])

const fightRecordOf = (reader: Role, log: FightLog) => ({
  ...log,
  roles: findAll(reader, log.roles).map(cardOf),
})

const messages = answering(sociaty, {
  __cs__p_sociaty_rolegetchatdata(_, { role }) {
    const guild = guildOf(role)
    if (!guild) return { errorcode: GuildRefusal.noGuild }
    return {
      ...DONE,
      chats: lines(guild)
        .filter(({ from }) => !findAll(role, [from]).some(sender => blocks(role, sender)))
        .flatMap(line => chatRecordOf(role, line) ?? []),
      logs: logsOf(guild).map(logRecordOf),
      // Without one of the two, a line would name the other in both places.
      fightLogs: fights(guild)
        .map(log => fightRecordOf(role, log))
        .filter(({ roles }) => roles.length === 2),
    }
  },
})

export const feature: Feature = {
  messages,
  chatLine(role, line) {
    const guild = line.channel === Channel.guild ? guildOf(role) : undefined
    if (!guild) return undefined
    keepLine(lines(guild), line)
    const room = roomOf(role)
    if (room?.longRoomID === line.chatText && idleMates(role).length)
      fillLater(room, CALL_MS, guest => guildOf(guest) === guild)
    return membersOf(guild)
  },
  matchSettled(role, { fightType, seats, wave }, isWin) {
    const guild = guildOf(role)
    const pair = findAll(
      role,
      seats.map(({ fighter }) => fighter.id),
    )
    if (!guild || !LOGGED.includes(fightType) || pair[0] !== role || !pair[1] || guildOf(pair[1]) !== guild)
      return
    const log = { logTime: now(), fightType, isWin, round: wave, roles: pair.map(({ id }) => id) }
    addLast(fights(guild), log, MOST_FIGHT_LOGS)
    for (const member of membersOf(guild))
      tell(member, sociaty.Sociaty_SendFightLog, { log: fightRecordOf(member, log) })
  },
}
