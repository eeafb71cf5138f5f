import type { UI_ItemCloseFinal } from '@/guicode/viewuicode/game_pve'
import { PveTransformUtils } from '@/utils/PveTransformUtils'
import { Camp } from '../base/kinds'
import { PlayerAvatars } from '../base/map/render/PlayerAvatars'
import { PveMonsterControl } from '../base/monster/PveMonsterControl'
import type { Moving } from '../base/render/BattleFrames'
import { BattleScreen } from '../base/render/BattleScreen'
import { RoleBase } from '../base/render/RoleBase'
import { HEIGHT } from '../base/rules'

/** In each frame, the light takes this share of the way to the foremost monster. */
const HASTE = 0.2

let shown: UI_ItemCloseFinal | undefined

/** It pulses as long as a monster is close to the end of its path, and the player's skill calls for a tap. */
export function showCastleWarning(warning: UI_ItemCloseFinal, isClose: boolean): void {
  if (warning.visible === isClose) return
  warning.visible = isClose
  PlayerAvatars.getPlayPlayerUI(Camp.own)?.m_item_play_skill_me.c_monsters.pageIf('close', isClose)
  shown = isClose ? warning : undefined
  if (isClose) {
    lightForemost(1)
    warning.t_show.play(null, -1)
  } else warning.t_show.stop()
}

/** The sign stays at the tower, but its light follows the foremost monster, so that even in a crowd one sees how near it is. */
export const warningLight: Moving = { move: () => lightForemost(HASTE) }

function lightForemost(share: number): void {
  const monster = shown && PveMonsterControl.getInstance().foremost(Camp.own)
  const figure = monster && RoleBase.of(monster)
  if (!shown || !figure) return
  const { displayObject, m_light: light } = shown
  const field = BattleScreen.getInstance().m_viewPveContainer
  const place = PveTransformUtils.TransformStageToUI(displayObject, field, figure.x, figure.y - HEIGHT.hit)
  const wayX = place.x - light.width / 2 - light.x
  const wayY = place.y - light.height / 2 - light.y
  light.setXY(light.x + Math.round(wayX * share), light.y + Math.round(wayY * share))
  place.recover()
}
