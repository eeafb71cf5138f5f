import type { Renderer } from '../drawing'
import { PageEditor } from './PageEditor'
import { PictureNode } from './PictureNode'
import { PlainNode } from './PlainNode'
import { ShapesNode } from './ShapesNode'
import { SkeletonNode } from './SkeletonNode'
import { uploads } from './Uploads'

const canvas = document.createElement('canvas')

export const renderer: Renderer = {
  createNode: () => new PlainNode(),
  createPicture: () => new PictureNode(),
  createShapes: () => new ShapesNode(),
  createSkeleton: () => new SkeletonNode(),

  canvas(width, height) {
    // A new size clears the canvas and resets its context.
    canvas.width = width
    canvas.height = height
    // This has the processor paint, not the graphics chip. For small texts that is faster, and so is copying them to the
    // chip afterwards.
    return canvas.getContext('2d', { willReadFrequently: true })!
  },

  getReady: (node, done) => uploads.add(node, done),

  edit: input => new PageEditor(input),
}
