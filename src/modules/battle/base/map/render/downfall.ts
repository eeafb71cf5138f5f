import { BoneBase, PlayMode } from '@/modules/bone/BoneBase'
import { BattleScreen } from '../../render/BattleScreen'
import type { MapPoint } from '../MonsterPath'

/** What falls is large, and comes so far from the field's edge. */
const INWARDS = 110

const fallen: BoneBase[] = []

/** In real time, since the battle stands still by then. It stays as it has fallen. */
export function showDownfall(boneId: number, { x, y }: MapPoint): void {
  const field = BattleScreen.getInstance().m_viewPveContainer
  const bone = BoneBase.pool.getObj().reset(boneId, undefined, PlayMode.once)
  fallen.push(bone)
  field.spotlight(bone.pos(x + (x < field.width / 2 ? INWARDS : -INWARDS), y))
}

export function clearDownfalls(): void {
  for (const bone of fallen.splice(0)) BoneBase.removeBone(bone)
}
