import { eases } from './ease'
import type { AnimationEntry, SkeletonFile, Timeline } from './skeletonFormat'

/** Six numbers for each bone: how its own points become the skeleton's, as a, b, c, d, x and y of a matrix. */
export type Pose = Float64Array

const RADIANS = Math.PI / 180

export function valueAt(line: Timeline | undefined, time: number, atRest: number): number {
  if (!line?.length) return atRest
  let before = line[0]
  if (time <= before[0]) return before[1]
  for (let at = 1; at < line.length; at++) {
    const key = line[at]
    if (time < key[0]) {
      const share = (time - before[0]) / (key[0] - before[0])
      return before[1] + (key[1] - before[1]) * eases[key[2] ?? 'smooth'](share)
    }
    before = key
  }
  return before[1]
}

/** Computes where all bones stand at a moment of an animation. */
export function poseAt(file: SkeletonFile, animation: AnimationEntry, time: number, pose: Pose): Pose {
  const { bones } = file
  for (let index = 0; index < bones.length; index++) {
    const bone = bones[index]
    const lines = animation.bones?.[bone.name]
    const angle = ((bone.turn ?? 0) + valueAt(lines?.turn, time, 0)) * RADIANS
    const { scale = 1 } = bone
    const scaleX = valueAt(lines?.scaleX, time, 1) * scale
    const scaleY = valueAt(lines?.scaleY, time, 1) * scale
    const x = bone.x + valueAt(lines?.x, time, 0)
    const y = bone.y + valueAt(lines?.y, time, 0)
    const a = Math.cos(angle) * scaleX
    const b = Math.sin(angle) * scaleX
    const c = -Math.sin(angle) * scaleY
    const d = Math.cos(angle) * scaleY
    const at = index * 6
    if (bone.parent === undefined) {
      pose[at] = a
      pose[at + 1] = b
      pose[at + 2] = c
      pose[at + 3] = d
      pose[at + 4] = x
      pose[at + 5] = y
      continue
    }
    place(pose, bone.parent, x, y, pose, at + 4)
    const from = bone.parent * 6
    pose[at] = pose[from] * a + pose[from + 2] * b
    pose[at + 1] = pose[from + 1] * a + pose[from + 3] * b
    pose[at + 2] = pose[from] * c + pose[from + 2] * d
    pose[at + 3] = pose[from + 1] * c + pose[from + 3] * d
  }
  return pose
}

/** Where a place on a bone stands, written to `out` from an index on. */
export function place(
  pose: Pose,
  bone: number,
  x: number,
  y: number,
  out: Float32Array | Float64Array,
  to: number,
): void {
  const at = bone * 6
  out[to] = pose[at] * x + pose[at + 2] * y + pose[at + 4]
  out[to + 1] = pose[at + 1] * x + pose[at + 3] * y + pose[at + 5]
}
