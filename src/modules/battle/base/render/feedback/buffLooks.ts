import type { VOPositionBuff } from '../../buff/VOPositionBuff'
import { PveMapControl } from '../../map/PveMapControl'
import type { VORole } from '../../vos/VORole'
import { BattleScreen } from '../BattleScreen'
import { BoneEffect, isLeftOut } from '../BoneEffect'
import { RoleBase } from '../RoleBase'

// The skeletons that loop while a buff lasts. Those on a unit are its render's children, and end with it.

const BEFORE_FIGURE = 50

/** One for all of a unit's buffs of one type and group; 0: they are gone. */
export function showBuffStack(
  holder: VORole,
  type: number,
  groupId: number,
  boneId: number,
  zOrder: number,
): void {
  const render = RoleBase.of(holder)
  if (!render) return
  const name = `buff_${type}_${groupId}`
  const shown = render.getChildByName(name) as BoneEffect | undefined
  if (shown?.boneId === boneId) return
  shown?.dismiss()
  if (!isLeftOut(boneId)) render.addBoneEffectToLayer(looping(boneId), BEFORE_FIGURE, zOrder, name)
}

export function showOneTimeEffect(monster: VORole, boneId: number): void {
  if (!isLeftOut(boneId))
    RoleBase.of(monster)?.addBoneEffectToLayer(
      looping(boneId),
      BEFORE_FIGURE,
      1000 + (boneId % 1000),
      'buff_one_time',
    )
}

const onSquares = new WeakMap<VOPositionBuff, BoneEffect>()

export function showPositionBuff(buff: VOPositionBuff, isLaid: boolean): void {
  onSquares.get(buff)?.dismiss()
  onSquares.delete(buff)
  const square = PveMapControl.getInstance().getVOTowerPosition(buff.positionIndex, buff.camp)
  if (!isLaid || !square || isLeftOut(buff.row.effectID)) return
  const effect = looping(buff.row.effectID).pos(square.x, square.y)
  effect.zOrder = buff.row.zOrder
  onSquares.set(buff, BattleScreen.getInstance().m_viewPveContainer.addToBackgroundMap(effect))
}

const looping = (boneId: number): BoneEffect => BoneEffect.pool.getObj().resetEffect(boneId, true)
