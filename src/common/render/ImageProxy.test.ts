import { expect, test } from 'vitest'
import { AssetControl } from '@/common/assets/AssetControl'
import { Sprite } from '@/engine/Sprite'
import { Texture } from '@/engine/Texture'
import { ImageProxy } from './ImageProxy'

test('a picture has the size of its texture, and none without one', () => {
  const rock = new Texture({ width: 64, height: 48 }, 'rock')
  AssetControl.getInstance().addTexture('map/rock.png', 2, rock)
  const image = ImageProxy.pool.getObj()
  expect(image.reset('map/rock.png')).toBe(rock)
  expect([image.getWidth(), image.getHeight()]).toEqual([64, 48])
  expect(image.reset('map/nothing.png')).toBeUndefined()
  expect([image.getWidth(), image.getHeight()]).toEqual([0, 0])

  image.pos(3, 4).pivot(5, 6).scale(7).alpha = 0.5
  image.zOrder = image.rotation = 8
  new Sprite().addChild(image)
  ImageProxy.pool.putObj(image)
  expect(ImageProxy.pool.getObj()).toBe(image)
  const first = { x: 0, y: 0, pivotX: 0, scaleX: 1, alpha: 1, zOrder: 0, rotation: 0, parent: undefined }
  expect(image).toMatchObject(first)
})
