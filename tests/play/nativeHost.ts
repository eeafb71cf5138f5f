import { browser } from '@/engine/browser'
import { callPage, tellPage } from '@/globals/PageGlobals'
import type { NodeGame } from './startGame'

/** What the app's bridge offers the game. */
const BRIDGE = [
  'hideAppLauncher',
  'sendInfoAboutGame',
  'exitGame',
  '__pay',
  '__paySucessSendToApp',
  '__openVideoAD',
  '__shareeAppMessage',
  '__shareFlauntResults',
  '__talkingToTalkingData',
  '__levelUpReport',
  '__reportRegister',
  '__exchangeAccount',
  '__setClipboardData',
] as const

/**
 * The native app around the game, for scenarios: `openGame({ host: native.prepare })`. It has logged the player in
 * before the game starts, notes what the game asks of it, and answers when the scenario says so.
 */
export class NativeHost {
  readonly calls: [name: (typeof BRIDGE)[number], ...values: unknown[]][] = []

  readonly prepare = ({ server }: NodeGame): void => {
    const service = `${server.address}gmsys/weblogic/webc/`
    browser.isConchApp = true
    tellPage({
      os: 'Conch-android',
      __platform: 1,
      __platform_weiduan: 2,
      __serverJsonUrl: `${service}login.php?systematic=1&token=from-the-host&open_id=native`,
      __noticeUrl: `${service}getgamenoticebysdktype.php?sdkType=6&os=1&enterID=1`,
    })
    for (const name of BRIDGE)
      tellPage({ [name]: (...values: unknown[]) => this.calls.push([name, ...values]) })
  }

  /** What each call of a function has brought. */
  got(name: (typeof BRIDGE)[number]): unknown[][] {
    return this.calls.filter(([called]) => called === name).map(([, ...values]) => values)
  }

  /** Calls one of the game's slots, as the bridge does: `answer('paySuccessCallback', true)`. */
  answer(slot: string, ...values: unknown[]): void {
    callPage(slot, ...values)
  }
}
