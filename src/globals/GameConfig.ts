/** Channels that show the share link, by build type. */
const SHARE_LINK: Readonly<Record<number, readonly number[]>> = {
  0: [101],
  2: [1, 6, 21, 205, 223, 242, 244, 256, 265, 278, 503, 608, 614, 1004, 1006],
  4: [242],
}

const DAY_SECONDS = 24 * 60 * 60

/**
 * Who published this build, and switches that the page sets at start. They choose what is shown; they grant
 * nothing: the server checks every right itself.
 */
export class GameConfig {
  static gameChannelId = 0
  /** Build type of the channel. */
  static gameType = 0
  /** Login platform of the channel. */
  static wanbaPlatform = 0
  static sdkAID: number | string = 0

  static isReleaseMode = false
  /** Shows the test recharge. */
  static isShow1Yuan = false
  /** The build is under review. */
  static isBanshu = false
  static assign_testservers: unknown
  static isLoginTest = false
  /** Scheme of the connections of a login test. */
  static isLoginTestProtocol = ''
  static isShowRotateTip = false
  /** Server records answer with their first address. */
  static gameLoginByIOS = false

  static isShowFenxianglianjie(): boolean {
    if (!GameConfig.gameChannelId) return true
    return SHARE_LINK[GameConfig.gameType]?.includes(GameConfig.gameChannelId) ?? false
  }

  /** Whole days between two server times in UTC seconds. */
  static getDiffDay(from: number, to: number): number {
    return Math.floor(Math.abs(to - from) / DAY_SECONDS)
  }
}
