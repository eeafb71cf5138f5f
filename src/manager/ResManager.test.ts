/*
 * Checks which textures survive a clean-up, on a clock that the tests move themselves. Reading a
 * freed texture's `picture` reloads it, and the manager notes that as use while its window is
 * open.
 */
import { beforeEach, expect, test } from 'vitest'
import { loader } from '@/engine/Loader'
import { TestTime } from '@/engine/node/TestTime'
import { Texture } from '@/engine/Texture'
import { ResManager } from './ResManager'

const time = new TestTime()
const picture = { width: 8, height: 8 }
const texture = (name: string): Texture => {
  const made = new Texture(picture, `resource/${name}`)
  loader.keep(made.url, made)
  return made
}

let manager: ResManager
beforeEach(() => {
  // Must come before reset, which wraps the function it finds here; setting it anew also drops the
  // previous manager's wrapper.
  Texture.reload = one => one.restore(picture)
  ResManager.isResClear = () => true
  manager = new ResManager()
  manager.reset()
})

test('switched off, all textures stay', () => {
  ResManager.isResClear = () => false
  const one = texture('off.png')
  manager.clearGameRes()
  manager.clearTexture2D()
  time.pass(300)
  expect(one.destroyed).toBe(false)
})

test('a clean-up frees what is neither locked nor in use, and waits five seconds for the next', () => {
  const [old, used, locked, skeleton] = ['old', 'used', 'locked', 'skeleton'].map(texture)
  skeleton.lock = true
  manager.setCachUrl('locked')
  manager.subloadingClear()
  time.pass(1000)
  expect(old.destroyed).toBe(false)

  time.pass(4000)
  // Freed by hand, so that the read after subloadingClear is a real reload and counts as use.
  used.destroy()
  manager.subloadingClear()
  expect(used.picture).toBe(picture)
  time.pass(200)
  expect([old, used, locked, skeleton].map(one => one.destroyed)).toEqual([true, false, false, false])
  // Does nothing, as the five seconds have begun again; a second clean-up would free `used`, whose
  // window is closed.
  manager.subloadingClear()
  time.pass(300)
  expect(used.destroyed).toBe(false)
})

test('what comes back while the game says so is kept for good', () => {
  const [kept, late] = ['kept', 'late'].map(texture)
  for (const one of [kept, late]) one.destroy()
  manager.saveCurRes(200)
  expect(kept.picture).toBe(picture)
  time.pass(200)
  // The 200 ms are over and no window is open, so this reload isn't noted.
  expect(late.picture).toBe(picture)
  manager.clearGameRes()
  time.pass(200)
  expect([kept, late].map(one => one.destroyed)).toEqual([false, true])
})
