import { expect, test } from 'vitest'
import { drawing } from '../drawing'
import { Texture } from '../Texture'
import { Painter } from './Painter'
import { PictureNode } from './PictureNode'
import { PlainNode } from './PlainNode'
import { type Batch, QUAD, VERTEX } from './Quads'
import { MARKS } from './shader'

test('what is taken over from the former drawing looks as if it were painted anew', () => {
  for (let tree = 0; tree < 30; tree++) changeAndCompare()
})

test('what changes in a node that has just moved is seen', () => {
  const root = new PlainNode()
  root.isRoot = true
  const unit = new PlainNode()
  const figure = new PictureNode()
  root.addChildAt(unit, 0)
  unit.addChildAt(figure, 0)
  figure.show(new Texture({ width: 9, height: 9 }), 0, 0)
  const painter = new Painter(CANVAS)
  painter.paint(root, 1)
  unit.x = 5
  figure.scaleX = 2
  painter.paint(root, 1)
  expect(look(painter)[0][0].corners.slice(3, 4)).toEqual([23])
})

test('a new picture on each of many figures leaves few batches', () => {
  const root = new PlainNode()
  root.isRoot = true
  const show = (parent: PlainNode, texture: Texture): void => {
    const node = new PictureNode()
    node.show(texture, 0, 0)
    parent.addChildAt(node, parent.children.length)
  }
  const textures = [600, 700, 800, 900, 1000].map(size => new Texture({ width: size, height: 10 }))
  const ice = textures.pop()!
  for (const texture of textures) show(root, texture)
  const figures = Array.from({ length: 20 }, () => {
    const figure = new PlainNode()
    root.addChildAt(figure, root.children.length)
    show(figure, textures[0])
    return figure
  })
  const painter = new Painter(CANVAS)
  painter.paint(root, 1)
  for (const figure of figures) show(figure, ice)
  painter.paint(root, 1)
  expect(painter.quads.batches.length).toBeLessThan(5)
})

function changeAndCompare(): void {
  const textures = [9, 20, 600, 700, 800, 900, 1000].map(size => new Texture({ width: size, height: 10 }))
  const root = new PlainNode()
  root.isRoot = true
  const nodes: PlainNode[] = []
  const add = (): void => {
    const node = chance(2) ? new PictureNode() : new PlainNode()
    if (node instanceof PictureNode) node.show(oneOf(textures), 0, 0)
    const parent = oneOf([root, ...nodes])
    parent.addChildAt(node, chance(parent.children.length + 1))
    nodes.push(node)
  }
  const changes: ((node: PlainNode) => unknown)[] = [
    node => (node.x = chance(9)),
    node => (node.scaleY = 1 + chance(3)),
    node => node.turn(30 * chance(4)),
    node => node.pivot(chance(2), 0),
    node => (node.alpha = oneOf([1, 1, 1, 1, 0.5, 0])),
    node => (node.visible = !!chance(6)),
    node => node.dye(oneOf(['#ffffff', '#ff8000'])),
    node => dress(node, { grayed: !chance(3) }),
    node => dress(node, { blending: oneOf([undefined, undefined, 'add']) }),
    node => dress(node, { clip: oneOf([undefined, undefined, { width: 50, height: 90 }]) }),
    node => dress(node, { apart: !chance(3) }),
    node => node instanceof PictureNode && node.show(oneOf(textures), chance(9), 0),
    ({ parent }) =>
      parent!.arrange(
        0,
        parent!.children.toReversed().map(node => ({ node })),
      ),
    node => {
      const parent = oneOf([root, ...nodes])
      if (!isIn(parent, node)) parent.addChildAt(node, 0)
    },
    add,
  ]
  for (let count = 0; count < 30; count++) add()
  for (let count = 0; count < 100; count++) oneOf(changes)(oneOf(nodes))

  const painter = new Painter(CANVAS)
  painter.paint(root, 1)
  let before = look(painter)
  for (let round = 0; round < 20; round++) {
    for (let drawn = 0; drawn < 3; drawn++) {
      drawing.changed = false
      for (let count = chance(4); count; count--) oneOf(changes)(oneOf(nodes))
      painter.paint(root, 1)
      const now = look(painter)
      if (!drawing.changed) expect(now, `unnoticed in round ${round}`).toEqual(before)
      before = now
    }
    drawing.isStale = true
    painter.paint(root, 1)
    expect(before, `round ${round}`).toEqual(look(painter))
  }
}

/** So few pictures at once that they run out now and then. */
const CANVAS = { screen: { width: 300, height: 500 }, resolution: 2, mostPictures: 4 }

let state = 1
/** From 0 up to below `sides`, the same in each run. */
function chance(sides: number): number {
  state = (state * 48271) % 0x7fffffff
  return state % sides
}
const oneOf = <T>(list: readonly T[]): T => list[chance(list.length)]

function dress(node: PlainNode, looks: Partial<PlainNode>): void {
  Object.assign(node, looks)
  node.changed()
}

const isIn = (node: PlainNode | undefined, other: PlainNode): boolean =>
  !!node && (node === other || isIn(node.parent, other))

/** In the order in which they were first drawn. */
const pictures = new Map<unknown, number>()

function numberOf(picture: unknown): number {
  if (!pictures.has(picture)) pictures.set(picture, pictures.size)
  return pictures.get(picture)!
}

/** All quads as they are seen, in whatever batches they come. */
function look({ quads, layers }: Painter) {
  const { floats, words } = quads
  const layerOf = new Map(layers.map(({ drawable }, at) => [drawable.texture, `layer ${at}`]))
  const quadsOf = ({ first, count, blending, clip, units }: Batch) =>
    Array.from({ length: count }, (_, at) => {
      const from = (first + at) * QUAD
      const marks = words[from + 3]
      const picture = units[(marks & MARKS) + ((marks >>> 16) & MARKS) * (MARKS + 1)]
      const cornerOf = (vertex: number) => [
        ...Array.from(floats.slice(vertex, vertex + 2), value => Math.round(value * 1000) / 1000 || 0),
        words[vertex + 2],
      ]
      return {
        blending,
        clip,
        picture: layerOf.get(picture) ?? numberOf(picture),
        looks: words[from + 4] & MARKS,
        color: words[from + 5],
        corners: [0, 1, 2, 3].flatMap(corner => cornerOf(from + corner * VERTEX)),
      }
    })
  return [quads, ...layers].map(({ batches }) => batches.flatMap(quadsOf))
}
