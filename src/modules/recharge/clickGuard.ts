import { timer } from '@/engine/Timer'
import { hint } from '@/modules/hint/hint'

export const GUARD_MS = 3000

const guard = { isDown: false }

function raise(): void {
  guard.isDown = false
}

/** Buttons that pay or claim share one guard: after a tap they take none for a moment, and say so. */
export function passesClickGuard(): boolean {
  if (guard.isDown) {
    hint('recharge_delay_fast')
    return false
  }
  guard.isDown = true
  timer.once(GUARD_MS, guard, raise)
  return true
}
