import { expect, test, vi } from 'vitest'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { loader } from '@/engine/Loader'
import { UIPackage } from '@/uikit/UIPackage'
import { GuideLoadResourceControl } from './GuideLoadResourceControl'

test('the views of the guide are there although the wait for them was given up', async () => {
  loader.fetcher = {
    bytes: async url =>
      new TextEncoder().encode(JSON.stringify({ id: url, name: url, components: {} })).buffer,
    image: async () => ({ width: 1, height: 1 }),
    sound: async data => data,
  }
  const views = GuideLoadResourceControl.getInstance()
  const told = vi.fn()
  expect(views.start(told)).toBe(false)
  PanelSubloadingControl.getInstance().stop()
  await new Promise(done => setTimeout(done))
  expect([views.start(told), UIPackage.hasPackage('resource/gui/game_guide.fui')]).toEqual([true, true])
  expect(told).not.toHaveBeenCalled()
})
