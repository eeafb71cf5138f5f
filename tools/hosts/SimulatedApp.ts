import { callPage } from '@/globals/PageGlobals'
import type { HostObject, NativeRuntime } from '@/platform/native/NativeRuntime'

/** No host answers before the call has returned, and the game relies on that. */
export type Later = (answer: () => void, ms?: number) => void

/** Long enough for the bridge to count a share as done. */
const SHARE_MS = 3600

/**
 * The native app as the bridge expects it, for scenarios and `npm run dev`. It notes every call and answers as a
 * friendly app would; a scenario changes `replies` and `reactions` to make it otherwise.
 */
export class SimulatedApp implements NativeRuntime {
  /** As they came, the colons of iOS included. */
  readonly calls: [method: string, argument?: string][] = []
  className = ''
  webView = ''

  /** For calls that wait for a text; without one they wait for ever. */
  readonly replies: Record<string, string | undefined>
  readonly reactions: Record<string, (() => void) | undefined> = {
    sendAvailVideo: () => this.later(() => callPage('__availVideoAD')),
    beginAd: () => this.later(() => callPage('__finishVideoAD', true)),
    shareeAppMessage: () => this.later(() => callPage('__shareAppMessageCallBack'), SHARE_MS),
    autoLogin: () => this.later(() => callPage('__reconnectSuccess', 'simulated', 'simulated')),
  }

  private listener: (key: string, value: string) => void = () => {}

  constructor(
    readonly os: NativeRuntime['os'],
    loginData: object,
    private readonly later: Later,
  ) {
    const data = JSON.stringify(loginData)
    this.replies = { forceUpdate: '1', getServeList: data, login: data }
  }

  /** The arguments of all calls of a method. */
  got(method: string): (string | undefined)[] {
    return this.calls.filter(([called]) => plain(called) === method).map(([, argument]) => argument)
  }

  createObject(className: string): HostObject {
    this.className = className
    return {
      call: (method, argument) => this.take(method, argument),
      callWithReply: (reply, method, argument) => this.take(method, argument, reply),
    }
  }

  postMessage(key: string, value: string): void {
    this.take(key, value, text => this.listener(key, text))
  }

  onMessage(listener: (key: string, value: string) => void): void {
    this.listener = listener
    listener('OSGetServerList', '')
  }

  openWebView(url: string): void {
    this.webView = url
  }

  private take(method: string, argument?: string, reply?: (text: string) => void): void {
    this.calls.push(argument === undefined ? [method] : [method, argument])
    const text = this.replies[plain(method)]
    if (text !== undefined) reply?.(text)
    this.reactions[plain(method)]?.()
  }
}

const plain = (method: string): string => method.replace(/:$/, '')
