import { browser } from '@/engine/browser'
import { PageGlobals } from './PageGlobals'

/** What stands in the page until the build puts its version there. */
const UNSTAMPED = '$' + '{version}'

/** Whether this is a release, and which first configuration file belongs to it. */
export class VersionInit {
  static isVersionRelease = true

  static init(): void {
    if (PageGlobals.getVersion() === UNSTAMPED) VersionInit.isVersionRelease = false
    if (browser.isConchApp || PageGlobals.isFbGame()) VersionInit.isVersionRelease = true
  }

  static getConfigFirstUrl(): string {
    const versioned = !browser.isConchApp && (PageGlobals.isFbGame() || VersionInit.isVersionRelease)
    return `resource/cfg/config_first${versioned ? PageGlobals.getVersion() : ''}.data`
  }
}
