import type { Component } from '@/uikit/Component'
import type { Transition } from '@/uikit/Transition'
import { Camp } from '../base/kinds'
import { PlayerAvatars } from '../base/map/render/PlayerAvatars'

/** It pulses as long as a monster is close to the end of its path, and the player's skill calls for a tap. */
export function showCastleWarning(warning: Component & { t_show: Transition }, isClose: boolean): void {
  if (warning.visible === isClose) return
  warning.visible = isClose
  PlayerAvatars.getPlayPlayerUI(Camp.own)?.m_item_play_skill_me.c_monsters.pageIf('close', isClose)
  if (isClose) warning.t_show.play(null, -1)
  else warning.t_show.stop()
}
