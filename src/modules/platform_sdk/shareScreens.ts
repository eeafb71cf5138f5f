/** Screens that reward a share, in the order in which they are asked, and the type of the task that pays. */
export const SHARE_TASKS = {
  reward: 6,
  openedChest: 6,
  statueChange: 7,
  cooperationEnd: 8,
  huntEnd: 8,
  ladderEnd: 9,
  duelEnd: 9,
  randomArenaEnd: 9,
} as const

export interface ShareScreen {
  readonly isOnStage: boolean
  /** 1: it offers a reward. */
  readonly m_isShareReward: number
  /** 1: the player has shared from it. */
  readonly m_isClickBtnShare: number
  /** The ladder's end rewards only the day's first win. */
  readonly m_isDayFristWin?: number
}

/** The control of each such screen puts itself here. */
export const shareScreens: { -readonly [Name in keyof typeof SHARE_TASKS]?: ShareScreen } = {}

/** The task that the first open one of them has earned. */
export function earnedShareTask(): number | undefined {
  const names = Object.keys(SHARE_TASKS) as (keyof typeof SHARE_TASKS)[]
  const name = names.find(each => shareScreens[each]?.isOnStage)
  if (!name) return undefined
  const { m_isShareReward, m_isClickBtnShare, m_isDayFristWin } = shareScreens[name]!
  const isEarned =
    m_isShareReward === 1 && m_isClickBtnShare === 1 && (name !== 'ladderEnd' || m_isDayFristWin === 1)
  return isEarned ? SHARE_TASKS[name] : undefined
}
