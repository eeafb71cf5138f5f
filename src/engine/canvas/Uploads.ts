import type { Handler } from '../Callback'
import { drawing } from '../drawing'
import { type Animated, frameLoop } from '../FrameLoop'
import { guarded } from '../report'
import type { ChipTextures } from './ChipTextures'
import { PictureNode } from './PictureNode'
import type { PlainNode } from './PlainNode'
import { sendSheets } from './Sheet'

/** The milliseconds that it may take of a frame. One large picture can take longer. */
const MOST_MS = 25

/** Hands the pictures and texts of nodes to the graphics chip before the nodes show, a little in each frame. */
class Uploads implements Animated {
  /** There once the screen is. */
  textures: ChipTextures | undefined
  private readonly waiting: PlainNode[] = []
  private told: Handler[] = []

  /** `done` is called as soon as nothing waits any more. */
  add(node: PlainNode, done?: Handler): void {
    this.waiting.push(node)
    if (done) this.told.push(done)
    frameLoop.add(this)
  }

  advance(): void {
    const end = performance.now() + MOST_MS
    // Until then, what has just changed has no picture.
    drawing.redraw()
    while (this.waiting.length && performance.now() < end) {
      const node = this.waiting.pop()!
      if (!node.visible) continue
      this.waiting.push(...node.children)
      const drawable = node instanceof PictureNode && node.drawable
      if (!drawable || !this.textures) continue
      sendSheets(this.textures)
      this.textures.take(drawable.texture)
    }
    if (this.waiting.length) return
    frameLoop.remove(this)
    const { told } = this
    this.told = []
    for (const done of told) guarded('getting ready', done, undefined, [])
  }
}

export const uploads = new Uploads()
