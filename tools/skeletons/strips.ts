/** Draws a skeleton's animations as film strips; `gallery.ts` drives it. */
import { clock } from '@/engine/clock'
import { frameLoop } from '@/engine/FrameLoop'
import { startScreen } from '@/engine/pixi/screen'
import { Skeleton } from '@/engine/Skeleton'
import { SkeletonPlayer } from '@/engine/SkeletonPlayer'
import { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import type { SkeletonFile } from '@/engine/skeletonFormat'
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
const started = startScreen(document.querySelector('canvas')!)

/** One line for each animation, its frames side by side at equal distances of time. */
window.drawStrip = async ({ file, picture, frames, cell }) => {
  await started
  for (const child of [...stage.children]) child.destroy()
  const bitmap = await createImageBitmap(await (await fetch(picture)).blob())
  const skeleton = new Skeleton().take(file, new Texture(bitmap, picture))
  const sheet = stage.addChild(new Sprite()).scale(1 / stage.pageScale)
  for (const [row, animation] of skeleton.animations.entries()) {
    const line = sheet.addChild(new Sprite()).pos(0, row * cell)
    for (let i = 0; i < frames; i++) {
      const player = line.addChild(new SkeletonPlayer()).pos((i + 0.5) * cell, cell * 0.8)
      player.templet = skeleton
      player.play(animation, true)
      player.advance((i / frames) * skeleton.lengthOf(animation))
      player.pause()
    }
    const label = line.addChild(new TextSprite({ size: 14, color: '#182348' })).pos(4, 2)
    label.text = `${animation}  ${skeleton.lengthOf(animation)} ms`
  }
  frameLoop.step()
}
