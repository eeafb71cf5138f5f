import { expect, test, vi } from 'vitest'
import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import { VOSubloadItem } from '@/common/assets/VOSubloadItem'
import { loader } from '@/engine/Loader'
import { TestTime } from '@/engine/node/TestTime'
import { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { HintControl } from '@/modules/hint/HintControl'
import { Component } from '@/uikit/Component'
import { UIObject } from '@/uikit/UIObject'
import { UIPackage } from '@/uikit/UIPackage'
import { LogUtils } from '@/utils/LogUtils'
import { GameSubloadingProtocolControl } from './GameSubloadingProtocolControl'
import type { ISubloading } from './ISubloading'
import { PanelSubloadingControl } from './PanelSubloadingControl'

const bytes = (text: string): ArrayBuffer => new TextEncoder().encode(text).buffer
const files: Record<string, string> = {}
loader.fetcher = {
  bytes: async url => (files[url] === undefined ? undefined : bytes(files[url])),
  image: async () => ({ width: 1, height: 1 }),
  sound: async data => data,
}
const come = (): Promise<unknown> => new Promise(done => setTimeout(done))

test('a panel opens without a lost picture but not without its package; at once when all is there', async () => {
  vi.spyOn(LogUtils, 'error').mockReturnValue()
  const panels = new PanelSubloadingControl()
  let opened = 0
  const mall = {
    getSubloadlist: () => [
      VOSubloadItem.create('gui/test_mall.fui', AssetType.package),
      VOSubloadItem.create('gui/lost.png', AssetType.atlas),
    ],
    onloadComplete: () => opened++,
  }
  const hint = vi.spyOn(HintControl.getInstance(), 'hint').mockReturnValue()
  panels.start(mall)
  await come()
  expect(opened).toBe(0)
  expect(hint).toHaveBeenCalledOnce()

  files['resource/gui/test_mall.fui'] = JSON.stringify({ id: 'testmall', name: 'test_mall', components: {} })
  panels.start(mall)
  // An impatient player taps again.
  panels.start(mall)
  await come()
  expect([opened, UIPackage.hasPackage('test_mall')]).toEqual([1, true])

  AssetControl.getInstance().addArrayBuffer('gui/lost.png', bytes(''))
  panels.start(mall)
  expect(opened).toBe(2)
})

test('a panel that takes long shows that it is on its way, until the last one is there', async () => {
  const time = new TestTime()
  const panels = new PanelSubloadingControl()
  const isShown = (): boolean => !!stage.getChildByName('panel_wait')
  const [slow, slower] = ['slow.png', 'slower.png'].map(name => ({
    getSubloadlist: () => [VOSubloadItem.create(name, AssetType.atlas)],
    onloadComplete: () => {},
  }))
  panels.start(slow)
  time.pass(300)
  panels.start(slower)
  expect(isShown()).toBe(false)
  time.pass(500)
  panels.stop(slow)
  expect(isShown()).toBe(true)
  await come()
  time.pass(20)
  expect(isShown()).toBe(false)
})

test('what the player has not asked for comes without a sign, and hides none', () => {
  const time = new TestTime()
  const panels = new PanelSubloadingControl()
  const isShown = (): boolean => !!stage.getChildByName('panel_wait')
  const [popUp, panel] = [{ isUnasked: true }, {}]
  panels.begin(popUp)
  time.pass(1000)
  expect(isShown()).toBe(false)
  panels.begin(panel)
  time.pass(1000)
  expect(isShown()).toBe(true)
  panels.end(panel)
  time.pass(20)
  expect([isShown(), panels.end(popUp)]).toEqual([false, true])
})

test('a panel whose code is there and that still waits for its files goes on showing so', () => {
  const time = new TestTime()
  const panels = new PanelSubloadingControl()
  const isShown = (): boolean => !!stage.getChildByName('panel_wait')
  const [code, files] = [{}, {}]
  panels.begin(code)
  time.pass(400)
  panels.end(code)
  panels.begin(files)
  time.pass(250)
  expect(isShown()).toBe(true)
  panels.end(files)
  panels.begin(code)
  time.pass(20)
  expect(isShown()).toBe(true)
  panels.end(code)
  time.pass(20)
  expect(isShown()).toBe(false)
})

test('whoever goes to another tab gives up a page that still loads, but no rewards', async () => {
  const panels = new PanelSubloadingControl()
  const opened: string[] = []
  const batch = (name: string, lasts: boolean): ISubloading => ({
    getSubloadlist: () => [VOSubloadItem.create(`${name}.png`, AssetType.atlas)],
    onloadComplete: () => opened.push(name),
    lasts,
  })
  panels.start(batch('page', false))
  panels.start(batch('rewards', true))
  panels.stopPages()
  await come()
  expect(opened).toEqual(['rewards'])
})

const panels = new PanelSubloadingControl()
const replies = GameSubloadingProtocolControl.getInstance()
test.each([
  ['a panel', () => panels.begin(panels), () => panels.end(panels)],
  ['a reply', () => replies.show(), () => replies.hide()],
])('whoever waits for %s and taps again as it comes taps nothing that it brings', (_, begin, end) => {
  const time = new TestTime()
  const put = (click: () => void): Sprite => {
    const thing = stage.addChild(new Sprite()).size(100, 100)
    thing.on('click', thing, click)
    return thing
  }
  const tap = (): void => {
    stage.pointer.down(50, 50)
    stage.pointer.up(50, 50)
  }
  const buy = vi.fn()
  const button = put(begin)
  tap()
  time.pass(1500)
  end()
  const offer = put(buy)
  time.pass(150)
  tap()
  expect(buy).not.toHaveBeenCalled()
  time.pass(600)
  tap()
  expect(buy).toHaveBeenCalledOnce()
  for (const thing of [button, offer]) thing.destroy()
})

test('what was tapped goes pale meanwhile: a row with all in it, but never a whole page', () => {
  const time = new TestTime()
  const [page, row, picture, count] = [new Component(), new Component(), new UIObject(), new UIObject()]
  page.setSize(stage.width, stage.height)
  row.addChild(picture)
  for (const part of [row, count]) page.addChild(part)
  const paleAfterTap = (thing: UIObject) => {
    const panels = new PanelSubloadingControl()
    stage.pointer.clicked = thing.displayObject
    panels.begin(panels)
    stage.pointer.clicked = undefined
    time.pass(300)
    const pale = [page, row, picture, count].filter(({ displayObject }) => displayObject.alpha < 1)
    panels.end(panels)
    time.pass(20)
    return pale
  }
  expect([picture, count, page].map(paleAfterTap)).toEqual([[row], [count], []])
  expect(count.displayObject.alpha).toBe(1)
})
