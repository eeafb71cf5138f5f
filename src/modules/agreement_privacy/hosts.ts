import { browser, MiniGame } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { VersionInit } from '@/globals/VersionInit'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'

// How hosts differ in what they want of the agreement.

const isOneOf = (...hosts: number[]): boolean => hosts.includes(browser.miniGameType())

export const isQQ = (): boolean => browser.onQQMiniGame || isOneOf(MiniGame.qq)

/** They want the whole texts accepted, not a prompt that leads to them. */
export const wantsWholeTexts = (): boolean => isOneOf(MiniGame.huawei, MiniGame.honor)

/** Pages of the controllers that choose a wording. */
export const Wording = { qq: 0, common: 1, oppo: 2 } as const

export const wording = (): number => (isQQ() ? Wording.qq : Wording.common)

/** A player who declines a prompt leaves the game, where the host has a way out. */
export function decline(): void {
  const host = PlatformSdkControl.getInstance()
  if (isQQ() || wantsWholeTexts() || isOneOf(MiniGame.toutiao) || PageGlobals.is4399Game())
    host.exitMiniGame()
  else if (isOneOf(MiniGame.oppo)) host.exitGame()
  else if (!VersionInit.isVersionRelease) host.__changeAccountCallback()
}
