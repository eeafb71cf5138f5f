/*
 * Tells whether a row is left out of a listing on the present host. `hiddenColumns` works out
 * which columns count for this host and listing, a 1 in one of them hides the row, and
 * `isHiddenById` adds the one rule that hangs on an id instead of a column. Host and page are read
 * anew at each call, so nothing has to be refreshed when they change.
 */
import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import type { ButtonAreaTableData } from '@/staticdata/home'
import { EntranceId } from './EntranceId'

/** Where entrances are listed: on the page, among the wanted second-level ones, or among all of those. */
export type Listing = 'area' | 'second' | 'catalogue'

const Host = { qq: 1, oppo: 2, vivo: 3, huawei: 4, douyin: 5, honor: 6 } as const

/** Whether an entrance has no place on this host. The three listings differ on purpose. */
export function isHiddenByHost(row: ButtonAreaTableData, listing: Listing): boolean {
  // Only exactly 1 hides; 0 or a column that isn't filled leaves the entrance there.
  return hiddenColumns(listing).some(column => row[column] === 1) || isHiddenById(row.id, listing)
}

/** The columns in which a 1 hides an entrance here. */
function hiddenColumns(listing: Listing): (keyof ButtonAreaTableData)[] {
  const [isArea, isCatalogue] = [listing === 'area', listing === 'catalogue']
  const host = browser.miniGameType()
  const isMiniGame = PageGlobals.isWeChatGame()
  const isQuick = isMiniGame && browser.isQucikGame()
  // The host number alone isn't enough: outside a mini game, a 1 doesn't make it QQ.
  const isQQ = isMiniGame && host === Host.qq
  // Doesn't depend on `isMiniGame`, so the Alipay column can hide rows from the area and second
  // listings even where that is false.
  const isAlipay = browser.onAlipayMiniGame
  const isShielded = PlatformSdkControl.getInstance().isShielded()
  // Several columns can hold at once. In a mini game with host number 1, `wechat_Little_Game` is
  // off because `isQQ` is on, and `qq_Little_Game` holds; on iOS `qq_Little_Game_IOS` holds as
  // well.
  const holds: Partial<Record<keyof ButtonAreaTableData, boolean>> = {
    trial: (isMiniGame || (isArea && isAlipay)) && isShielded,
    wechat_Little_Game: isMiniGame && !isQuick && !isQQ && !(isArea && (isAlipay || browser.onTTMiniGame)),
    domesticAPP: browser.isConchApp || (isArea && PageGlobals.getOS() === 'Conch-ohos'),
    overseas: PageGlobals.isForeignGame(),
    qq_Little_Game: isQQ,
    qq_Little_Game_IOS: isQQ && PageGlobals.isQQOnIOS(),
    quick_little_Game: isQuick,
    quick_Game_IOS: isQuick && PageGlobals.isOnIOS(),
    oppo_little_game: isMiniGame && host === Host.oppo,
    vivo_little_game: isMiniGame && host === Host.vivo,
    hw_little_game: isMiniGame && host === Host.huawei,
    tt_little_game: host === Host.douyin && (!isCatalogue || isMiniGame),
    honor_little_game: host === Host.honor && (isArea || (isCatalogue && isMiniGame)),
    zfb_little_game: isAlipay && (!isCatalogue || isMiniGame),
    platform_forbid_share: PageGlobals.get__isForbidSharing(),
    h5_4399_game: PageGlobals.is4399Game(),
  }
  return (Object.keys(holds) as (keyof ButtonAreaTableData)[]).filter(column => holds[column])
}

/**
 * Holds only on Douyin while recharging is shielded on iOS, and never for the area listing, so the
 * home page itself still shows this entrance unless a column hides it.
 */
function isHiddenById(id: number, listing: Listing): boolean {
  return (
    id === EntranceId.privilege &&
    listing !== 'area' &&
    PageGlobals.getIOSShieldingRecharge() &&
    browser.miniGameType() === Host.douyin
  )
}
