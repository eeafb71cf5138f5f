import type { Skeleton } from '../Skeleton'
import type { SkeletonFile } from '../skeletonFormat'
import type { Texture } from '../Texture'
import type { Painter } from './Painter'
import { drawableOf } from './PictureCopy'
import { PlainNode } from './PlainNode'

const NOTHING = new Float32Array(0)

/** Where the pictures of a skeleton's slots lie on its texture, from 0 to 1; all its nodes share them. */
const sharesOf = new WeakMap<SkeletonFile, Float32Array>()

/** Draws all pictures of a skeleton. */
export class SkeletonNode extends PlainNode {
  /** Of each slot's picture: four corners, x and y. */
  corners = NOTHING
  alphas = NOTHING

  private texture: Texture | undefined
  private shares: Float32Array = NOTHING

  /** Takes the pictures of a skeleton. */
  dress(skeleton: Skeleton | undefined): void {
    const { file, texture } = skeleton ?? {}
    const slots = file && texture ? file.slots.length : 0
    this.texture = slots ? texture : undefined
    this.corners = new Float32Array(slots * 8)
    this.alphas = new Float32Array(slots)
    this.shares = slots ? cut(file!, texture!) : NOTHING
    this.changed()
  }

  override paint(painter: Painter): void {
    const drawable = this.texture && drawableOf(this.texture)
    if (drawable) painter.addQuads(drawable, this.corners, this.shares, this.alphas)
  }
}

function cut(file: SkeletonFile, { pixelWidth, pixelHeight }: Texture): Float32Array {
  const known = sharesOf.get(file)
  if (known) return known
  const shares = new Float32Array(file.slots.length * 8)
  for (const [i, { box }] of file.slots.entries()) {
    const left = box[0] / pixelWidth
    const top = box[1] / pixelHeight
    const right = (box[0] + box[2]) / pixelWidth
    const bottom = (box[1] + box[3]) / pixelHeight
    shares.set([left, top, right, top, right, bottom, left, bottom], i * 8)
  }
  sharesOf.set(file, shares)
  return shares
}
