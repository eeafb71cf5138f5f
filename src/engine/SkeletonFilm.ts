import type { AnimationEntry, SkeletonFile } from './skeletonFormat'
import { place, poseAt, valueAt } from './skeletonPose'

/** Milliseconds between two computed frames; what lies between them is blended. */
const STEP = 1000 / 30
/** Corners of a slot's picture, x and y each. */
const CORNERS = 8

/**
 * One animation as the corners and opacities of all pictures, frame by frame. To show it, a player only blends two frames,
 * whatever the number of bones. Each is computed when it is first seen: all at once would hold up a battle.
 */
export class SkeletonFilm {
  private readonly frames: number
  private readonly slots: number
  private readonly corners: Float32Array
  private readonly alphas: Float32Array
  /** Which pictures show their back. On its way there a blended one would be a mere stroke: it changes at once. */
  private readonly isTurned: Uint8Array
  private readonly isComputed: Uint8Array
  private readonly pose: Float64Array

  constructor(
    private readonly file: SkeletonFile,
    private readonly animation: AnimationEntry,
  ) {
    this.frames = Math.max(1, Math.ceil(animation.length / STEP))
    this.slots = file.slots.length
    this.corners = new Float32Array((this.frames + 1) * this.slots * CORNERS)
    this.alphas = new Float32Array((this.frames + 1) * this.slots)
    this.isTurned = new Uint8Array((this.frames + 1) * this.slots)
    this.isComputed = new Uint8Array(this.frames + 1)
    this.pose = new Float64Array(file.bones.length * 6)
  }

  /** Writes what is seen at a moment. Mirrored, left and right are changed. */
  show(time: number, mirrored: boolean, corners: Float32Array, alphas: Float32Array): void {
    const { frames, slots, corners: allCorners, alphas: allAlphas, isTurned } = this
    const place = Math.min(frames, (time / (this.animation.length || 1)) * frames)
    const frame = Math.min(frames - 1, Math.floor(place))
    const later = place - frame
    this.compute(frame)
    this.compute(frame + 1)
    const side = mirrored ? -1 : 1
    for (let slot = 0; slot < slots; slot++) {
      const before = frame * slots + slot
      const after = before + slots
      const share = isTurned[before] === isTurned[after] ? later : Math.round(later)
      alphas[slot] = allAlphas[before] + (allAlphas[after] - allAlphas[before]) * share
      const first = before * CORNERS
      const next = after * CORNERS
      const own = slot * CORNERS
      for (let i = 0; i < CORNERS; i += 2) {
        const x = allCorners[first + i]
        const y = allCorners[first + i + 1]
        corners[own + i] = side * (x + (allCorners[next + i] - x) * share)
        corners[own + i + 1] = y + (allCorners[next + i + 1] - y) * share
      }
    }
  }

  private compute(frame: number): void {
    const { file, animation, pose, corners, isComputed } = this
    if (isComputed[frame]) return
    isComputed[frame] = 1
    const time = (frame / this.frames) * animation.length
    poseAt(file, animation, time, pose)
    let at = frame * this.slots
    for (const { name, bone, box, x, y, alpha = 1 } of file.slots) {
      const right = x + box[2] / file.scale
      const bottom = y + box[3] / file.scale
      place(pose, bone, x, y, corners, at * CORNERS)
      place(pose, bone, right, y, corners, at * CORNERS + 2)
      place(pose, bone, right, bottom, corners, at * CORNERS + 4)
      place(pose, bone, x, bottom, corners, at * CORNERS + 6)
      const a = bone * 6
      this.isTurned[at] = Number(pose[a] * pose[a + 3] < pose[a + 1] * pose[a + 2])
      // An ease like "backOut" goes beyond its end for a moment.
      this.alphas[at++] = Math.min(1, Math.max(0, valueAt(animation.alphas?.[name], time, alpha)))
    }
  }
}
