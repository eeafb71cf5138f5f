import { Container, type Effect } from 'pixi.js'
import { drawing, type Renderer } from '../drawing'
import { ClipEffect, grayEffect } from './effects'
import { PageEditor } from './PageEditor'
import { PictureNode } from './PictureNode'
import { ShapesNode } from './ShapesNode'
import { SkeletonNode } from './SkeletonNode'
import { uploads } from './Uploads'

/** Nodes that are drawn as one picture. */
export const cachedNodes = new Set<Container>()

const canvas = document.createElement('canvas')

const clipOf = (node: Container): ClipEffect | undefined =>
  node.effects?.find((effect: Effect): effect is ClipEffect => effect instanceof ClipEffect)

export const renderer: Renderer = {
  createNode: () => new Container(),
  createPicture: () => new PictureNode(),
  createShapes: () => new ShapesNode(),
  createSkeleton: () => new SkeletonNode(),

  order(node, from, children) {
    let changed = false
    for (let at = 0; at < children.length; at++) {
      const child = children[at].node!
      if (node.children[from + at] === child) continue
      node.children[from + at] = child
      changed = true
    }
    const group = node.renderGroup ?? node.parentRenderGroup
    if (changed && group) group.structureDidChange = true
  },

  setClip(node, width, height) {
    const clip = clipOf(node)
    if (width === undefined || height === undefined) {
      if (clip) node.removeEffect(clip)
    } else if (clip) {
      clip.width = width
      clip.height = height
      drawing.changed = true
    } else {
      node.addEffect(new ClipEffect(node, width, height))
    }
  },

  setGrayed(node, on) {
    if (on) node.addEffect(grayEffect)
    else node.removeEffect(grayEffect)
  },

  setBlendMode(node, mode) {
    node.blendMode = mode === 'destination-out' ? 'erase' : mode
  },

  setCached(node, on) {
    node.cacheAsTexture(on)
    if (on) cachedNodes.add(node)
    else cachedNodes.delete(node)
  },

  canvas(width, height) {
    // A new size clears the canvas and resets its context.
    canvas.width = width
    canvas.height = height
    return canvas.getContext('2d', { willReadFrequently: true })!
  },

  getReady: (node, done) => uploads.add(node, done),

  edit: input => new PageEditor(input),
}
