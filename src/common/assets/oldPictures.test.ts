/*
 * Checks which textures `freeOldPictures` destroys as its limit shrinks, with one texture for each
 * reason to be spared: on the stage, locked, not yet drawn, or too small.
 */
import { expect, test } from 'vitest'
import { ImageSprite } from '@/engine/ImageSprite'
import { loader } from '@/engine/Loader'
import { stage } from '@/engine/Stage'
import { Texture } from '@/engine/Texture'
import { freeOldPictures } from './oldPictures'

const SIDE = 400
const BYTES = 4 * SIDE * SIDE

function picture(name: string, drawnAt?: number, side = SIDE): Texture {
  const texture = new Texture({ width: side, height: side }, name)
  if (drawnAt !== undefined) texture.uploaded = { drawnAt, free() {}, changed() {} }
  loader.keep(name, texture)
  return texture
}

// Each large picture takes 640,000 bytes, above the 524,288 worth freeing; the icon takes 400.
test('the pictures seen longest ago go until there is room, but not what lies on the stage, however hidden', () => {
  const covered = picture('covered', 1)
  const page = stage.addChild(new ImageSprite(covered.cut({ x: 0, y: 0, width: 5, height: 5 })))
  page.visible = false
  const skeleton = picture('skeleton', 1)
  skeleton.lock = true
  const [newer, oldest, older, ahead] = [
    picture('newer', 9),
    picture('oldest', 2),
    picture('older', 3),
    picture('ahead'),
  ]
  const icon = picture('icon', 0, 10)
  const isFreed = () => [covered, icon, skeleton, ahead, newer, older, oldest].map(one => one.destroyed)

  freeOldPictures(7 * BYTES)
  expect(isFreed()).not.toContain(true)
  // Six large pictures and the icon make 3,840,400 bytes. Without `oldest` 3,200,400 remain, still
  // 400 over the limit, so `older` goes too.
  freeOldPictures(5 * BYTES)
  expect(isFreed()).toEqual([false, false, false, false, false, true, true])
  freeOldPictures(0)
  expect(isFreed()).toEqual([false, false, false, false, true, true, true])
})
