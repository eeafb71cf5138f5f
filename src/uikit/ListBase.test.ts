import { beforeEach, expect, test } from 'vitest'
import { TestTime } from '@/engine/node/TestTime'
import { stage } from '@/engine/Stage'
import { Component } from './Component'
import { child, fixture, fixturePackage } from './fixture'
import type { ComponentEntry, ListEntry } from './format'
import { MoreMark } from './MoreMark'
import { objectFactory } from './objectFactory'
import type { UIObject } from './UIObject'
import { UIList } from './uikit_extension_core/UIList'

const time = new TestTime()
objectFactory.bindKind('list', UIList)

const rows = fixturePackage({
  Row: { size: [100, 20], children: [child('graph', 'part')] },
  Tall: { size: [100, 50] },
  Wide: { size: [200, 20] },
  Button: {
    type: 'button',
    size: [100, 20],
    button: { mode: 'radio' },
    controllers: [{ name: 'button', pages: ['off', 'on'] }],
    children: [child('graph', 'inner', { place: [50, 0, 50, 20] })],
  },
  Check: { type: 'button', size: [100, 20], button: { mode: 'check' } },
  Plain: { type: 'button', size: [100, 20], button: { mode: 'common' } },
} satisfies Record<string, Partial<ComponentEntry>>)
const address = (item: string): string => `ui://${rows}${item}`

/** A list fades out over so many points where it goes on, and shows clear of them what it scrolls to. */
const FADE = 24

/** A list of 100 x 100 on the stage, at its origin. */
function makeList(entry: Partial<ListEntry> = {}): UIList {
  const view = fixture({
    children: [
      child('list', 'list', {
        place: [0, 0, 100, 100],
        layout: 'column',
        gap: [0, 0],
        of: address('Row'),
        scroll: 'vertical',
        ...entry,
      }),
    ],
  })
  stage.removeChildren()
  stage.addChild(view.displayObject)
  return view.m_list
}

const numbers = (count: number): number[] => Array.from({ length: count }, (_, index) => index)
const children = (list: UIList): UIObject[] => numbers(list.numChildren).map(at => list.getChildAt(at)!)
const shown = (list: UIList): number[] => children(list).map(row => list.getRealIndeByChild(row))
const tops = (list: UIList): number[] => children(list).map(row => row.y)

function tap(x: number, y: number): void {
  stage.pointer.forgetTap()
  stage.pointer.down(x, y)
  stage.pointer.up(x, y)
}

/** Draws a finger down the middle of the list, a point a millisecond. */
function pull(from: number, to: number): void {
  stage.pointer.down(50, from)
  const steps = Math.abs(to - from) / 10
  for (let step = 1; step <= steps; step++) {
    time.pass(10, 10)
    stage.pointer.move(50, from + ((to - from) * step) / steps)
  }
}

let rendered: number[]
beforeEach(() => {
  rendered = []
  time.pass(5000)
})

test('renders every row at once and in order, with its record, and again for the same array', () => {
  const list = makeList()
  const seen: string[] = []
  list.m_listItemRender = (index, row, record) => {
    seen.push(`${index}${record}`)
    expect(row.parent).toBe(list)
  }
  const records = ['a', 'b', 'c']
  list.dataSource = records
  expect(seen).toEqual(['0a', '1b', '2c'])
  expect(tops(list)).toEqual([0, 20, 40])
  list.dataSource = records
  expect(seen).toHaveLength(6)
  list.dataSource = []
  expect([list.numChildren, list.dataSource]).toEqual([0, []])
  list.dataSource = null
  expect(list.dataSource).toBeUndefined()
})

test('one failing row leaves the others alone, and a renderer may fill the list anew', () => {
  const list = makeList()
  list.m_listItemRender = (index, row) => {
    row.data = index
    if (index === 1 && list.itemCount === 5) list.dataSource = [1, 2, 3]
  }
  list.dataSource = numbers(5)
  expect(children(list).map(row => row.data)).toEqual([0, 1, 2])
  expect(tops(list)).toEqual([0, 20, 40])
})

test('the provider chooses the component of each index; without an answer the index has no row and no room', () => {
  const list = makeList({ gap: [5, 0] })
  list.m_listItemProvider = index => [address('Tall'), '', address('Row'), undefined, address('Row')][index]
  list.m_listItemRender = index => rendered.push(index)
  list.dataSource = numbers(5)
  expect(rendered).toEqual([0, 2, 4])
  expect(children(list).map(row => row.shown)).toEqual([true, false, true, false, true])
  expect([0, 2, 4].map(index => list.getChildByRealIndex(index)!.y)).toEqual([0, 55, 80])
  list.fitHeight(7)
  expect(list.height).toBe(107)
})

test.each([false, true])(
  'rows that grow push the others down, during rendering and later (virtual: %s)',
  virtual => {
    const list = makeList()
    if (virtual) list.setVirtual()
    list.m_listItemRender = (index, row) => {
      row.height = 20 + index * 10
    }
    list.dataSource = numbers(3)
    expect(tops(list)).toEqual([0, 20, 50])
    list.getChildAt(0)!.height = 50
    expect(tops(list)).toEqual([0, 50, 80])
  },
)

test('stretched rows follow the width of the list, in a grid too, where a short last line stands in the middle', () => {
  const list = makeList({ stretch: true, layout: 'grid', gap: [0, 10], place: [0, 0, 230, 100] })
  list.dataSource = numbers(3)
  expect(children(list).map(row => [row.x, row.y, row.width])).toEqual([
    [0, 0, 110],
    [120, 0, 110],
    [60, 20, 110],
  ])
  expect(list.columnCount).toBe(2)
  list.width = 110
  expect(children(list).map(row => [row.x, row.y, row.width])).toEqual([
    [0, 0, 110],
    [0, 20, 110],
    [0, 40, 110],
  ])
})

test('a virtual list has rows only for what is in view, and renders only what comes in', () => {
  const list = makeList()
  list.setVirtual()
  list.m_listItemRender = index => rendered.push(index)
  list.dataSource = numbers(1000)
  expect(rendered).toEqual([0, 1, 2, 3, 4])
  rendered.length = 0
  list.scrollPane!.scrollY = 210
  expect(shown(list)).toEqual([10, 11, 12, 13, 14, 15])
  expect(list.firstInView).toBe(10)
  expect(list.getChildByRealIndex(16)).toBeUndefined()
  expect(list.getChildByRealIndex(15)).toBe(list.getChildAt(5))
  rendered.length = 0
  list.scrollPane!.scrollY = 190
  expect(rendered).toEqual([9])
  expect(shown(list)).toEqual([9, 10, 11, 12, 13, 14])
  expect(tops(list)).toEqual([180, 200, 220, 240, 260, 280])
})

test('the position survives a refill within the frame and is brought into shorter data at its end', () => {
  const list = makeList()
  list.setVirtual()
  list.dataSource = numbers(100)
  list.scrollPane!.scrollY = 1000
  list.clear()
  list.dataSource = numbers(100)
  time.pass(20)
  expect([list.scrollPane!.scrollY, list.firstInView]).toEqual([1000, 50])
  list.dataSource = numbers(10)
  expect(shown(list)).toEqual([5, 6, 7, 8, 9])
  time.pass(20)
  list.dataSource = numbers(100)
  expect(list.scrollPane!.scrollY).toBe(100)
})

test('a virtual list that grows keeps its place, though it has more rows than ever', () => {
  const list = makeList()
  list.setVirtual()
  list.dataSource = numbers(16)
  list.scrollPane!.scrollY = 100
  list.dataSource = numbers(17)
  expect([list.scrollPane!.scrollY, list.firstInView, list.scrollPane!.contentHeight]).toEqual([100, 5, 340])
})

test('a virtual grid shows all that fits where headings stood before', () => {
  const list = makeList({ layout: 'grid', place: [0, 0, 200, 40] })
  list.setVirtual()
  list.fillMixed(['Wide', 'Row', 'Row', 'Wide', 'Row'], address, () => {})
  list.scrollPane!.scrollToBottom()
  list.scrollPane!.scrollToTop()
  list.fill(numbers(4), () => {})
  expect(children(list).map(({ x, y }) => [x, y])).toEqual([
    [0, 0],
    [100, 0],
    [0, 20],
    [100, 20],
  ])
})

test('clips its rows only while some are out of view, so that lights may reach beyond the box', () => {
  const list = makeList()
  const clips = (rows: number): boolean => {
    list.dataSource = numbers(rows)
    time.pass(20)
    return list.displayObject.clip
  }
  expect([2, 20, 2].map(clips)).toEqual([false, true, false])
})

test('scrolls as little as shows a row, or to its top; rows larger than expected are shown whole too', () => {
  const list = makeList()
  list.setVirtual()
  list.m_listItemRender = (_, row) => {
    row.height = 30
  }
  list.dataSource = numbers(50)
  const y = (): number => list.scrollPane!.scrollY
  list.scrollToView(20)
  const row = list.getChildByRealIndex(20)!
  expect(row.y + row.height - y()).toBe(100 - FADE)
  const before = y()
  list.scrollToView(20)
  expect(y()).toBe(before)
  list.scrollToView(19, false, true)
  expect(list.getChildByRealIndex(19)!.y).toBe(y())
  list.scrollToView(999)
  expect(shown(list).at(-1)).toBe(49)
  expect(list.scrollPane!.isAtBottom).toBe(true)
  list.scrollToView(0, true)
  expect(y()).toBeGreaterThan(500)
  time.pass(2000)
  expect(y()).toBe(0)
})

test('turns to what matters once an opening, and stays where the player has left it until something else matters', () => {
  const list = makeList()
  const panel = new Component()
  panel.addChild(list)
  const draw = (matters: number): number => {
    list.dataSource = numbers(50)
    list.turnTo(matters, true)
    return list.scrollPane!.scrollY
  }
  expect(draw(10)).toBe(200)
  list.scrollPane!.scrollY = 300
  expect(draw(10)).toBe(300)
  expect(draw(20)).toBe(400)
  list.scrollPane!.scrollY = 300
  new Component().addChild(panel)
  expect(draw(20)).toBe(400)
  panel.rewind()
  expect(draw(20)).toBe(400)
})

test.each([
  ['its start', undefined, [0, 1, 2, 3, 4]],
  ['the place that it had', 20, [20, 21, 22, 23, 24]],
])('begun anew, a list of which only rows in view exist shows %s', (_, turnsTo, expected) => {
  const list = makeList()
  list.setVirtual()
  list.dataSource = numbers(50)
  list.scrollPane!.scrollY = 400
  list.rewind()
  if (turnsTo) {
    list.dataSource = numbers(50)
    list.scrollToView(turnsTo, false, true)
  }
  time.pass(100)
  expect(shown(list)).toEqual(expect.arrayContaining(expected))
})

test('a row near the end comes to the top, if the last rows turn out large enough for that', () => {
  const list = makeList()
  list.setVirtual()
  list.m_listItemRender = (index, row) => {
    row.height = index === 49 ? 80 : 20
  }
  list.dataSource = numbers(50)
  list.scrollToView(48, false, true)
  expect(list.getChildByRealIndex(48)!.y).toBe(list.scrollPane!.scrollY)
})

test('a looping list goes on in both directions, its rows in the space of the position', () => {
  const list = makeList({ gap: [0, 10], layout: 'row', scroll: 'horizontal' })
  list.setVirtualAndLoop()
  list.dataSource = numbers(4)
  const pane = list.scrollPane!
  expect(shown(list)).toEqual([0])
  pane.scrollX = 4 * 110 * 3 + 150
  expect(shown(list)).toEqual([1, 2])
  expect(list.getChildAt(0)!.x).toBe(4 * 110 * 3 + 110)
  pane.scrollX = -30
  expect(shown(list)).toEqual([3, 0])
  expect(list.getChildAt(0)!.x).toBe(-110)
  expect(list.getChildByRealIndex(0)).toBe(list.getChildAt(1))
})

test('single selection: one row, a second tap keeps it, rendering again keeps it', () => {
  const list = makeList({ of: address('Button') })
  const told: string[] = []
  const listen = (name: string): void => {
    list.on(name, undefined, value => told.push(`${name} ${value.name ?? value}`))
  }
  for (const name of ['list_item_selected', 'list_item_unselected', 'fui_click_item']) listen(name)
  list.dataSource = numbers(5)
  list.selectedIndex = 1
  expect(told).toEqual([])
  list.clearSelection()
  tap(10, 50)
  tap(10, 90)
  tap(10, 90)
  list.dataSource = numbers(5)
  expect(told.filter(line => !line.startsWith('fui'))).toEqual([
    'list_item_selected 2',
    'list_item_unselected 2',
    'list_item_selected 4',
    'list_item_selected 4',
  ])
  expect(told.filter(line => line.startsWith('fui'))).toHaveLength(3)
  expect(children(list).map((row: any) => row.selected)).toEqual([false, false, false, false, true])
  expect([list.selectedIndex, list.selectCount, list.isSelectedByIndex(4)]).toEqual([4, 1, true])
})

test('check buttons are selected side by side; a plain button keeps its look, the list its index', () => {
  const several = makeList({ of: address('Check'), selection: 'multiple' })
  several.dataSource = numbers(4)
  for (const y of [10, 30, 50, 30]) tap(10, y)
  expect(numbers(4).map(index => several.isSelectedByIndex(index))).toEqual([true, false, true, false])
  const plain = makeList({ of: address('Plain') })
  plain.dataSource = numbers(4)
  tap(10, 30)
  expect([plain.selectedIndex, (plain.getChildAt(1) as any).selected]).toEqual([1, false])
})

test('selection of several rows, and of rows out of view', () => {
  const list = makeList({ of: address('Button'), selection: 'multiple' })
  list.setVirtual()
  list.dataSource = numbers(10)
  list.selectAll()
  expect(list.selectCount).toBe(10)
  list.selectedIndex = 9
  list.selectReverse()
  list.scrollToView(9)
  expect(children(list).map((row: any) => row.selected)).toEqual([true, true, true, true, false])
  list.selectNone()
  expect([list.selectCount, list.selectedIndex]).toEqual([0, -1])
})

test('a tap on a part inside a row counts for the row, unless the part keeps it to itself', () => {
  const list = makeList()
  const tapped: unknown[] = []
  list.on('fui_click_item', undefined, row => tapped.push(row))
  list.dataSource = numbers(3)
  list.offAll('click')
  const row = list.getChildAt(1) as any
  tap(5, 25)
  expect(tapped).toEqual([row])
  row.m_part.onClick(undefined, (event: any) => event.stopPropagation())
  tap(5, 25)
  tap(50, 25)
  tap(50, 95)
  expect(tapped).toEqual([row, row])
})

test('a finger scrolls without a jump, the list rolls on, a tap stops it and taps no row', () => {
  const list = makeList()
  const tapped: unknown[] = []
  let ends = 0
  list.on('fui_click_item', undefined, row => tapped.push(row))
  list.on('fui_scroll_end', undefined, () => ends++)
  list.dataSource = numbers(500)
  const pane = list.scrollPane!
  pull(90, 80)
  expect(pane.scrollY).toBe(0)
  stage.pointer.up(50, 80)
  expect(tapped).toHaveLength(1)

  pull(90, 10)
  const pulled = pane.scrollY
  expect(pulled).toBeGreaterThan(50)
  expect(pulled).toBeLessThan(70)
  stage.pointer.up(50, 10)
  time.pass(100)
  const rolling = pane.scrollY
  expect(rolling).toBeGreaterThan(pulled + 50)
  tap(50, 50)
  time.pass(500)
  expect([pane.scrollY, tapped.length, ends]).toEqual([rolling, 1, 1])
  tap(50, 50)
  expect(tapped).toHaveLength(2)
})

test('a list that hardly moves any more is stopped by a tap, and the tap counts', () => {
  const list = makeList()
  const tapped: unknown[] = []
  list.on('fui_click_item', undefined, row => tapped.push(row))
  list.dataSource = numbers(5000)
  const pane = list.scrollPane!
  pull(90, 10)
  stage.pointer.up(50, 10)
  let before = 0
  do {
    before = pane.scrollY
    time.pass(100)
  } while (pane.scrollY - before > 8)
  const creeping = pane.scrollY
  expect(creeping).toBeGreaterThan(before)
  tap(50, 50)
  time.pass(500)
  expect([pane.scrollY, tapped.length]).toEqual([creeping, 1])
})

test('rows that come in above while a finger pulls do not push the others away', () => {
  const list = makeList()
  list.setVirtual()
  list.m_listItemRender = (index, row) => {
    row.height = index < 40 ? 35 : 20
  }
  list.dataSource = numbers(100)
  list.scrollToView(40, false, true)
  const { content } = list.scrollPane!
  const seen = (): number => list.getChildByRealIndex(40)!.y + content.y
  expect(seen()).toBe(0)
  pull(10, 30)
  const before = seen()
  stage.pointer.move(50, 80)
  expect(seen()).toBeCloseTo(before + 50, 6)
  expect(shown(list)[0]).toBe(38)
  stage.pointer.up(50, 80)
})

test('the bottom is reached though the rows there are larger than expected, and kept in sight', () => {
  const list = makeList()
  list.setVirtual()
  list.m_listItemRender = (index, row) => {
    row.height = 25 + (index % 3) * 20
  }
  list.dataSource = numbers(200)
  const pane = list.scrollPane!
  expect(pane.isAtBottom).toBe(false)
  pane.scrollToBottom()
  const last = list.getChildByRealIndex(199)!
  expect([pane.isAtBottom, last.y + last.height - pane.scrollY]).toEqual([true, 100])
  pane.scrollToTop()
  pane.scrollToBottom(true)
  time.pass(3000)
  expect([pane.isAtBottom, shown(list).at(-1)]).toEqual([true, 199])
})

test.each([
  ['ends between two rows', { of: address('Tall'), gap: [40, 0] as [number, number] }, 9, true],
  ['has a row fade out', { of: address('Tall') }, 9, false],
  [
    'takes no more than its rim from a row',
    { of: address('Tall'), place: [0, 0, 100, 108] as [number, number, number, number] },
    9,
    true,
  ],
  [
    'holds less than one row',
    { of: address('Tall'), place: [0, 0, 100, 25] as [number, number, number, number] },
    2,
    true,
  ],
  ['shows all', { of: address('Tall') }, 2, false],
])('where the view %s, an arrow tells of more only if nothing else does', (_, entry, count, wanted) => {
  const list = makeList(entry)
  const hasArrow = () => list.displayObject.children.some(one => one instanceof MoreMark && one.visible)
  list.dataSource = numbers(count)
  time.pass(50)
  expect(hasArrow()).toBe(wanted)
  list.scrollPane!.scrollY = 30
  expect(hasArrow()).toBe(false)
  list.scrollPane!.scrollToTop()
  expect(hasArrow()).toBe(wanted)
})
