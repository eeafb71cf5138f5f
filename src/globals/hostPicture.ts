import { browser } from '@/engine/browser'
import { isHostPicture } from '@/utils/isHostPicture'
import { PageGlobals } from './PageGlobals'

/** OPPO, vivo, Huawei and Douyin: their pictures of players are not for the game. */
const WITHOUT_PICTURES: readonly number[] = [2, 3, 4, 5]

/** The address of the player's picture at their host, if they allow it and others can be shown it. */
export function hostPicture(): string {
  const mayShow =
    PageGlobals.isWeChatGame() &&
    PageGlobals.login_is_authorization_userInfo() &&
    !WITHOUT_PICTURES.includes(browser.miniGameType())
  const { avatarUrl = '' } = PageGlobals.getUserInfo_WeChat()
  return mayShow && isHostPicture(avatarUrl) ? avatarUrl : ''
}

/** WeChat and QQ want the player to be asked first; the other hosts don't. */
export const needsPermission = (): boolean =>
  PageGlobals.isWeChatGame() &&
  !PageGlobals.login_is_authorization_userInfo() &&
  browser.miniGameType() < 2 &&
  !browser.onAlipayMiniGame &&
  !PageGlobals.is4399Game()
