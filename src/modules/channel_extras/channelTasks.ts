/** The show types of the tasks that belong to one host or channel. */
export const ChannelTask = { rating: 29, desktop: 31 } as const

export const CLUB_TASKS = {
  weChat: { exclusive: 41, daily: 35, general: 36 },
  alipay: { exclusive: 62, daily: 60, general: 61 },
} as const

/** `clientType` of the task to put the game on the player's Alipay home page. */
export const HOME_PAGE_TASK = 40
