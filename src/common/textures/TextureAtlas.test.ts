import { expect, test } from 'vitest'
import { Texture } from '@/engine/Texture'
import { TextureAtlas } from './TextureAtlas'

const part = (name: string, more = {}) => ({ name, x: '8', y: '4', width: '20', height: '10', ...more })

test('an atlas cuts its picture into textures by name', () => {
  const sheet = new Texture({ width: 64, height: 64 }, 'sheet.png')
  const atlas = new TextureAtlas(sheet, {
    format: 'a text',
    0: part('Boom_2'),
    1: part('boom_1', { frameX: '-5', frameY: '-3', frameWidth: '30', frameHeight: '20' }),
    3: part('rock', { frameWidth: '30', frameHeight: '20' }),
    2: part('icon', { frameWidth: '0', frameHeight: '20', rotated: 'true' }),
  })
  const boom = atlas.getTexture('boom_1')!
  expect([boom.width, boom.height, boom.whole]).toEqual([30, 20, sheet])
  expect(boom.part).toMatchObject({ x: 8, y: 4, frame: { x: 5, y: 3, width: 30, height: 20 } })
  expect(atlas.getTexture('icon.png')!.part).toMatchObject({ width: 20, height: 10, frame: undefined })
  expect(atlas.getTexture('rock')!.part!.frame).toMatchObject({ x: 0, y: 0 })
  expect(atlas.getNames()).toEqual(['boom_1', 'Boom_2', 'icon', 'rock'])
  expect(atlas.getTextures('boom', [sheet])).toEqual([sheet, boom])

  atlas.removeRegion('boom_1')
  expect([atlas.getTexture('boom_1'), atlas.getTextures('boom')]).toEqual([undefined, []])
})
