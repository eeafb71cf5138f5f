import type { Handler } from './Callback'
import type { PictureNode } from './canvas/PictureNode'
import type { PlainNode } from './canvas/PlainNode'
import type { ShapesNode } from './canvas/ShapesNode'
import type { SkeletonNode } from './canvas/SkeletonNode'
import type { Editor, InputSprite } from './InputSprite'

/** How a sprite's pixels join those below them; "destination-out" cuts holes. */
export type BlendMode = 'normal' | 'add' | 'destination-out'

/** What the renderer makes and does for sprites. */
export interface Renderer {
  createNode(): PlainNode
  createPicture(): PictureNode
  createShapes(): ShapesNode
  createSkeleton(): SkeletonNode
  /** A canvas of that many pixels to paint on; what it shows is taken before the next one is asked for. */
  canvas(width: number, height: number): CanvasRenderingContext2D
  /** Has the pictures and texts of a node at hand when it shows, and says when they are. */
  getReady(node: PlainNode, done?: Handler): void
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
 * The seam to the renderer. In a browser the renderer puts itself here when `canvas/screen` loads, which must be
 * before the first sprite is made; without one (tests, the battle runner) sprites have no node and everything
 * but drawing works.
 * Only `src/engine/canvas/` draws; elsewhere its types may be named, never its values.
 */
export const drawing = {
  renderer: undefined as Renderer | undefined,
  /** Device pixels for each stage point. */
  scale: 1,
  /** On: something looks different, and the next frame draws. */
  changed: true,
  /** On: the next drawing can't take over anything from the last one, as pictures have gone or come back. */
  isStale: true,
  /** On: this one takes over nothing, so all that can be seen asks for its picture. */
  isWhole: false,

  /** Has the next frame draw everything anew. */
  repaintAll(): void {
    this.changed = this.isStale = true
  },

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
