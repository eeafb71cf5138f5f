import { FightType } from '@/modules/battle/base/fightTypes'
import type { PTCL_T_GemIndexData } from '@/modules/protocol/records'

export const Channel = { world: 2, private: 3, battle: 4, guild: 5 } as const

/** The last two are made by the client. */
export const ChatType = { text: 1, emoji: 2, room: 3, marquee: 998, notice: 999 } as const

/** The parts of the public channel: rows of "ChatChannelTypeTableData". */
export const SubChannel = { all: 2001, bounty: 2002, hunting: 2003, duel: 2004, mythicPlus: 2005 } as const

export const ChatRefusal = {
  empty: 1,
  tooFast: 2,
  banned: 3,
  blocked: 4,
  score: 5,
  away: 6,
  tooLong: 16,
} as const

export const MOST_SIGNS = 50
/** Abroad a line is measured by its width. */
export const MOST_WIDTH = 120

/** The settings that give the seconds between two lines. */
export const intervalSetting = (channel: number) =>
  (
    ({
      [Channel.private]: 'cd_private_chat_time',
      [Channel.battle]: 'cd_coop_chat_time',
      [Channel.guild]: 'cd_coop_union_chat_time',
    }) as const
  )[channel] ?? 'cd_chat_time'

/** A room that is shared with the guild doesn't wait for its turn. */
export const isPaced = (channel: number, chatType: number): boolean =>
  channel !== Channel.guild || chatType !== ChatType.room

/** A team's gem, as an invitation names it. */
export const gemFields = ({ gemID, level, star }: Omit<PTCL_T_GemIndexData, 'gemUUID'>) => ({
  gemID,
  gemLevel: level,
  GemStar: star,
})

/** What the invitation to a co-op event or a mythic-plus room says besides. */
export type RoomText = Readonly<
  Record<'activityID' | 'teamGroup' | 'key' | 'level' | 'power' | 'pos', number>
>

const NEEDED: Readonly<Record<number, readonly (keyof RoomText)[]>> = {
  [FightType.cooperationActivity]: ['activityID', 'teamGroup'],
  [FightType.mythicPlus]: ['key', 'level', 'power'],
}

/** Another player's client has written it. Nothing, unless it has the whole numbers that its kind of room needs. */
export function readRoomText(fightType: number, extend: string): RoomText | undefined {
  const room = { activityID: 0, teamGroup: 0, key: 0, level: 0, power: 0, pos: 0 }
  const needed = NEEDED[fightType]
  if (!needed) return room
  try {
    const given = { pos: 0, ...JSON.parse(extend) }
    for (const name of [...needed, 'pos'] as const) room[name] = given[name]
  } catch {
    return undefined
  }
  return Object.values(room).every(Number.isSafeInteger) ? room : undefined
}
