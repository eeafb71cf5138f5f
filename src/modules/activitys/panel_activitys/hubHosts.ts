import { browser } from '@/engine/browser'
import { isOverseas, PageGlobals } from '@/globals/PageGlobals'
import type { ActivityInfoTableData } from '@/staticdata/activities'

const Host = { weChat: 0, qq: 1, oppo: 2, vivo: 3, huawei: 4, douyin: 5 } as const

/** Whether an icon has no place in the hub on this host. */
export function isHiddenInHub(row: ActivityInfoTableData): boolean {
  const host = browser.miniGameType()
  const isOn = (miniGame: number): boolean => PageGlobals.isWeChatGame() && host === miniGame
  return [
    [row.wechat_Little_Game, isOn(Host.weChat)],
    [row.qq_Little_Game, isOn(Host.qq)],
    [row.qq_Little_Game_IOS, isOn(Host.qq) && PageGlobals.isQQOnIOS()],
    [row.oppo_Little_Game, isOn(Host.oppo)],
    [row.vivo_Little_Game, isOn(Host.vivo)],
    [row.hw_Little_Game, isOn(Host.huawei)],
    [row.tt_Little_Game, host === Host.douyin],
    [row.zfb_little_game, browser.onAlipayMiniGame],
    [row.platform_forbid_share, PageGlobals.get__isForbidSharing()],
    [row.overseas, isOverseas()],
    [row.domesticAPP, browser.isConchApp],
  ].some(([flag, holds]) => flag === 1 && holds)
}
