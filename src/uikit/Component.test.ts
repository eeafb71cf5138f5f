/*
 * Builds small views from entry literals and checks what remains after they are resized, paged,
 * regrouped or changed by code. A view comes out of the fixture fully constructed, so a test can
 * at once reach its parts as `m_`, `c_` and `t_` members. Most expectations are positions in
 * numbers, and they build on the steps before them: a test's later values hold only if its earlier
 * changes ran in that order.
 */
import { expect, test } from 'vitest'
import { hitTest } from '@/engine/hitTest'
import { Component } from './Component'
import { EventUI } from './EventUI'
import { child, fixture, fixturePackage } from './fixture'
import type { ChildEntry } from './format'
import { objectFactory } from './objectFactory'

const places = (view: Component, ...names: string[]): number[] => names.map(name => view.getChild(name)!.x)

test('children follow the size of their component, and keep what code has moved', () => {
  const view = fixture({
    children: [
      child('graph', 'middle', { follow: [0.5, 0, 0, 0] }),
      child('graph', 'wide', { follow: [0, 0, 1, 1] }),
    ],
  })
  // This shift has to outlive both resizes. Growing by 40 adds half of that to `middle`, 7 + 20 =
  // 27, and shrinking back takes the 20 away again.
  view.m_middle.x += 7
  view.setSize(140, 130)
  expect([view.m_middle.x, view.m_wide.width, view.m_wide.height]).toEqual([27, 50, 40])
  view.setSize(100, 100)
  expect([view.m_middle.x, view.m_wide.width, view.m_wide.height]).toEqual([7, 10, 10])
})

test('a live line closes up around what is shown, and follows its span', () => {
  const view = fixture({
    children: [child('graph', 'a'), child('graph', 'b', { show: { state: [0] } }), child('graph', 'c')],
    controllers: [{ name: 'state', pages: ['all', 'less'] }],
    lines: [{ direction: 'row', children: [0, 1, 2], gap: 5, align: 'end', span: [0, 100], follow: [0, 1] }],
  })
  // Three widths of 10 and two gaps of 5 take 40, so a line aligned to the end of 0..100 starts at
  // 60.
  expect(places(view, 'a', 'b', 'c')).toEqual([60, 75, 90])
  view.c_state.selectedIndex = 1
  // Without `b` its gap goes too: 10 + 5 + 10 = 25, so the line starts at 75.
  expect(places(view, 'a', 'c')).toEqual([75, 90])
  view.m_c.width = 20
  expect(places(view, 'a', 'c')).toEqual([65, 80])
  view.m_a.visible = false
  view.width = 200
  // The end of the span follows the width to 200, and `c`, now 20 wide and alone, starts at 180.
  expect(places(view, 'c')).toEqual([180])
})

test('names: children, controllers and transitions keep apart, absent ones are harmless', () => {
  const view = fixture({
    children: [
      child('graph', 'state'),
      child('graph', 'm_back'),
      child('graph', 'state', { data: 'second' }),
    ],
    controllers: [{ name: 'state', pages: ['0'] }],
    transitions: [{ name: 'state', steps: [] }],
  })
  // Two children share this name, and the lookup takes the first in child order.
  expect(view.getChild('state')).toBe(view.getChildAt(0))
  expect(view.getChild('m_state')).toBe(view.getChildAt(0))
  // A name that already begins with `m_` gets no second prefix.
  expect(view.m_back).toBe(view.getChild('m_back'))
  expect(view.c_state).toBe(view.getController('state'))
  expect(view.t_state).toBe(view.getTransition('state'))
  expect([view.getChild('no'), view.getController('no'), view.getTransition('no')]).toEqual([
    undefined,
    undefined,
    undefined,
  ])
  view.removeChild(undefined)
})

test('child order and display order agree beside plain sprites', () => {
  const view = fixture({ children: [child('graph', 'a'), child('graph', 'b')] })
  const [a, b] = [view.getChildAt(0)!, view.getChildAt(1)!]
  const added = view.addChildAt(new Component(), 1)
  expect([a, added, b].map(one => view.displayObject.childIndex(one.displayObject))).toEqual([0, 1, 2])
  // Adding a child that is already in the view takes it out first, so it moves to the top and
  // isn't listed twice.
  view.addChild(a)
  expect([added, b, a].map(one => view.childIndex(one))).toEqual([0, 1, 2])
  const other = new Component()
  other.addChild(b)
  expect([view.numChildren, b.parent]).toEqual([2, other])
})

test('a bound class serves its item inside other components, with its members before the set-up', () => {
  const log: unknown[] = []
  class Cell extends Component {
    declare m_inner: Component
    /**
     * Runs from the parent's `construct`, after the children were added and the members filled,
     * which is why `parent` and `m_inner` can be read here.
     */
    override setup_afterAdd(): void {
      log.push([this.m_inner.name, this.parent?.getChild('cell') === this, this.data, this.width])
    }
  }
  const id = fixturePackage({ Cell: { children: [child('graph', 'inner')] } })
  // Must come before the view is built, because the children are created during its construction.
  objectFactory.bindClass(`ui://${id}Cell`, Cell)
  const view = fixture({
    children: [child('component', 'cell', { of: `ui://${id}Cell`, place: [0, 0, 50, 50], data: '17' })],
  })
  expect(view.m_cell).toBeInstanceOf(Cell)
  expect(log).toEqual([['inner', true, '17', 50]])
})

test('a group shows, fades and moves its members, and they keep following their view', () => {
  const view = fixture({
    children: [
      child('graph', 'a', { follow: [1, 0, 0, 0] }),
      child('graph', 'b', { visible: false, alpha: 0.5 }),
      child('group', 'both', { members: [0, 1], follow: [1, 0, 0, 0], show: { state: [1] } }),
    ],
    controllers: [{ name: 'state', pages: ['off', 'on'] }],
  })
  const shown = (): boolean[] => [view.m_a, view.m_b].map(one => one.displayObject.visible)
  expect(shown()).toEqual([false, false])
  view.c_state.selectedIndex = 1
  // `b` stays hidden by its own `visible`, although the group's page now shows it.
  expect(shown()).toEqual([true, false])
  view.m_both.alpha = 0.5
  expect(view.m_b.displayObject.alpha).toBe(0.25)
  view.width += 10
  view.m_both.x += 5
  // 10 from the wider view plus 5 from the group. If the group also passed on its own following,
  // `a` would stand at 25.
  expect(view.m_a.x).toBe(15)
})

test('a group covers no button', () => {
  const view = fixture({
    children: [child('graph', 'button'), child('graph', 'a'), child('group', 'over', { members: [1] })],
  })
  view.m_a.touchable = false
  view.m_button.onClick(view, () => undefined)
  expect(hitTest(view.displayObject, 5, 5)).toBe(view.m_button.displayObject)
})

test('a group in a line takes its members along from the start', () => {
  const view = fixture({
    children: [
      child('graph', 'head', { show: { state: [1] } }),
      child('graph', 'a', { place: [0, 33, 10, 10] }),
      child('group', 'row', { place: [0, 30, 10, 20], members: [1] }),
    ],
    controllers: [{ name: 'state', pages: ['0', '1'] }],
    lines: [{ direction: 'column', children: [0, 2], gap: 5, align: 'start', span: [0, 100] }],
  })
  // `head` is hidden, so the line pulls the group from 30 to 0, and `a` goes the same 30 up, from
  // 33 to 3.
  expect([view.m_row.y, view.m_a.y]).toEqual([0, 3])
  view.c_state.selectedIndex = 1
  // `head` now takes 10 and the gap 5, which pushes both down by 15.
  expect([view.m_row.y, view.m_a.y]).toEqual([15, 18])
})

test('page looks come and go without losing what code or resizing did', () => {
  const looked: ChildEntry = child('component', 'a', {
    follow: [1, 0, 0, 0],
    looks: [
      { controller: 'state', page: 1, look: { x: 30, alpha: 0.5 } },
      { controller: 'state', page: 2, look: { alpha: 0.2, grayed: true } },
      { controller: 'other', page: 1, look: { alpha: 0.1 } },
    ],
  })
  const view = fixture({
    children: [looked],
    controllers: [
      { name: 'state', pages: ['0', '1', '2'] },
      { name: 'other', pages: ['0', '1'] },
    ],
  })
  const { m_a: a, c_state: state, c_other: other } = view
  const look = (): unknown[] => [a.x, a.alpha, a.grayed]
  // The child's own value, which has to come back once no look covers it.
  a.alpha = 0.9
  state.selectedIndex = 1
  expect(look()).toEqual([30, 0.5, false])
  view.width += 10
  other.selectedIndex = 1
  // The look's x of 30 follows the width as well, and for alpha the later entry, that of `other`,
  // wins.
  expect(look()).toEqual([40, 0.1, false])
  state.selectedIndex = 2
  // Page 2 sets no x, so the child's own one returns: 0 plus the 10 it followed meanwhile.
  expect(look()).toEqual([10, 0.1, true])
  other.selectedIndex = 0
  expect(look()).toEqual([10, 0.2, true])
  state.selectedIndex = 0
  expect(look()).toEqual([10, 0.9, false])
  state.selectedIndex = 2
  // Written while a look covers alpha, this still becomes the child's own value and shows when the
  // look goes.
  a.alpha = 0.7
  state.selectedIndex = 0
  expect(a.alpha).toBe(0.7)
})

test('controllers fire at once on real changes only, and handlers may change the page again', () => {
  const view = fixture({ controllers: [{ name: 'tab', pages: ['a', 'b', '7'] }] })
  const tab = view.c_tab
  const heard: number[] = []
  tab.on(EventUI.STATE_CHANGED, null, (controller: typeof tab) => {
    heard.push(controller.selectedIndex)
    if (controller.selectedIndex === 1) controller.selectedIndex = 0
  })
  // Already on page 0, so nothing fires.
  tab.selectedIndex = 0
  tab.selectedIndex = 1
  // The handler's change back to 0 fires inside the first event, hence 1 and then 0.
  expect([heard, tab.selectedIndex]).toEqual([[1, 0], 0])
  tab.selectedPage = 7
  expect(tab.selectedIndex).toBe(2)
  // Clamped to 2, the page already open, so `heard` gains nothing more than the 2 from before.
  tab.selectedIndex = 99
  expect(heard).toEqual([1, 0, 2])
  // An unknown name has index -1, which is clamped to page 0.
  tab.selectedPage = 'absent'
  expect([tab.selectedIndex, tab.hasPage('absent'), tab.hasPage(7)]).toEqual([0, false, true])
})
