import { GuildRefusal } from '@/modules/game_union/guildKinds'
import { sociaty } from '@/modules/protocol/sociaty'
import { SociatyBoxTableData } from '@/staticdata/guild'
import { inOneLine } from '@/utils/typed'
import { settings } from '../../content/settings'
import { answering, DONE } from '../answering'
import { did } from '../deeds'
import type { Feature } from '../features'
import { medalHooks, medalsOfGuild, type Standing } from '../guilds/guildMedals'
import { faultOfText } from '../guilds/guildRecords'
import { type Guild, guildOf, keptByGuild, membersOf } from '../guilds/guilds'
import { owesNothing } from '../kept'
import { blocks, cardOf } from '../people'
import { claimOne, mailAll } from '../prizes'
import { type Role, worldOf } from '../roles'
import { keptForSeason, seasonNumber } from '../seasons'
import { rowOf, rowsOf } from '../tables'
import { mapOf } from '../wire'

// The boxes that a guild's medals open in a season, and what their takers write on them.

const BoxRefusal = { noBox: 5, grade: 6, gradeSub: 7, medals: 8, taken: 10, level: 12 } as const
const MessageRefusal = { empty: 6, words: 7, notTaken: 8 } as const
const NO_GUILD = { errorcode: GuildRefusal.noGuild }

/** In whichever guild: no box is had twice. The guild mails what is left when its season ends. */
const taken = keptForSeason('guildBoxes', (): number[] => [], owesNothing)

const boxes = (standing: Standing, ids: number[]) => ({
  prizes: rowsOf(SociatyBoxTableData)
    .filter(box => !whyClosed(box, standing))
    .map(({ id, prize }) => ({ key: id, prize })),
  taken: ids,
})

medalHooks.seasonEnded = (guild, season, standing) => {
  for (const role of membersOf(guild)) mailBoxes(role, season, standing)
}

/** To whoever has played in that season. */
function mailBoxes(role: Role, season: number, standing: Standing): void {
  const held = taken.of(role, season)
  if (held) mailAll(role, 'union_boxes', () => [boxes(standing, held)])
}

const standingOf = (guild: Guild): Standing => ({ ...guild, medals: medalsOfGuild(guild).season })

/** The code that says what the guild lacks; nothing for a box that it has opened. */
function whyClosed(box: SociatyBoxTableData, { level, grade, gradeSub, medals }: Standing) {
  if (level < box.condLevel) return BoxRefusal.level
  if (grade < box.condGrade) return BoxRefusal.grade
  if (grade === box.condGrade && gradeSub < box.condGradeSub) return BoxRefusal.gradeSub
  return medals < box.condMedal ? BoxRefusal.medals : undefined
}

/** By box and role id. */
const messagesOn = keptByGuild(
  'boxMessages',
  (): Record<number, Record<string, string>> => ({}),
  seasonNumber,
)

/** Of its takers, those who are still members. */
function boxesFor(role: Role, guild: Guild) {
  const members = membersOf(guild).filter(each => !blocks(role, each))
  const cards = new Map(members.map(each => [each.id, cardOf(each)]))
  const boxes = Object.entries(messagesOn(guild)).map(([id, byRole]) => {
    const takers = Object.entries(byRole).flatMap(([taker, msg]) => {
      const card = cards.get(taker)
      return card ? [[card.roleID, { ...card, msg }] as const] : []
    })
    return [Number(id), { boxID: Number(id), players: mapOf(takers) }] as const
  })
  return {
    ...DONE,
    boxData: mapOf(boxes),
    playerBoxData: mapOf(taken(role).map(id => [id, { bReceive: true }] as const)),
  }
}

/** The latest writer is the last. */
function write(guild: Guild, boxID: number, { id }: Role, msg: string): void {
  const { [id]: _, ...others } = messagesOn(guild)[boxID] ?? {}
  messagesOn(guild)[boxID] = { ...others, [id]: msg }
}

const messages = answering(sociaty, {
  __cs__p_sociaty_rolegetsociatyboxdata(_, { role }) {
    const guild = guildOf(role)
    return guild ? boxesFor(role, guild) : NO_GUILD
  },

  __cs__p_sociaty_rolereceivesociatyboxprize({ boxID }, { role }) {
    const guild = guildOf(role)
    const box = rowOf(SociatyBoxTableData, boxID)
    if (!guild) return NO_GUILD
    if (!box) return { errorcode: BoxRefusal.noBox }
    const standing = standingOf(guild)
    const prize = claimOne(role, boxes(standing, taken(role)), boxID)
    if (typeof prize === 'number') return { errorcode: whyClosed(box, standing) ?? BoxRefusal.taken }
    did(role, 'openedChest', { item: 0 })
    write(guild, boxID, role, '')
    return { ...boxesFor(role, guild), prize }
  },

  __cs__p_sociaty_roleaddsociatymsg({ boxID, msg }, { role }) {
    const guild = guildOf(role)
    if (!guild) return NO_GUILD
    if (!taken(role).includes(boxID)) return { errorcode: MessageRefusal.notTaken }
    const fault = faultOfText(msg, settings.union_dan_box_message_max_width.value)
    if (fault) return { errorcode: fault === 'words' ? MessageRefusal.words : MessageRefusal.empty }
    write(guild, boxID, role, inOneLine(msg))
    return { ...DONE, boxID, boxData: boxesFor(role, guild).boxData }
  },
})

export const feature: Feature = {
  messages,
  sharedReplies: [{ message: sociaty.Sociaty_RoleGetSociatyBoxData }],
  // Also who never looks at the boxes has a share in them.
  newDay: role => void taken(role),
  leavesGuild: (role, guild) => mailBoxes(role, seasonNumber(worldOf(role)), standingOf(guild)),
}
