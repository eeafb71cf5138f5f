/** The object of the app's own code that takes the game's calls, on iOS and Android. */
export interface HostObject {
  call(method: string, argument?: string): void
  callWithReply(reply: (text: string) => void, method: string, argument?: string): void
}

/** What the native app puts on the page as `nativeRuntime`, before the page's first script runs. */
export interface NativeRuntime {
  readonly os: 'Conch-ios' | 'Conch-android' | 'Conch-ohos'
  createObject(className: string): HostObject
  /** HarmonyOS speaks in messages. */
  postMessage(key: string, value: string): void
  onMessage(handler: (key: string, value: string) => void): void
  openWebView(url: string, left: number, top: number, width: number, height: number, closable: boolean): void
}
