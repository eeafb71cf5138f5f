import { timer } from '@/engine/Timer'
import { setting } from '@/modules/utils/setting'

/**
 * Brings a text or a bar from one value to a higher one in timed steps, and to a lower one at once. What was still to
 * come of an earlier count of that target is dropped, its `done` too.
 */
export function countUp(
  target: object,
  from: number,
  to: number,
  show: (value: number) => void,
  done?: () => void,
): void {
  timer.clearAll(target)
  if (!(to > from)) {
    show(to)
    done?.()
    return
  }
  const interval = setting('userInfo_numChange_interval')
  const steps = Math.ceil(setting('userInfo_numChange_totalTime') / interval)
  const size = Math.ceil((to - from) / steps)
  show(from)
  for (let step = 1; step <= steps; step++)
    timer.once(step * interval, target, () => {
      show(Math.min(from + step * size, to))
      if (step === steps) done?.()
    })
}
