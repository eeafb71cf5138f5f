import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { TestTime } from '@/engine/node/TestTime'
import { stage } from '@/engine/Stage'
import { takeErrors } from '../../../tests/errors'
import type { Component } from '../Component'
import { child, fixture, fixturePackage } from '../fixture'
import { EventUIExtension } from './EventUIExtension'
import { UIListScrollNumber } from './UIListScrollNumber'
import { UINumericInput } from './UINumericInput'
import { UIPageButton } from './UIPageButton'
import { VOListScrollNumber } from './vos_core/VOListScrollNumber'

const time = new TestTime()
beforeEach(() => time.pass(5000))
afterEach(() => void vi.restoreAllMocks())

/** Buttons of 10 x 10 side by side, and a text right of them. */
function buttons(text: string, ...names: string[]): Component & Record<string, any> {
  const view = fixture({
    children: [
      ...names.map((name, at) => child('graph', name, { place: [at * 10, 0, 10, 10] })),
      child('text', text, { place: [50, 0, 50, 10] }),
    ],
  })
  stage.removeChildren()
  stage.addChild(view.displayObject)
  return view
}

const press = (button: number): void => stage.pointer.down(button * 10 + 5, 5)
const lift = (): void => stage.pointer.up(stage.pointer.x, stage.pointer.y)
const tap = (button: number): void => {
  press(button)
  lift()
}

const LEFT = 0
const RIGHT = 1

function stepper(...names: string[]): { input: UINumericInput; told: unknown[]; text(): unknown } {
  const view = buttons('txt_plugs_title', ...names.map(name => `btn_plugs_${name}`))
  const told: unknown[] = []
  for (const type of [
    EventUIExtension.NUMBER_CHANGE,
    EventUIExtension.NUMBER_CHANGE_MIN,
    EventUIExtension.NUMBER_CHANGE_MAX,
  ])
    view.on(type, undefined, (value: number) => told.push(value ?? type))
  const input = view.createComponentPlug(UINumericInput)
  return { input, told, text: () => view.m_txt_plugs_title.text }
}

test('a held button steps at once, after a while, and then quickly, if it may; it ends where the finger leaves', () => {
  const { input, text } = stepper('left', 'right')
  input.setValue(1)
  press(RIGHT)
  time.pass(1000)
  expect(input.getCurrentValue()).toBe(2)
  lift()

  input.setValue(1)
  input.enableLongPress = true
  press(RIGHT)
  time.pass(1000, 33)
  expect(text()).toBe(8)
  stage.pointer.move(70, 70)
  time.pass(1000)
  expect(text()).toBe(8)
  lift()
  input.enableLongPress = false
})

test.each([
  ['stays at its bound and says so', 100, false, RIGHT, [100, 'number_change_max']],
  ['goes on at the other bound, if it may', 100, true, RIGHT, [1]],
  ['steps down', 100, false, LEFT, [99]],
  ['tells of the lower bound', 1, false, LEFT, [1, 'number_change_min']],
])('a number %s', (_, value, repeats, button, told) => {
  const { input, told: heard } = stepper('left', 'right')
  input.setEnableRepeat = repeats
  input.setValue(value)
  tap(button)
  expect(heard).toEqual(told)
})

test('buttons for many step by many, and tell of a bound only once the number stays there', () => {
  const { input, told, text } = stepper('left2', 'right2')
  input.isShowMaxText = true
  input.setMaxValue(500)
  input.setValue(5)
  tap(LEFT)
  tap(LEFT)
  tap(RIGHT)
  expect(told).toEqual([1, 1, 'number_change_min', 101])
  expect(text()).toBe('101/500')
})

test('pages turn within their number, or round and round', () => {
  const view = buttons('txt_page', 'button_left', 'button_right')
  const turned: number[] = []
  const pages = view.createComponentPlug(UIPageButton)
  pages.pageTotal = 3
  pages.changePageHandler = (page: number) => turned.push(page)
  pages.pageCurrent = 2
  tap(RIGHT)
  tap(RIGHT)
  const state = () => [view.m_txt_page.text, view.m_button_left.enabled, view.m_button_right.enabled]
  expect(state()).toEqual(['3/3', true, false])
  pages.isLoop = true
  pages.pageCurrent = 4
  expect(state()).toEqual(['1/3', true, true])
  tap(LEFT)
  pages.pageCurrent = 3
  pages.pageTotal = 0
  expect([turned, pages.pageTotal]).toEqual([[1, 2, 0, 2, 0], 1])
})

test('a list of numbers rolls whole turns and stops with the number on top', () => {
  const rows = fixturePackage({ Row: { size: [40, 40] } })
  const list = child('list', 'list_scroll_number', {
    place: [0, 0, 40, 40],
    layout: 'column',
    gap: [0, 0],
    of: `ui://${rows}Row`,
    scroll: 'vertical',
  })
  const view = fixture({ children: [list] })
  const { m_list_scroll_number: numbers } = view
  numbers.setVirtualAndLoop()
  numbers.dataSource = Array.from({ length: 10 }, (_, number) => number)
  const roll = view.createComponentPlug(UIListScrollNumber)
  roll.dataSource = new VOListScrollNumber().reset(6, 4000, 8)
  expect(roll.posY).toBe(-400)
  time.pass(2000)
  // A roll in place of one under way.
  roll.dataSource = new VOListScrollNumber().reset(6, 4000, 8)
  time.pass(4100)
  expect([roll.posY, numbers.firstInView, numbers.scrollPane.content.y]).toEqual([-2720, 8, -320])
})

test('a plug that lacks its parts says so, and does no harm', () => {
  const view = fixture({})
  view.createComponentPlug(UINumericInput).setValue(500)
  view.createComponentPlug(UIListScrollNumber).dataSource = new VOListScrollNumber()
  view.createComponentPlug(UIPageButton).pageTotal = 2
  expect(takeErrors()).toHaveLength(2)
  expect(view.getComponentPlug(UINumericInput).getCurrentValue()).toBe(100)
})
