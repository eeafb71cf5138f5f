import { expect, test, vi } from 'vitest'
import { browser } from '@/engine/browser'
import { TestTime } from '@/engine/node/TestTime'
import { stage } from '@/engine/Stage'
import { GameConfig } from '@/globals/GameConfig'
import { UI_ViewRotateTip } from '@/guicode/viewuicode/basic_component'
import { fixture } from '@/uikit/fixture'
import { RotateTipControl } from './RotateTipControl'

test('the tip covers the stage while the device lies on its side, not while a keyboard covers half of it', () => {
  const time = new TestTime()
  const width = vi.spyOn(browser, 'clientWidth', 'get').mockReturnValue(1136)
  const height = vi.spyOn(browser, 'clientHeight', 'get').mockReturnValue(640)
  stage.fit()
  const view = fixture({ size: [640, 1136], children: [] }) as any
  view.m_txt_notice = {}
  vi.spyOn(UI_ViewRotateTip, 'createInstance').mockReturnValue(view)

  const control = RotateTipControl.getInstance()
  control.addRotateListener()
  time.pass(200)
  expect(stage.numChildren).toBe(0)

  GameConfig.isShowRotateTip = true
  control.addRotateListener()
  time.pass(100)
  expect([stage.numChildren, view.width]).toEqual([1, stage.width])
  width.mockReturnValue(400)
  time.pass(100)
  expect(stage.numChildren).toBe(0)
  height.mockReturnValue(340)
  time.pass(100)
  expect(stage.numChildren).toBe(0)

  // Opened beside another app: it has never seen the whole screen.
  width.mockReturnValue(380)
  time.pass(100)
  expect(stage.numChildren).toBe(1)
  const isUpright = vi.spyOn(browser, 'isUpright', 'get').mockReturnValue(true)
  time.pass(100)
  expect(stage.numChildren).toBe(0)

  // In one half of an unfolded phone.
  isUpright.mockReturnValue(false)
  width.mockReturnValue(400)
  time.pass(100)
  expect(stage.numChildren).toBe(0)
})
