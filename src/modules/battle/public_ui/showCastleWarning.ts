import type { Component } from '@/uikit/Component'
import type { Transition } from '@/uikit/Transition'

/** It pulses as long as a monster is close to the end of its path. */
export function showCastleWarning(warning: Component & { t_show: Transition }, isClose: boolean): void {
  if (warning.visible === isClose) return
  warning.visible = isClose
  if (isClose) warning.t_show.play(null, -1)
  else warning.t_show.stop()
}
