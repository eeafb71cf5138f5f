import { afterEach, beforeEach, expect, test } from 'vitest'
import { TestTime } from '@/engine/node/TestTime'
import { stage } from '@/engine/Stage'
import { Component } from './Component'
import { drop } from './dragDrop'
import { EventUI } from './EventUI'
import { child, fixture } from './fixture'
import type { PackageFile } from './format'
import { registerPackage } from './packages'
import { root } from './root'
import { UIObject } from './UIObject'

const time = new TestTime()

beforeEach(() => {
  time.pass(5000)
  stage.addChild(root.displayObject)
})
afterEach(() => root.removeChildren())

const drag = (from: [number, number], ...to: [number, number][]): void => {
  stage.pointer.down(...from)
  for (const point of to) stage.pointer.move(...point)
}
const lift = (): void => stage.pointer.up(stage.pointer.x, stage.pointer.y)
const tap = (x: number, y: number): void => {
  drag([x, y])
  lift()
}

/** A view of that box on the root. */
function place<T extends UIObject>(object: T, x: number, y: number, width = 100, height = 100): T {
  root.addChild(object)
  object.setXY(x, y).setSize(width, height)
  return object
}

test('a dragged object follows the finger; the drop reaches what lies under it, the innermost taker first', () => {
  const outer = place(new Component(), 200, 200)
  const inner = outer.addChild(new UIObject())
  inner.setSize(50, 50)
  const agent = place(new UIObject(), 10, 10, 40, 40)
  agent.touchable = false
  const told: string[] = []
  outer.on(EventUI.DROP, undefined, data => told.push(`outer ${data}`))
  inner.on(EventUI.DROP, undefined, (data, event) =>
    told.push(`inner ${data} ${event.target === inner.displayObject}`),
  )
  agent.on(EventUI.DRAG_MOVE, undefined, () => told.push('move'))
  agent.on(EventUI.DRAG_END, undefined, event => {
    drop(event, 7)
    told.push('end')
  })

  stage.pointer.down(20, 20)
  agent.startDrag()
  stage.pointer.move(220, 230)
  lift()
  expect([agent.x, agent.y]).toEqual([210, 220])
  expect(told).toEqual(['move', 'inner 7 true', 'outer 7', 'end'])

  stage.pointer.down(20, 20)
  agent.startDrag()
  agent.stopDrag()
  stage.pointer.move(40, 40)
  lift()
  expect(told).toHaveLength(4)
})

test('a draggable object still takes taps', () => {
  const object = place(new UIObject(), 0, 0)
  let taps = 0
  object.draggable = true
  object.onClick(undefined, () => taps++)
  tap(5, 5)
  drag([5, 5], [25, 5], [45, 5])
  lift()
  expect([taps, object.x]).toEqual([1, 20])
})

test('the nested pane that scrolls in the direction of the finger takes it, buttons let go', () => {
  const tall = (name: string, place: [number, number, number, number]) => child('graph', name, { place })
  const outer = place(fixture({ scroll: 'vertical', children: [tall('tall', [0, 0, 100, 900])] }), 0, 0)
  const inner = outer.addChild(fixture({ scroll: 'horizontal', children: [tall('wide', [0, 0, 900, 100])] }))
  const button = inner.addChild(fixture({ type: 'button', button: { mode: 'common' }, size: [100, 100] }))
  let taps = 0
  button.onClick(undefined, () => taps++)
  const positions = (): number[] => [outer.scrollPane!.scrollY, inner.scrollPane!.scrollX]

  drag([90, 90], [90, 70], [90, 40])
  lift()
  time.pass(5000)
  expect(positions()).toEqual([expect.any(Number), 0])
  expect(positions()[0]).toBeGreaterThanOrEqual(38)
  outer.scrollPane!.scrollToTop()
  drag([90, 90], [70, 90], [40, 90])
  time.pass(200)
  lift()
  expect([...positions(), taps]).toEqual([0, 38, 0])
})

test('a paged pane moves one page at most and rests on it', () => {
  const view = place(
    fixture({ scroll: 'horizontal', children: [child('graph', 'wide', { place: [0, 0, 500, 100] })] }),
    0,
    0,
  )
  const pane = view.scrollPane!
  pane.paged = true
  const flick = (from: number, to: number): void => {
    drag([from, 50], [(from + to) / 2, 50])
    time.pass(10)
    stage.pointer.move(to, 50)
    lift()
    time.pass(2000)
  }
  flick(90, 10)
  expect([pane.scrollX, pane.currentPage]).toEqual([100, 1])
  flick(10, 90)
  expect(pane.scrollX).toBe(0)
  pane.scrollPages(2)
  time.pass(2000)
  expect(pane.scrollX).toBe(200)
})

test('an offset beyond the ends gives way by half, and not at all without softness', () => {
  const view = fixture({ scroll: 'vertical', children: [child('graph', 'tall', { place: [0, 0, 10, 400] })] })
  const pane = view.scrollPane!
  let told = 0
  view.on(EventUI.SCROLL, undefined, () => told++)
  const at = (offset: number): number => {
    pane.setPosYByOffset(offset)
    return pane.content.y
  }
  expect([at(-120), at(31), at(-331)]).toEqual([-120, 15, -316])
  expect([pane.scrollY, told]).toEqual([300, 3])
  pane.bounceBack = false
  expect([at(31), at(-331)]).toEqual([0, -300])
})

test('pop-ups close by a press outside; one into a lower pop-up closes only those above it', () => {
  const [low, high] = [new UIObject(), new UIObject()]
  low.setSize(100, 100)
  high.setSize(50, 50)
  const closed: string[] = []
  root.showPopup(low, 100, 100, () => closed.push('low'))
  root.showPopup(high, 300, 300, () => closed.push('high'))
  root.showPopup(high, 200, 200)
  expect([high.x, high.y]).toEqual([200, 200])
  root.afterPopups(() => closed.push('all'))
  tap(210, 210)
  expect(high.parent).toBe(root)
  tap(110, 110)
  expect([low.parent, high.parent]).toEqual([root, undefined])
  tap(5, 5)
  expect([low.parent, closed]).toEqual([undefined, ['low', 'all']])
})

test('the slider sets whole numbers and moves no pane around it', () => {
  const slider = place(
    fixture({
      type: 'slider',
      children: [
        child('graph', 'bar', { place: [0, 0, 100, 10] }),
        child('graph', 'grip', { place: [90, 0, 20, 20] }),
      ],
    }),
    0,
    0,
  ) as any
  const told: number[] = []
  slider.on(EventUI.STATE_CHANGED, undefined, () => told.push(slider.value))
  slider.max = 10
  slider.value = 5
  expect(slider.m_grip.x).toBe(40)
  drag([72, 5], [74, 5], [300, 5])
  lift()
  stage.pointer.move(0, 5)
  expect(told).toEqual([7, 10])
  expect(slider.m_grip.x).toBe(90)
})

test('the combo box opens its choices, tells what the player chose, and closes by a second tap', () => {
  const row = {
    name: 'Row',
    type: 'button',
    size: [100, 20],
    button: { mode: 'radio' },
    children: [child('text', 'title', { style: { size: 20, color: '#000000' } })],
  }
  const list = child('list', 'list_choose', {
    place: [0, 0, 100, 50],
    follow: [0, 0, 1, 1],
    layout: 'column',
    gap: [0, 0],
    of: 'ui://combo000Row',
    scroll: 'vertical',
  })
  const components = {
    Row: row,
    View: { name: 'ViewDropDownList', type: 'component', size: [100, 60], children: [list] },
  }
  registerPackage(
    {
      id: 'combo000',
      name: 'basic_component',
      atlas: [],
      scale: 1,
      pictures: {},
      components,
    } as unknown as PackageFile,
    '',
  )
  const controllers = ['button', 'arrow'].map(name => ({ name, pages: ['closed', 'open'] }))
  const combo = place(
    fixture({
      type: 'combo',
      controllers,
      children: [child('text', 'title', { style: { size: 20, color: '#000000' } })],
    }),
    0,
    0,
    100,
    30,
  ) as any
  const told: unknown[] = []
  combo.on(EventUI.STATE_CHANGED, undefined, () => told.push(combo.value))
  combo.items = ['all', 'fire', 'ice']
  combo.values = [0, 11, 12]
  expect([combo.title, combo.selectedIndex]).toEqual(['all', 0])
  const open = (): boolean => root.numChildren === 2

  tap(5, 5)
  expect([open(), combo.c_arrow.selectedIndex, root.getChildAt(1)!.height]).toEqual([true, 1, 70])
  tap(5, 55)
  expect([told, combo.title, open(), combo.c_button.selectedIndex]).toEqual([[11], 'fire', false, 0])
  tap(5, 5)
  tap(5, 5)
  expect(open()).toBe(false)
  tap(5, 5)
  combo.y = 40
  stage.event('resize')
  expect(root.getChildAt(1)!.y).toBe(70)
  combo.c_button.selectedIndex = 0
  stage.event('resize')
  expect([open(), combo.c_arrow.selectedIndex]).toEqual([false, 0])

  for (const [choices, height] of [
    [7, 150],
    [9, 160],
  ]) {
    combo.items = Array.from({ length: choices }, (_, at) => `${at}`)
    tap(5, 45)
    expect(root.getChildAt(1)!.height).toBe(height)
    tap(5, 45)
  }
})

test('an input shows its prompt, takes the focus by a tap or by code, and not while it is off', () => {
  const style = { size: 20, color: '#000000' }
  const view = place(
    fixture({
      children: [child('input', 'name', { style, prompt: ['名字', 'Name'], place: [0, 0, 100, 30] })],
    }),
    0,
    0,
  )
  const input = view.m_name
  let focused = 0
  input.on('focus', undefined, () => focused++)
  input.enabled = false
  input.focus()
  tap(5, 5)
  expect([input.text, input.prompt, focused]).toEqual(['', '名字', 0])
  input.enabled = true
  tap(5, 5)
  input.displayObject.type('Ann')
  expect([input.text, focused]).toEqual(['Ann', 1])
  input.displayObject.blur()
})
