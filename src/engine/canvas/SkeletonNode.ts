import type { Skeleton } from '../Skeleton'
import type { SkeletonFilm } from '../SkeletonFilm'
import type { AnimationEntry, SkeletonFile } from '../skeletonFormat'
import type { Texture } from '../Texture'
import type { Painter } from './Painter'
import { drawableOf } from './PictureCopy'
import { PlainNode } from './PlainNode'

/** Of the pictures of a skeleton's slots. All nodes that show it share them, since each is painted at once. */
interface Slots {
  /** Where they lie on the texture, from 0 to 1. */
  readonly shares: Float32Array
  /** Where they are to be painted: four corners each, x and y. */
  readonly corners: Float32Array
  readonly alphas: Float32Array
}

const slotsOf = new WeakMap<SkeletonFile, Slots>()

/** Draws all pictures of a skeleton, as they stand at the moment of the drawing. */
export class SkeletonNode extends PlainNode {
  private texture: Texture | undefined
  private file: SkeletonFile | undefined
  private film: SkeletonFilm | undefined
  private slots: Slots | undefined
  private head = { time: 0 }
  private mirrored = false

  /** Shows an animation, always where its player's head is. */
  show(
    skeleton: Skeleton | undefined,
    animation: AnimationEntry | undefined,
    head: { time: number },
    mirrored: boolean,
  ): void {
    const { file, texture } = skeleton ?? {}
    this.texture = texture
    this.film = animation && skeleton!.film(animation)
    this.file = file
    this.slots = undefined
    this.head = head
    this.mirrored = mirrored
    this.changed()
  }

  override paint(painter: Painter): void {
    const { texture, film, file } = this
    const drawable = texture && drawableOf(texture)
    if (!drawable || !film || !file) return
    // Not before: while its picture is on its way, nobody knows how large that is.
    this.slots ??= slotsIn(file, texture)
    const { slots } = this
    film.show(this.head.time, this.mirrored, slots.corners, slots.alphas)
    painter.addQuads(drawable, slots.corners, slots.shares, slots.alphas)
  }
}

function slotsIn(file: SkeletonFile, { pixelWidth, pixelHeight }: Texture): Slots {
  const known = slotsOf.get(file)
  if (known) return known
  const count = file.slots.length
  const made = {
    shares: new Float32Array(count * 8),
    corners: new Float32Array(count * 8),
    alphas: new Float32Array(count),
  }
  for (const [i, { box }] of file.slots.entries()) {
    const left = box[0] / pixelWidth
    const top = box[1] / pixelHeight
    const right = (box[0] + box[2]) / pixelWidth
    const bottom = (box[1] + box[3]) / pixelHeight
    made.shares.set([left, top, right, top, right, bottom, left, bottom], i * 8)
  }
  slotsOf.set(file, made)
  return made
}
