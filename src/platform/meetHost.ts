import type { NativeRuntime } from './native/NativeRuntime'

/** In the native app, waits until its bridge has learnt who plays: for ever, if the app must be updated first. */
export async function meetHost(): Promise<void> {
  const { nativeRuntime } = globalThis as { nativeRuntime?: NativeRuntime }
  if (!nativeRuntime) return
  const { startBridge } = await import('./native/bridge')
  await new Promise<void>(started => startBridge(nativeRuntime, started))
}
