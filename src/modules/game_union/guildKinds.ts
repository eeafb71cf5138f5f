export const Job = { none: 0, member: 10, steward: 13, envoy: 16, vice: 20, president: 30 } as const

/** The columns of a job's row that allow something. */
export type Right =
  'dispossApplyList' | 'kickPlayer' | 'modifySociaty' | 'changeJob' | 'invitePlayer' | 'setDinnerTime'

export const EnterType = { free: 1, examine: 2, forbid: 3 } as const

/** To an application or an invitation. */
export const Answer = { accept: 1, refuse: 2, refuseAll: 3 } as const

/** A line of the guild's log reads as the word "union_chat_log_" with its type. */
export const LogType = { joined: 1, left: 2, kicked: 3, job: 4, donated: 5, level: 6 } as const

export const Donation = { video: 1, gold: 2 } as const

export const GUILD_COIN = 11

/** Rises from a feast's dish. */
export const STEAM_BONE = 13409
export const ENTER_SCORE = { least: 600, most: 10_000 } as const
/** In units of `strlen`. */
export const MOST_WIDTH = { typedName: 14, name: 16, notice: 160 } as const
/** In the place of the time at which a player may join again. */
export const NO_WAIT = 1

/** Error codes. Those below 10000 mean what they say only in the replies that their names hint at. */
export const GuildRefusal = {
  notFound: 2,
  noGuild: 4,
  noRight: 5,
  noRightToAdmit: 4,
  presidentStays: 5,
  leaveAtFeast: 6,
  noMember: 6,
  noInvitee: 6,
  inviteeHasGuild: 7,
  notApplied: 7,
  applicantHasGuild: 8,
  outranked: 8,
  jobFilled: 9,
  kickAtFeast: 9,
  locked: 10002,
  full: 10004,
  leftLately: 10005,
  kickedLately: 10006,
  score: 10007,
  closed: 10008,
  nameLength: 10010,
  nameWords: 10011,
  noticeLength: 10012,
  noticeWords: 10013,
  atWar: 10014,
  blocked: 10015,
} as const
