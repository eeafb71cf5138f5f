import { ExtensionType, extensions, type InstructionSet, type Renderer, ViewContainer } from 'pixi.js'
import type { Skeleton } from '../Skeleton'
import type { SlotEntry } from '../skeletonFormat'
import type { Texture } from '../Texture'
import { BatchElement, QUAD } from './BatchElement'
import { drawableOf, grayed } from './PictureNode'

/** Numbers of the corners of as many quads as any skeleton has; all nodes share them. */
const indices: number[] = []
const NOTHING = new Float32Array(0)

/** What all nodes of one skeleton share: where its pictures lie, and the slots that fade in any animation. */
interface Cut {
  readonly uvs: Float32Array
  readonly fading: ReadonlySet<string>
}
const cuts = new WeakMap<Skeleton, Cut>()

/**
 * Draws all pictures of a skeleton. Neighbours that never fade go to the batch as one piece, so that a figure
 * of twelve pictures costs hardly more than one picture.
 */
export class SkeletonNode extends ViewContainer {
  override readonly renderPipeId: string = 'skeleton'
  override allowChildren = true
  batched = true
  /** Of each slot's picture: four corners, x and y. */
  corners = NOTHING
  alphas = NOTHING
  elements: SkeletonElement[] = []
  /** Other pieces than the batches know. */
  changed = false

  constructor() {
    super({})
  }

  /** Takes the pictures of a skeleton. */
  dress(skeleton: Skeleton | undefined): void {
    this.elements = []
    this.changed = true
    this.onViewUpdate()
    this.corners = this.alphas = NOTHING
    if (!skeleton?.texture) return
    const { slots } = skeleton.file!
    const { uvs, fading } = cutOf(skeleton)
    this.corners = new Float32Array(slots.length * 8)
    this.alphas = new Float32Array(slots.length)
    /** The piece that the next picture can still join. */
    let open: SkeletonElement | undefined
    for (let index = 0; index < slots.length; index++) {
      const slot = slots[index]
      const alone = slot.alpha !== undefined || fading.has(slot.name)
      if (open && !alone) {
        open.grow()
        continue
      }
      const element = new SkeletonElement(this, index, skeleton.texture, uvs)
      this.elements.push(element)
      open = alone ? undefined : element
    }
  }

  /** The corners are others than before. */
  moved(): void {
    this.onViewUpdate()
  }

  protected override updateBounds(): void {
    const { corners, _bounds: bounds } = this
    bounds.clear()
    for (let i = 0; i < corners.length; i += 2)
      bounds.addFrame(corners[i], corners[i + 1], corners[i], corners[i + 1])
    if (!corners.length) bounds.set(0, 0, 0, 0)
  }
}

/** Slots side by side that go to the batch together. */
class SkeletonElement extends BatchElement {
  constructor(
    protected override readonly node: SkeletonNode,
    private readonly slot: number,
    readonly picture: Texture,
    uvs: Float32Array,
  ) {
    super(node)
    this.texture = drawableOf(picture)
    this.positions = node.corners
    this.uvs = uvs
    this.indices = indices
    this.attributeOffset = slot * 4
    this.indexOffset = slot * 6
  }

  override get color(): number {
    const { groupColorAlpha: color, alphas } = this.node
    const alpha = alphas[this.slot]
    return alpha === 1 ? color : (((color >>> 24) * alpha) << 24) | (color & 0xffffff)
  }

  grow(): void {
    this.attributeSize += 4
    this.indexSize += 6
  }
}

function cutOf(skeleton: Skeleton): Cut {
  const known = cuts.get(skeleton)
  if (known) return known
  const { slots, animations } = skeleton.file!
  while (indices.length < slots.length * 6)
    indices.push(...QUAD.map(corner => corner + (indices.length / 6) * 4))
  const cut = {
    uvs: uvsOf(slots, skeleton.texture!),
    fading: new Set(Object.values(animations).flatMap(one => Object.keys(one.alphas ?? {}))),
  }
  cuts.set(skeleton, cut)
  return cut
}

function uvsOf(slots: readonly SlotEntry[], texture: Texture): Float32Array {
  const uvs = new Float32Array(slots.length * 8)
  for (const [i, { box }] of slots.entries()) {
    const left = box[0] / texture.pixelWidth
    const top = box[1] / texture.pixelHeight
    const right = (box[0] + box[2]) / texture.pixelWidth
    const bottom = (box[1] + box[3]) / texture.pixelHeight
    uvs.set([left, top, right, top, right, bottom, left, bottom], i * 8)
  }
  return uvs
}

/** Puts skeletons into the renderer's batches. */
export class SkeletonPipe {
  static readonly extension = { type: ExtensionType.WebGLPipes, name: 'skeleton' }

  constructor(private readonly renderer: Renderer) {}

  addRenderable(node: SkeletonNode, instructions: InstructionSet): void {
    node.changed = false
    const { elements } = node
    for (let i = 0; i < elements.length; i++) {
      elements[i].setLooks(grayed.depth > 0)
      this.renderer.renderPipes.batch.addToBatch(elements[i] as never, instructions)
    }
  }

  /** Whether the skeleton's change asks for new batches. */
  validateRenderable(node: SkeletonNode): boolean {
    return node.changed
  }

  updateRenderable({ elements }: SkeletonNode): void {
    for (let i = 0; i < elements.length; i++) elements[i]._batcher!.updateElement(elements[i] as never)
  }

  destroy(): void {}
}

extensions.add(SkeletonPipe)
