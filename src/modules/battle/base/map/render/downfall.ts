import { BoneBase, PlayMode } from '@/modules/bone/BoneBase'
import { BattleScreen } from '../../render/BattleScreen'
import { HeartBone } from '../../render/feedback/heartBone'
import type { MapPoint } from '../MonsterPath'

/** What falls is large, and comes so far from the field's edge. */
const INWARDS = 150
const JOY = 1.7
const WINNER = 2.2
const GREAT = 1.5

interface Look {
  size?: number
  isVictory: boolean
  mode?: number
}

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

/** A great boss, with whose death the battle is won, falls where it stood. */
export function showBossDownfall(boneIds: readonly number[], place: MapPoint): void {
  for (const boneId of boneIds) light(boneId, place, { size: GREAT, isVictory: true })
}

/** Defeat is dark, victory golden. */
function stepOut(boneId: number, { x, y }: MapPoint, look: Look): void {
  const { width } = BattleScreen.getInstance().m_viewPveContainer
  light(boneId, { x: x + (x < width / 2 ? INWARDS : -INWARDS), y }, look)
}

function light(
  boneId: number,
  { x, y }: MapPoint,
  { size = 1, isVictory, mode = PlayMode.once }: Look,
): void {
  const bone = BoneBase.pool.getObj().reset(boneId, undefined, mode)
  bone.name = isVictory ? 'last_victory' : 'last_defeat'
  fallen.push(bone)
  BattleScreen.getInstance().m_viewPveContainer.spotlight(bone.scale(size).pos(x, y), isVictory)
}

export function clearDownfalls(): void {
  for (const bone of fallen.splice(0)) BoneBase.removeBone(bone)
}
