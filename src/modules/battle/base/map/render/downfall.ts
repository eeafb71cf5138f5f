import { BoneBase, PlayMode } from '@/modules/bone/BoneBase'
import { BattleScreen } from '../../render/BattleScreen'
import { HeartBone } from '../../render/feedback/heartBone'
import type { MapPoint } from '../MonsterPath'

/** What falls is large, and comes so far from the field's edge. */
const INWARDS = 150
const JOY = 1.7
const WINNER = 2.2

const fallen: BoneBase[] = []

/** In real time, since the battle stands still by then. It stays as it has fallen. */
export function showDownfall(boneId: number, place: MapPoint, isVictory = false): void {
  if (isVictory) stepOut(HeartBone.joy, place, { size: JOY, isVictory })
  stepOut(boneId, place, { isVictory })
}

/** The own tower can't keep still when the rival's falls. */
export function showTriumph(boneId: number, place: MapPoint): void {
  stepOut(HeartBone.joy, place, { size: JOY, isVictory: true })
  stepOut(boneId, place, { size: WINNER, isVictory: true, mode: PlayMode.endless })
}

/** Defeat is dark, victory golden. */
function stepOut(
  boneId: number,
  { x, y }: MapPoint,
  { size = 1, isVictory = false, mode = PlayMode.once as number },
): void {
  const field = BattleScreen.getInstance().m_viewPveContainer
  const bone = BoneBase.pool.getObj().reset(boneId, undefined, mode)
  fallen.push(bone)
  field.spotlight(bone.scale(size).pos(x + (x < field.width / 2 ? INWARDS : -INWARDS), y), isVictory)
}

export function clearDownfalls(): void {
  for (const bone of fallen.splice(0)) BoneBase.removeBone(bone)
}
