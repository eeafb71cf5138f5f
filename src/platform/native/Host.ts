import type { HostObject, NativeRuntime } from './NativeRuntime'

const SYSTEMS = { 'Conch-ios': 'ios', 'Conch-android': 'android', 'Conch-ohos': 'harmony' } as const
const CLASS_NAMES = { ios: 'JSBridge', android: 'demo.JSBridge' } as const

export type System = (typeof SYSTEMS)[keyof typeof SYSTEMS]
export const PHONES: readonly System[] = ['ios', 'android']
export const EVERYWHERE: readonly System[] = [...PHONES, 'harmony']

export interface HostCall {
  readonly method: string
  readonly argument?: string
  /** iOS wants an argument, and gets this one where there is none. */
  readonly filler?: string
  /** The systems that know the method; iOS and Android unless said otherwise. */
  readonly on?: readonly System[]
}

/** The app's own code, in the manner of its system: iOS ends method names in a colon, HarmonyOS takes messages. */
export class Host {
  readonly system: System
  private readonly object: HostObject | undefined

  constructor(readonly runtime: NativeRuntime) {
    this.system = SYSTEMS[runtime.os]
    if (this.system !== 'harmony') this.object = runtime.createObject(CLASS_NAMES[this.system])
  }

  call({ method, argument, filler, on = PHONES }: HostCall): void {
    if (!on.includes(this.system)) return
    if (!this.object) this.runtime.postMessage(method, argument ?? '')
    else if (this.system === 'ios') this.object.call(`${method}:`, argument ?? filler)
    else this.object.call(method, argument)
  }

  /** For the one method whose name is the same on both phones. */
  callPlainly(method: string): void {
    this.object?.call(method)
  }

  /** Only the first reply counts. */
  ask(method: string, argument: string, reply: (text: string) => void): void {
    let isAnswered = false
    const once = (text: string): void => {
      if (isAnswered) return
      isAnswered = true
      reply(text)
    }
    this.object?.callWithReply(once, this.system === 'ios' ? `${method}:` : method, argument)
  }
}

/** A JSON text of the host's as a record; nothing, if it is none. */
export function recordOf<T extends object>(text: string): Partial<T> | undefined {
  try {
    const record = JSON.parse(text)
    return record && typeof record === 'object' ? record : undefined
  } catch {
    return undefined
  }
}
