import { type Done, tell } from '@/engine/Callback'
import type { ITween } from '@/uikit/uikit_extension_core/tween/ITween'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'

interface Pending {
  callback: Done
  /** Milliseconds. */
  left: number
  tag: unknown
}

/** Calls later, in game time: pending calls wait while the game is paused and come sooner at higher speed. */
export class DelayCall implements ITween {
  private static readonly self = new DelayCall()
  private static s_arrCallbacks: Pending[] = []

  static call(callback: Done | null | undefined, delay: number, tag?: unknown): void {
    if (!callback) return
    DelayCall.s_arrCallbacks.push({ callback, left: delay, tag })
    TweenControl.getInstance().addTween(DelayCall.self)
  }

  /** Drops the calls with this tag; 5 and "5" are the same one. If asked, they run now. */
  static removeCallByTag(tag: unknown, runNow = false): void {
    // biome-ignore lint/suspicious/noDoubleEquals: a tag may come as a number here and as a text there
    const dropped = DelayCall.s_arrCallbacks.filter(call => call.tag == tag)
    DelayCall.take(dropped, runNow)
  }

  refresh(delta: number): void {
    let isAnyDue = false
    for (const call of DelayCall.s_arrCallbacks) {
      call.left -= delta
      isAnyDue ||= call.left <= 0
    }
    if (isAnyDue)
      DelayCall.take(
        DelayCall.s_arrCallbacks.filter(call => call.left <= 0),
        true,
      )
  }

  /** Calls may add and drop others. Those that are taken together run the newest first. */
  private static take(calls: Pending[], run: boolean): void {
    for (const call of calls.reverse()) {
      const place = DelayCall.s_arrCallbacks.indexOf(call)
      if (place < 0) continue
      DelayCall.s_arrCallbacks.splice(place, 1)
      if (run) tell('delayed call', call.callback)
    }
    if (!DelayCall.s_arrCallbacks.length) TweenControl.getInstance().removeTween(DelayCall.self)
  }
}
