import { DAY_SECONDS } from '@/utils/localDay'
import { callPage, isOverseas, PageGlobals } from './PageGlobals'

/** Channels that show the share link, by build type. */
const SHARE_LINK: Readonly<Record<number, readonly number[]>> = {
  0: [101],
  2: [1, 6, 21, 205, 223, 242, 244, 256, 265, 278, 503, 608, 614, 1004, 1006],
  4: [242],
}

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

  /** Whether friends can be invited: where the game can be shared. */
  static isShowOrHideInviteFriends(): boolean {
    return GameConfig.isShowFenxianglianjie()
  }

  /** Look of the loading screen: 0 the usual one, 1 that for players abroad. */
  static getSubloadingIndex(): number {
    return isOverseas() ? 1 : 0
  }

  /** Animation on its bar, of which each look has its own. */
  static getProgressBarAnimationByIndex(): number {
    return GameConfig.getSubloadingIndex()
  }

  /** 1: who has not played on any server yet starts at once. Testers choose theirs, as does a browser's player. */
  static isEnterCreat(): number {
    return GameConfig.assign_testservers || PageGlobals.remembersServer() ? 0 : 1
  }

  /** Whether players are told how long they have played, a duty in China. */
  static getIsOpenFangChenMi(): boolean {
    return !isOverseas()
  }

  /** Not 0: the notice of the server choice doesn't open by itself. Reviewers see none. */
  static getHideAnnouceInfoIndex(): number {
    return GameConfig.isBanshu ? 1 : 0
  }

  // --- the host's own button, with which players let the game see their name and picture; it lies over ours ---

  static setBtnSize(area: object): void {
    callPage('__setBtnSize', area)
  }

  /** What happens once the player has agreed. */
  static setUserInfoBtn(agreed: () => void): void {
    callPage('__creat_userInfoButton', agreed)
  }

  /** Shows the button for a reason, or removes it. */
  static setBtn_ShowOrDestroy(state: number): void {
    callPage('__btn_state', state)
  }

  /** Whole days between two server times in UTC seconds. */
  static getDiffDay(from: number, to: number): number {
    return Math.floor(Math.abs(to - from) / DAY_SECONDS)
  }
}
