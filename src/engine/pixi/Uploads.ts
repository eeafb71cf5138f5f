import type { Container, WebGLRenderer } from 'pixi.js'
import { type Animated, frameLoop } from '../FrameLoop'
import { PictureNode } from './PictureNode'

/** The milliseconds that it may take of a frame. One large picture can take longer. */
const MOST_MS = 12

/** Hands the pictures and texts of nodes to the graphics chip before the nodes show, a little in each frame. */
class Uploads implements Animated {
  /** There once the screen is. */
  renderer: WebGLRenderer | undefined
  private readonly waiting: Container[] = []

  add(node: Container): void {
    this.waiting.push(node)
    frameLoop.add(this)
  }

  advance(): void {
    const end = performance.now() + MOST_MS
    while (this.waiting.length && performance.now() < end) {
      const node = this.waiting.pop()!
      if (!node.visible || node.destroyed) continue
      this.waiting.push(...node.children)
      const source = node instanceof PictureNode && node.source
      if (source) this.renderer?.texture.initSource(source)
    }
    if (!this.waiting.length) frameLoop.remove(this)
  }
}

export const uploads = new Uploads()
