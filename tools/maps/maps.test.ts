import { expect, test } from 'vitest'
import { TiledMap } from '@/common/tiledmap/data/TiledMap'
import type { TiledObject } from '@/common/tiledmap/data/TiledObject'
import { documentOf } from './document'
import { maps } from './entries'

const ofCamp = (objects: readonly TiledObject[], camp: number): TiledObject[] =>
  objects.filter(object => object.properties.get('camp') === String(camp))

const { keep, trial, ...apart } = maps

test('the halves of the keep mirror each other, and its ways end side by side', () => {
  const layers = new TiledMap(documentOf(keep)).layers.getObjectLayers()
  const objectsOf = (type: string) => layers.find(layer => layer.properties.get('type') === type)!.objects
  const [mine, other] = [objectsOf('myTowers'), objectsOf('otherTowers')]
  const [near, far] = objectsOf('paths').map(path => path.points!)
  expect(new Set(mine.map(({ x, y }, i) => `${x - other[i].x} ${y + other[i].y}`)).size).toBe(1)
  expect(new Set(near.map(({ x, y }, i) => `${x - far[i].x} ${y + far[i].y}`)).size).toBe(1)
  expect(near.at(-1)!.y - far.at(-1)!.y).toBeLessThan(30)
})

test('the trial has the own board with its way, and no other', () => {
  const layers = new TiledMap(documentOf(trial)).layers.getObjectLayers()
  const countOf = (type: string) =>
    layers.find(layer => layer.properties.get('type') === type)!.objects.length
  expect(['myTowers', 'paths', 'otherTowers'].map(countOf)).toEqual([15, 1, 0])
})

/** Both players compute the same battle, each with the own board below: only then does it come out the same. */
test.each(Object.entries(apart))('%s has two boards that are alike to the point', (_, source) => {
  const map = new TiledMap(documentOf(source))
  const layers = map.layers.getObjectLayers()
  const objectsOf = (type: string) =>
    layers.flatMap(layer => (layer.properties.get('type') === type ? layer.objects : []))
  const [mine, other] = [objectsOf('myTowers'), objectsOf('otherTowers')]
  expect(mine.map(square => square.name)).toEqual(Array.from({ length: 15 }, (_, i) => String(i + 1)))

  const between = mine[0].y - other[0].y
  const place = ({ name, x, y, width, height, points }: TiledObject, down: number) => [
    name,
    x,
    y + down,
    width,
    height,
    points,
  ]
  expect(other.map(square => place(square, between))).toEqual(mine.map(square => place(square, 0)))
  for (const type of ['paths', 'player_avatar']) {
    const [[my], [their]] = [1, 2].map(camp => ofCamp(objectsOf(type), camp))
    expect(place(their, between)).toEqual(place(my, 0))
  }
  const [path] = objectsOf('paths')
  expect(path.points!.flatMap(({ x, y }) => [x, y]).every(Number.isInteger)).toBe(true)
})
