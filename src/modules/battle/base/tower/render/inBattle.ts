/*
 * Connects the boards' drawing to the battle through shared hook objects, and brings up and clears
 * what a single battle shows. `plugIn` fills the hooks for towers, markers and dragging and
 * registers the tile handler that makes squares. `enter` then adds a drop effect for each square
 * of the own camp, and `exit` hands these back together with the squares and arrows. The hooks
 * stay in place after `exit`.
 */
import { filesOf } from '@/common/scene/filesOf'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { TiledMapRender } from '@/common/tiledmap/render/TiledMapRender'
import { UI_ItemTowerPositionInteractive } from '@/guicode/viewuicode/game_pve'
import { Camp } from '../../kinds'
import { PveMapControl } from '../../map/PveMapControl'
import { BattleScreen } from '../../render/BattleScreen'
import { BoneEffect } from '../../render/BoneEffect'
import { PositionDrop } from '../../render/PositionDrop'
import { RoleTower } from '../../render/RoleTower'
import { RoleTowerBoss } from '../../render/RoleTowerBoss'
import { TowerHand } from '../../render/TowerHand'
import { parts } from '../../seams/parts'
import { type IMarkerRender, renders } from '../../seams/renders'
import { show } from '../../seams/show'
import type { VOTowerPosition } from '../../vos/VOTowerPosition'
import { PveTowerPositionControl } from './PveTowerPositionControl'

// The boards: their pieces, squares and markers.

const ABOVE_PIECES = 200000

/**
 * Filled by `enter` and emptied by `exit`, which needs the list to return the effects to their
 * pool.
 */
const drops: PositionDrop[] = []

export function plugIn(): void {
  const hand = TowerHand.getInstance()
  const squares = PveTowerPositionControl.getInstance()
  // Boss towers and ordinary towers come from separate pools, so the class is chosen before an
  // object is taken.
  renders.tower = tower => (tower.voRole.isBossTower() ? RoleTowerBoss : RoleTower).pool.getObj().reset(tower)
  renders.marker = showMarker
  show.cancelDrag = tower => hand.cancelIfCarried(tower)
  parts.drag = { destroy: () => hand.cancel() }
  TiledMapRender.setTiledObjectCreateHandler('tower_position', (tile, object) =>
    squares.createTowerPositionHandler(tile, object),
  )
}

export const files = (): SubloadItem[] => filesOf(UI_ItemTowerPositionInteractive)

export function enter(): void {
  for (const square of PveMapControl.getInstance().getAllTowerPosition(Camp.own))
    drops.push(PositionDrop.pool.getObj().resetEffect(square))
}

export function exit(): void {
  for (const drop of drops.splice(0)) PositionDrop.pool.putObj(drop)
  PveTowerPositionControl.getInstance().destroy()
}

/**
 * The caller gets a small handle instead of the effect itself, and must call `release` to dismiss
 * the marker.
 */
function showMarker({ x, y }: VOTowerPosition, boneId: number, isOnTop: boolean): IMarkerRender {
  const effect = BoneEffect.pool.getObj().resetEffect(boneId, true).pos(x, y)
  effect.name = 'marker'
  // Arrows in the same layer are ordered by their y, so a marker on top needs a number far above
  // such values.
  effect.zOrder = isOnTop ? ABOVE_PIECES : 0
  BattleScreen.getInstance().m_viewPveContainer.addToRoleLayer(effect)
  return { resetID: id => effect.resetID(id), release: () => effect.dismiss() }
}
