import { browser } from '@/engine/browser'
import { type Done, tell } from '@/engine/Callback'
import { clock } from '@/engine/clock'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { perRole } from '@/modules/gamestate/perRole'
import { copyText } from '@/modules/hint/copyText'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl, ShareAction, TRACKED_SHARES } from '@/modules/platform_sdk/PlatformSdkControl'
import { IntoGame } from '@/modules/servechoose/IntoGameCaseMediator'
import { FRIENDS_ZONE, VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { setting } from '@/modules/utils/setting'
import type { StructShareImage } from '@/staticdata/cells'
import { ShareImgTableData } from '@/staticdata/events'
import { single } from '@/utils/single'

const ANY_PICTURE = -1
/** The row of the share table whose link binds the friend to the player. */
export const INVITATION = 2

/** Elsewhere the link is only copied, which the player is told. */
export const hasShareScreen = (): boolean => PageGlobals.isWeChatGame() || browser.isConchApp

/** The one front for all share buttons. The callback runs only if the share succeeds. */
export class ShareControl {
  static readonly getInstance = single(() => new ShareControl())

  private readonly role = perRole(() => ({ m_shareHandler: undefined as Done | null | undefined }))

  /** Title and picture come from a row of the share table. */
  shareMessageByID(
    done: Done | null | undefined,
    imageID: number,
    shareID = imageID,
    query = '',
    pictureIndex = ANY_PICTURE,
    titleValue: string | number = '',
  ): void {
    if (PageGlobals.get__isForbidSharing()) {
      hint(PageGlobals.isShieldShareAndChat() ? 'txt_share_chat_shield' : 'quick_game_no_ad')
      return
    }
    const row = ShareImgTableData.getData(imageID)
    const picture =
      pictureIndex === ANY_PICTURE ? this.getShareiconDate(imageID) : row?.shareDate[pictureIndex]
    const title = picture ? word(picture.shareTitle, titleValue) : ''
    this.shareMessage(done, title, picture?.shareIconUrl ?? '', picture && row?.type, shareID, query)
  }

  shareMessage(
    done: Done | null | undefined,
    title: string,
    picture: string,
    pictureType = 0,
    shareID = INVITATION,
    query = '',
  ): void {
    const host = PlatformSdkControl.getInstance()
    const ownQuery = `shareDeedFriendMasterID=${MeControl.getInstance().voRole.strId}&intoGameType=${IntoGame.bindMaster}`
    this.role.m_shareHandler = done
    if (hasShareScreen()) host.shareeAppMessage(title, picture, pictureType, shareID, query || ownQuery)
    else this.endOnPage(title, query || ownQuery)
    if (TRACKED_SHARES.includes(shareID)) host.reportShareBehavior(ShareAction.started, shareID)
  }

  onShareMessageFinish(success: boolean, shareID = 0): void {
    const done = this.role.m_shareHandler
    this.clear()
    if (TRACKED_SHARES.includes(shareID))
      PlatformSdkControl.getInstance().reportShareBehavior(
        success ? ShareAction.finished : ShareAction.failed,
        shareID,
      )
    if (success) tell('share', done)
  }

  clear(): void {
    this.role.m_shareHandler = undefined
  }

  getShareiconDate(imageID: number): Readonly<StructShareImage> | undefined {
    const pictures = ShareImgTableData.getData(imageID)?.shareDate ?? []
    return pictures[this.getRandomNumber(0, pictures.length - 1)]
  }

  /** The two ends are half as likely as the numbers between. */
  getRandomNumber(low: number, high: number): number {
    return low + Math.round(clock.random() * (high - low))
  }

  /** A plain page has no share screen, so words and link are copied, and a setting says how it went. */
  private endOnPage(title: string, query: string): void {
    const isDone = setting('browser_share_result') === 1
    const link = new URL(`?${query}`, browser.address)
    // This also escapes the rest: for many chats a link ends at a brace.
    link.searchParams.set(FRIENDS_ZONE, String(VOServeControl.getInstance().m_zone))
    if (isDone) void copyText([title, link.href].filter(Boolean).join('\n'), 'share_link_copied')
    else hint('share_hint_fail_word_1')
    this.onShareMessageFinish(isDone)
  }
}
