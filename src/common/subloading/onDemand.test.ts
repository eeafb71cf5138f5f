import { expect, test, vi } from 'vitest'
import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import { labels, say } from '@/common/opening/openingTexts'
import { browser } from '@/engine/browser'
import { WHEN_IDLE } from '@/engine/Loader'
import { TestTime } from '@/engine/node/TestTime'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import type { TextSprite } from '@/engine/TextSprite'
import { takeErrors } from '../../../tests/errors'
import { onDemand, scriptsUnderWay } from './onDemand'
import { PanelSubloadingControl } from './PanelSubloadingControl'

const arrival = (): Promise<void> => vi.waitFor(() => expect(scriptsUnderWay.size).toBe(0))

test('a script is fetched once, serves the last tap of the wait, and later ones at once', async () => {
  const load = vi.fn(async () => ({ name: 'mail' }))
  const withScript = onDemand(load)
  const heard: string[] = []
  withScript(() => heard.push('first'))
  withScript(({ name }) => heard.push(name))
  await arrival()
  withScript(() => heard.push('later'))
  expect(heard).toEqual(['mail', 'later'])
  expect(load).toHaveBeenCalledOnce()
})

test('what most players open is there before they tap it, and asks for nothing where every byte counts', async () => {
  const fetchAhead = vi.spyOn(AssetControl.getInstance(), 'fetchAhead').mockReturnValue()
  const load = vi.fn(async () => ({ name: 'tasks' }))
  const files = [{ assetName: 'gui/game_task.fui', assetType: AssetType.package }]
  const pictures = [{ assetName: 'task.png', assetType: AssetType.picture }]
  const scene = { getSubloadlist: () => files, onloadComplete() {} }
  const panel = { scene, firstFiles: () => pictures }
  const withScript = onDemand(load)
  withScript.whenIdle(() => panel)
  expect(load).not.toHaveBeenCalled()
  Object.assign(browser, { savesData: false })
  withScript.whenIdle(() => panel)
  await vi.waitFor(() => expect(fetchAhead).toHaveBeenCalledWith([...files, ...pictures], WHEN_IDLE))
  const use = vi.fn()
  withScript(use)
  expect(use).toHaveBeenCalledOnce()
})

test('nothing opens after all panels were closed during the wait', async () => {
  const use = vi.fn()
  onDemand(async () => ({}))(use)
  PanelSubloadingControl.getInstance().stop()
  await arrival()
  expect(use).not.toHaveBeenCalled()
})

test('a script that does not come is tried again, and the player hears of it until it is there', async () => {
  const time = new TestTime()
  const use = vi.fn()
  const load = vi.fn(async () => ({})).mockRejectedValueOnce(new Error('no network'))
  onDemand(load)(use)
  await arrival()
  const box = stage.getChildByName('btn_again')
  expect(box).toBeDefined()
  time.pass(3000)
  await vi.waitFor(() => expect(use).toHaveBeenCalledOnce())
  expect(stage.getChildByName('btn_again')).toBeUndefined()
  expect(takeErrors()).toEqual([expect.stringContaining('no network')])
})

test('a script that is gone since an update has the player get the new version', async () => {
  vi.spyOn(browser, 'isOutdated').mockResolvedValue(true)
  const reload = vi.spyOn(browser, 'reload').mockReturnValue()
  onDemand(() => Promise.reject(new Error('gone')))(() => {})
  await arrival()
  const box = stage.getChildByName('btn_again') as Sprite
  const text = () => (box.getChildByName('txt_failed') as TextSprite).text
  await vi.waitFor(() => expect(text()).toBe(say(labels.newVersion)))
  expect(reload).not.toHaveBeenCalled()
  box.event('click')
  expect(reload).toHaveBeenCalledOnce()
  expect(takeErrors()).toEqual([expect.stringContaining('gone')])
})
