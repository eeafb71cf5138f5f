import { deflateSync } from 'fflate'
import { beforeAll, expect, test } from 'vitest'
import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import { XMLControl } from '@/common/configs/XMLControl'
import type { ImageSprite } from '@/engine/ImageSprite'
import { loader } from '@/engine/Loader'
import { TestTime } from '@/engine/node/TestTime'
import { Texture } from '@/engine/Texture'
import { ItemExpressionTableData } from '@/staticdata/fashion'
import { CSVAnimationData } from '@/staticdata/looks'
import { UIObject } from '@/uikit/UIObject'
import { rows } from '../../../content/rows'
import { useTables } from '../../../tools/tables/fixture'
import { packEntries } from '../../../tools/tables/pack'
import { AnimationSprite } from './AnimationSprite'
import { ExpressionPlayer } from './ExpressionPlayer'

const time = new TestTime()
loader.fetcher = {
  bytes: async url => (url.includes('late') ? new ArrayBuffer(1) : undefined),
  image: async () => ({ width: 64, height: 16 }),
  sound: async data => data,
}

beforeAll(() => {
  const animations = {
    smile: { name: 'smile', delay: 0.1, scale: 0.5, spriteFrames: ['a', 'b'], alphas: [1, 0.5] },
  }
  const regions = ['a', 'b'].map((name, at) => ({ name, x: `${at * 20}`, y: '0', width: '20', height: '10' }))
  const config = packEntries({ faces: { plists: ['faces.plist'], animations }, 'faces.plist': regions })
  const assets = AssetControl.getInstance()
  assets.addArrayBuffer('cfg/config.data', deflateSync(config).buffer as ArrayBuffer)
  XMLControl.getInstance().parse()
  assets.addTexture('faces.png', AssetType.picture, new Texture({ width: 64, height: 16 }))
  const row = { animationName: 'smile', animationXml: 'faces', anchorX: 0.5, anchorY: 1 }
  useTables(
    rows(CSVAnimationData, [
      { ...row, id: 1, animationTexture: 'faces.png' },
      { ...row, id: 2, animationTexture: 'late.png', loop: 1 },
      { ...row, id: 3, animationTexture: 'lost.png' },
    ]),
    rows(ItemExpressionTableData, [{ id: 7, animationId: 1 }]),
  )
})

const picture = (of: AnimationSprite): ImageSprite => of.getChildAt(0) as ImageSprite
const shown = (of: AnimationSprite): number | undefined => picture(of).texture?.part?.x

test('frames follow each other by the tick, as often as asked, around the anchor', () => {
  const smile = new AnimationSprite().reset(1).loop(2)
  const ends: unknown[] = []
  smile.addOnAnimationComplete({ onAnimationComplete: ended => ends.push(ended) })
  const { pivotX, pivotY, scaleX } = picture(smile)
  expect([shown(smile), pivotX, pivotY, scaleX]).toEqual([0, 10, 10, 0.5])
  const frames = [110, 110, 110, 110].map(ms => {
    smile.refresh(ms)
    return [shown(smile), picture(smile).alpha, ends.length]
  })
  expect(frames).toEqual([
    [20, 0.5, 0],
    [0, 1, 0],
    [20, 0.5, 0],
    [20, 0.5, 1],
  ])
  smile.refresh(1000)
  expect(ends).toEqual([smile])
})

test('an animation waits for its sheet; one that lacks it, or stands in no table, still ends', async () => {
  const all = [2, 3, 404].map(id => new AnimationSprite().reset(id))
  let ends = 0
  for (const one of all) one.addOnAnimationComplete({ onAnimationComplete: () => ends++ })
  const pass = (): void => all.forEach(one => void one.refresh(250))
  pass()
  expect([shown(all[0]), ends]).toEqual([undefined, 1])
  await new Promise(come => setTimeout(come))
  pass()
  expect([shown(all[0]), ends]).toEqual([0, 2])
})

test('an expression plays over one cell at a time and leaves it as it was', () => {
  const [cell, other] = [new UIObject().setSize(80, 80), new UIObject()]
  const player = ExpressionPlayer.getInstance()
  const smile = ItemExpressionTableData.getData(7)!
  for (const one of [cell, other]) player.playAnimationSprite(one, smile)
  const { children } = cell.displayObject
  expect([children[0].x, other.displayObject.numChildren, player.isPlaying(7)]).toEqual([40, 0, true])
  time.pass(300)
  expect([children.length, player.isPlaying(7)]).toEqual([0, false])
})
