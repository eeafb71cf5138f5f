import { timer } from '@/engine/Timer'
import { setting } from '@/modules/utils/setting'

interface Counter {
  text: number | string
}

/** Counts from the number that it shows to another, in real time. `timer.clearAll(counter)` ends that. */
export function animDamageChange(counter: Counter, to: number): void {
  const steps = setting('battle_helper_damageSecond_change_num')
  const interval = setting('battle_helper_damageSecond_change_interval')
  const from = Number(counter.text)
  const step = Math.trunc((to - from) / steps)
  const show = (at: number): void => {
    counter.text = at < steps - 1 ? from + step * at : to
  }
  // At a higher speed of the game the next count comes before this one has ended.
  timer.clearAll(counter)
  if (to === from) return
  show(0)
  for (let at = 1; at < steps; at++) timer.once(at * interval, counter, () => show(at))
}
