import { beforeEach, expect, test, vi } from 'vitest'
import { loader } from '@/engine/Loader'
import { TestTime } from '@/engine/node/TestTime'
import type { SkeletonFile } from '@/engine/skeletonFormat'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { CSVBoneTableData } from '@/staticdata/looks'
import type { Component } from '@/uikit/Component'
import { child, fixture, fixturePackage } from '@/uikit/fixture'
import { objectFactory } from '@/uikit/objectFactory'
import { LogUtils } from '@/utils/LogUtils'
import { rows } from '../../../content/rows'
import { useTables } from '../../../tools/tables/fixture'
import { BoneBase, PlayMode } from './BoneBase'
import { BoneLoadControl, BoneType } from './BoneLoadControl'
import { ItemBoneBase } from './ItemBoneBase'

const time = new TestTime()
const file: SkeletonFile = {
  scale: 1,
  bones: [{ name: 'body', x: 0, y: 0 }],
  slots: [],
  points: { tip: { bone: 0, x: 5, y: 0 } },
  animations: { walk: { length: 300 }, jump: { length: 100 } },
}

/** Files that are asked for and not yet answered. */
let asked: Record<string, (found: boolean) => void>
loader.fetcher = {
  bytes: url =>
    url.endsWith('.png')
      ? Promise.resolve(new ArrayBuffer(1))
      : new Promise(answer => {
          asked[url] = found =>
            answer(found ? new TextEncoder().encode(JSON.stringify(file)).buffer : undefined)
        }),
  image: async () => ({ width: 1, height: 1 }),
  sound: async data => data,
}
const answer = async (name: string, found = true): Promise<void> => {
  asked[`resource/${name}.json`](found)
  await new Promise(done => setTimeout(done))
}

const bones = BoneLoadControl.getInstance()
beforeEach(() => {
  asked = {}
  vi.spyOn(LogUtils, 'error').mockReturnValue()
  bones.reset()
  for (const type of Object.values(BoneType)) bones.clearBone(type)
})

test('skeletons come side by side, are told in the order of asking and load once; what is there is told at once', async () => {
  const told: string[] = []
  for (const name of ['a', 'b', 'a', 'c']) bones.loadBone(`${name}.json#walk`, () => told.push(name))
  expect(Object.keys(asked)).toEqual(['a', 'b', 'c'].map(name => `resource/${name}.json`))
  await answer('b')
  expect(told).toEqual([])
  await answer('a')
  await answer('c')
  expect(told).toEqual(['a', 'b', 'a', 'c'])
  bones.loadBone('c.json', () => told.push('again'))
  expect(told.at(-1)).toBe('again')
})

test.each([
  ['there is none', () => answer('lost', false)],
  ['it never comes', () => time.pass(30_000, 30_000)],
])('nobody waits for ever behind a skeleton: %s', async (_, end) => {
  const told: unknown[] = []
  bones.loadBone('lost.json', () => told.push(bones.getTempletByUrl('lost.json')))
  bones.loadBone('next.json', () => told.push('next'))
  await end()
  expect(told).toEqual([undefined])
  await answer('next')
  expect(told).toEqual([undefined, 'next'])
})

test('the skeletons of the battle go with it; a relogin forgets who waits, but not what comes', async () => {
  const told: string[] = []
  bones.loadBone('home.json')
  await answer('home')
  bones.loadBone('battle.json', undefined, BoneType.battle)
  await answer('battle')
  bones.clearBone(BoneType.battle)
  expect(['home.json', 'battle.json'].map(path => bones.hasBone(path))).toEqual([true, false])

  bones.loadBone('late.json', () => told.push('late'))
  GameStateControl.getInstance().clearWhenResetGameToLogin()
  bones.loadBone('new.json', () => told.push('new'))
  await answer('late')
  expect([told, bones.hasBone('late.json')]).toEqual([[], true])
  await answer('new')
  expect(told).toEqual(['new'])
})

const table = rows(CSVBoneTableData, [
  { id: 1, skUrl: 'hero.json#walk' },
  { id: 2, skUrl: 'hero.json#jump/left' },
  { id: 3, skUrl: 'missing.json' },
])

/** A view with a place for a skeleton, whose own animation is number 1. */
function viewWithBone(): { view: Component; item: ItemBoneBase } {
  useTables(table)
  const children = [child('graph', 'bone', { place: [50, 50, 1, 1] })]
  const url = `ui://${fixturePackage({ Bone: { children } })}Bone`
  objectFactory.bindClass(url, ItemBoneBase)
  const view = fixture({
    children: [child('component', 'item', { of: url, data: '1', place: [0, 0, 100, 100] })],
  })
  return { view, item: view.m_item }
}

const shown = ({ m_bone }: ItemBoneBase): BoneBase => m_bone.displayObject.getChildAt(0) as BoneBase

test('a placed skeleton plays its own animation while its screen is open', async () => {
  const { view, item } = viewWithBone()
  await answer('hero')
  const bone = shown(item)
  expect([bone.animationId, bone.x, bone.y]).toEqual([1, 0, 0])
  time.pass(200)
  item.update(1)
  ItemBoneBase.recoverOnHide(view)
  expect([shown(item), bone.animationId, BoneBase.pool.classList.includes(bone)]).toEqual([
    undefined,
    0,
    true,
  ])
  ItemBoneBase.enableOnShow(view)
  expect(shown(item).animationId).toBe(1)
})

test.each([
  ['ends', 2, ['loaded', 'stopped']],
  ['is not in the table', 4, ['stopped']],
  ['has no file', 3, ['stopped']],
])('who waits for an animation that %s hears of it once', async (_, id, events) => {
  const { item } = viewWithBone()
  await answer('hero')
  const heard: string[] = []
  item.update(
    id,
    true,
    () => heard.push('stopped'),
    () => heard.push('loaded'),
  )
  if (id === 3) await answer('missing', false)
  time.pass(1000)
  expect(heard).toEqual(events)
})

test('an animation that came too late for its view is shown when the view asks again', async () => {
  const { item } = viewWithBone()
  const loaded = vi.fn()
  item.update(2, true, undefined, loaded)
  const { parent } = item
  item.removeFromParent()
  await answer('hero')
  expect([shown(item), loaded.mock.calls.length]).toEqual([undefined, 0])
  parent!.addChild(item)
  item.update(2)
  expect(shown(item).animationId).toBe(2)
})

test('a bone faces the side that the table says, and only its last wish counts', async () => {
  useTables(table)
  const bone = new BoneBase()
  const ready = vi.fn()
  bone.reset(1, ready)
  bone.reset(2, ready)
  await answer('hero')
  expect([ready.mock.calls.length, bone.point('tip').x]).toEqual([1, -5])
  bone.reset(1, ready, PlayMode.endless)
  expect([ready.mock.calls.length, bone.point('tip').x]).toEqual([2, 5])
})
