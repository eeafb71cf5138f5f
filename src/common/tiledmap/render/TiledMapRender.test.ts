/*
 * Draws a small map and compares the sprites' places, scales and pivots, then clears it and draws
 * it again to see that pooled renders and sprites come back. Both tests share one parsed map and
 * the static table of handlers.
 */
import { beforeAll, expect, test } from 'vitest'
import { AssetControl } from '@/common/assets/AssetControl'
import { Sprite } from '@/engine/Sprite'
import { Texture } from '@/engine/Texture'
import { documentOf, picturesOf } from '../../../../tools/maps/document'
import { smallMap } from '../../../../tools/maps/fixture'
import { TiledMap } from '../data/TiledMap'
import { TiledMapRender } from './TiledMapRender'

const map = new TiledMap(documentOf(smallMap))

beforeAll(() => {
  for (const { file, width, height } of picturesOf(smallMap))
    AssetControl.getInstance().addTexture(file, 2, new Texture({ width, height }, file))
})

/**
 * Picks only what placing an object sets; whole sprites would bring their parents and children
 * into the comparison.
 */
const lookOf = ({ x, y, scaleX, scaleY, pivotX, zOrder }: Sprite) => ({
  x,
  y,
  scaleX,
  scaleY,
  pivotX,
  zOrder,
})

test('tiles stand on their cells, objects fill their boxes, and pictures lie in the corner', () => {
  const render = new TiledMapRender()
  render.resetTiledMap(map)
  const [wood, things, clouds] = render.getLayerRenders()
  expect(render.children).toEqual([wood, things, clouds])
  expect(wood.children.map(({ x, y }) => [x, y])).toEqual([
    [0, 16],
    [128, 16],
  ])
  // Nobody makes what stands on the tower's place, and the line is no tile.
  expect(things.children.map(lookOf)).toEqual([
    { x: 20, y: 250, scaleX: 2, scaleY: 2, pivotX: 0, zOrder: 300 },
    { x: 70, y: 250, scaleX: -1, scaleY: 2, pivotX: 50, zOrder: 300 },
  ])
  expect(clouds.children.map(lookOf)).toMatchObject([{ x: 0, y: 0 }])
})

// Handlers are static and stay registered, so this test has to come after the one that expects
// nothing on the tower's place.
test('who registers for a tile makes its objects and takes them back; all else is used again', () => {
  const [tower, back]: [Sprite, Sprite[]] = [new Sprite(), []]
  TiledMapRender.setTiledObjectCreateHandler('tower_position', (_, { name }) => (name === '7' ? tower : null))
  TiledMapRender.setTiledObjectCreateHandler('tower_position_destroy', shown => back.push(shown))
  const render = new TiledMapRender()
  render.resetTiledMap(map)
  // Copied, because `clearAllLayers` empties the very array that `getLayerRenders` returns.
  const layers = [...render.getLayerRenders()]
  const sprites = layers.flatMap(layer => layer.children)
  expect(sprites).toContain(tower)
  render.clearAllLayers()
  expect([back, render.numChildren, tower.parent, render.getLayerRenders()]).toEqual([
    [tower],
    0,
    undefined,
    [],
  ])
  render.resetTiledMap(map)
  // Compared as sets: the pools owe the same instances, not the same order.
  expect(new Set(render.getLayerRenders())).toEqual(new Set(layers))
  expect(new Set(render.getLayerRenders().flatMap(layer => layer.children))).toEqual(new Set(sprites))
  // The sprite used here may be the one that was mirrored before. Placing sets no pivot on an
  // unmirrored object, so 50 would remain unless the reset had put back 0.
  expect(lookOf(render.getLayerRenders()[1].children[0])).toMatchObject({ scaleX: 2, pivotX: 0 })
})
