/**
 * What a role's client data hold. The server keeps the numbers and knows no meaning. Two features on one slot would each
 * forget what the other has kept, so a feature takes a line here first. Events keep their first looks by themselves
 * (`activitys/firstLook.ts`).
 */
export const ClientSlot = {
  forbiddenRead: 1,
  /** The end of the season to which the player was welcomed: its id comes again. */
  seasonWelcomed: 4,
  battleAssistance: 5,
  /** Whether the assistance is on, for the server. */
  assistanceReported: 6,
  updateLogRead: 7,
  storySeen: 8,
  liveDay: 27,
  noticeRead: 28,
  newHeroesSeen: 29,
  coopWasPlayed: 39,
  liveSeconds: 41,
  /** The season's super box that was hinted at. */
  superBoxHinted: 43,
  /** The points before the battle, so that the change can be shown after it. */
  goldLeagueScore: 55,
  passesOffered: 56,
  ratingAnswered: 57,
  kingLeagueScore: 61,
  /** Today no question comes before chaos stones are used. */
  chaosStonesTrusted: 62,
  gameClubSeen: 67,
  competitionSeen: 68,
  passTrackShown: 72,
  /** The player has taken a patrol's prizes. */
  patrolLearnt: 77,
  /** When the player asked to hear no more questions about the key of the mythic dungeons today. */
  dungeonKeyTrusted: 89,
  /** The highest VIP level whose page was seen. */
  vipLevelSeen: 92,
  doubleSpeed: 94,
  /** Until then no question comes before a team of the mythic dungeons is locked. */
  teamLockTrusted: 98,
  boxInvitations: 101,
  braveTreasureSkips: 102,
  turntableSkips: 103,
  seasonPacksSeen: 823,
  advisedHowToWin: 824,
  /** A bit for each player skill that was announced; below, for each trainer. */
  playerSkillsKnown: 827,
  /** The battle in which the other player is muted. */
  mutedBattle: 828,
  /** The latest line of the guild's chat that was seen. */
  guildChatSeen: 829,
  trainersKnown: 830,
  /** A bit for each position of the closet that was emptied by hand. */
  closetEmptied: 831,
  luckyStarQuiet: 5305,
  oceanSkips: 5306,
  raffleSkips: 5307,
  passLotterySkips: 5308,
  patrolChestSkips: 5309,
  diamondChestSkips: 5310,
  gemDrawSkips: 5311,
  godTeam: 5312,
  mythicPassShown: 20001,
  communitySeen: 20005,
  hallOfFameSeen: 20011,
  bannerShown: 20015,
  /** The minutes that the server's clock was ahead when the player was told of it. */
  clockTold: 20016,
  trialGiftsSeen: 58001,
} as const

export type ClientSlot = (typeof ClientSlot)[keyof typeof ClientSlot]

const NEW_ITEMS = 20_000_000

/** Holds 1 from when the player has gained a hero or a skin until they look at it. */
export const newItemSlot = (itemID: number): ClientSlot => slotOf(NEW_ITEMS + itemID)

/** For slots that rows name or count on from: those of the guided levels, of sales, and of events. */
export const slotOf = (row: number): ClientSlot => row as ClientSlot
