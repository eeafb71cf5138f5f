interface Call {
  readonly due: number
  readonly run: () => void
  readonly owner: unknown
}

let now = 0
/** The earliest first; of equal ones, the one that was asked for first. */
let calls: Call[] = []

/** Delayed calls in battle time: they wait while the battle pauses, and end with it. */
export const later = {
  /** With 0 it runs in the next tick. */
  call(ms: number, run: () => void, owner?: unknown): void {
    const due = now + Math.max(ms, 1)
    calls.splice(calls.findLastIndex(call => call.due <= due) + 1, 0, { due, run, owner })
  },

  /** Whether anything but the owner's own calls is still to come. */
  hasOthersThan(owner: unknown): boolean {
    return calls.some(call => call.owner !== owner)
  },

  cancel(owner: unknown): void {
    if (calls.length) calls = calls.filter(call => call.owner !== owner)
  },

  refresh(elapsedMs: number): void {
    now += elapsedMs
    while (calls.length && calls[0].due <= now) calls.shift()?.run()
  },

  destroy(): void {
    now = 0
    calls = []
  },
}
