/** Draws a skeleton's animations as film strips; `gallery.ts` drives it. */

import { startScreen } from '@/engine/canvas/screen'
import { clock } from '@/engine/clock'
import { frameLoop } from '@/engine/FrameLoop'
import { Skeleton } from '@/engine/Skeleton'
import { SkeletonPlayer } from '@/engine/SkeletonPlayer'
import { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import type { AnimationEntry, SkeletonFile } from '@/engine/skeletonFormat'
import { TextSprite } from '@/engine/TextSprite'
import { Texture } from '@/engine/Texture'

export interface Strip {
  file: SkeletonFile
  /** PNG as a data address. */
  picture: string
  frames: number
  cell: number
}

declare global {
  interface Window {
    drawStrip(strip: Strip): Promise<void>
  }
}

clock.now = () => 0
// The grass on which figures mostly stand.
document.body.style.background = '#86c974'
const started = startScreen(document.querySelector('canvas')!)

const nextFrame = (): Promise<unknown> => new Promise(requestAnimationFrame)

/** One line for each animation, its frames side by side at equal distances of time. */
window.drawStrip = async ({ file, picture, frames, cell }) => {
  await started
  frameLoop.start()
  // The window gets its new size with a frame.
  await nextFrame()
  await nextFrame()
  for (const child of [...stage.children]) child.destroy()
  const bitmap = await createImageBitmap(await (await fetch(picture)).blob())
  const skeleton = new Skeleton().take(file, new Texture(bitmap, picture))
  const sheet = stage.addChild(new Sprite()).scale(1 / stage.pageScale)
  const moments = Array.from({ length: frames }, (_, i) => i / frames)
  const [left, top, right, bottom] = extentOf(skeleton, moments)
  const scale = cell / (1.06 * Math.max(right - left, bottom - top))
  for (const [row, animation] of skeleton.animations.entries()) {
    for (const [column, moment] of moments.entries()) {
      const player = sheet.addChild(new SkeletonPlayer()).scale(scale)
      const x = (column + 0.5) * cell - (scale * (left + right)) / 2
      player.pos(x, (row + 0.5) * cell - (scale * (top + bottom)) / 2)
      player.templet = skeleton
      player.play(animation, true)
      player.advance(moment * shownOf(skeleton.animation(animation)!))
      player.pause()
    }
    const label = stage.addChild(new TextSprite({ size: 14 / stage.pageScale, color: '#182348' }))
    label.pos(4 / stage.pageScale, (row * cell) / stage.pageScale)
    label.text = `${animation}  ${skeleton.lengthOf(animation)} ms`
  }
  await nextFrame()
}

/** Of what goes on for ever, only the entrance is drawn. */
const shownOf = ({ length, again }: AnimationEntry): number => again ?? length

/** The box around all that is seen at some moment of any animation. */
function extentOf(skeleton: Skeleton, moments: readonly number[]): [number, number, number, number] {
  const box: [number, number, number, number] = [0, 0, 0, 0]
  const corners = new Float32Array(skeleton.file!.slots.length * 8)
  const alphas = new Float32Array(skeleton.file!.slots.length)
  for (const animation of Object.values(skeleton.file!.animations))
    for (const moment of moments) {
      skeleton.film(animation).show(moment * animation.length, false, corners, alphas)
      corners.forEach((value, i) => {
        if (alphas[i >> 3] < 0.1) return
        const axis = i % 2
        box[axis] = Math.min(box[axis], value)
        box[axis + 2] = Math.max(box[axis + 2], value)
      })
    }
  return box
}
