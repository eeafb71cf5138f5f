import type { Container, Graphics } from 'pixi.js'
import type { Handler } from './Callback'
import type { Editor, InputSprite } from './InputSprite'
import type { PictureNode } from './pixi/PictureNode'
import type { SkeletonNode } from './pixi/SkeletonNode'

export type BlendMode = 'normal' | 'add' | 'destination-out'

/** What the renderer makes and does for sprites. */
export interface Renderer {
  createNode(): Container
  createPicture(): PictureNode
  createShapes(): Graphics
  createSkeleton(): SkeletonNode
  /** Puts a node's children, from an index on, into the given order. */
  order(node: Container, from: number, children: readonly { node: Container | undefined }[]): void
  /** Cuts off what lies outside a box that begins at the node's origin; no box: nothing is cut off. */
  setClip(node: Container, width?: number, height?: number): void
  setGrayed(node: Container, on: boolean): void
  setBlendMode(node: Container, mode: BlendMode): void
  /** Draws the node and all in it as one picture, made anew only when something in it has changed. */
  setCached(node: Container, on: boolean): void
  /** A canvas of that many pixels to paint on; what it shows is taken before the next one is asked for. */
  canvas(width: number, height: number): CanvasRenderingContext2D
  /** Has the pictures and texts of a node at hand when it shows, and says when they are. */
  getReady(node: Container, done?: Handler): void
  /** Lets the player write in a field until it loses the focus. */
  edit(input: InputSprite): Editor
}

interface Stale {
  redraw(): void
}

/** It keeps its length: an emptied array would grow anew in every frame. */
const stale: (Stale | undefined)[] = []
let staleCount = 0

/**
 * The seam to the renderer. In a browser the renderer puts itself here when `pixi/screen` loads, which must be
 * before the first sprite is made; without one (tests, the battle runner) sprites have no node and everything
 * but drawing works.
 * Only `src/engine/pixi/` imports the renderer's code; elsewhere its types may be named, never its values.
 */
export const drawing = {
  renderer: undefined as Renderer | undefined,
  /** Device pixels for each stage point. */
  scale: 1,
  /** On: something looks different that the renderer does not notice by itself, such as a picture that came back. */
  changed: true,

  /** Has somebody catch up with its changes before the next drawing; ask once, then wait for `redraw`. */
  redrawLater(one: Stale): void {
    stale[staleCount++] = one
  },
  redraw(): void {
    for (let at = 0; at < staleCount; at++) stale[at]!.redraw()
    stale.fill(undefined, 0, staleCount)
    staleCount = 0
  },
}
