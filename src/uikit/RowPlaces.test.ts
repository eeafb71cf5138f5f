import { expect, test } from 'vitest'
import { RowPlaces, type RowRules } from './RowPlaces'

const plain: RowRules = {
  layout: 'column',
  linesDown: false,
  lineGap: 10,
  columnGap: 4,
  align: 'start',
  padding: [0, 0, 0, 0],
  columns: 0,
}

/** Places rows of the given sizes in a view of 100 x 100. */
function places(rules: Partial<RowRules>, sizes: [number, number][]): RowPlaces {
  const rows = new RowPlaces()
  rows.reset(sizes.length, 0, 0)
  sizes.forEach(([width, height], index) => {
    rows.measure(index, width, height)
  })
  rows.arrange({ ...plain, ...rules }, 100, 100)
  return rows
}

const many = (count: number, width: number, height: number): [number, number][] =>
  Array.from({ length: count }, () => [width, height])

test.each<[string, Partial<RowRules>, [number, number][], [number, number][], [number, number]]>([
  [
    'a column of differing heights, centred',
    { align: 'center' },
    [
      [50, 20],
      [80, 30],
      [100, 5],
    ],
    [
      [25, 0],
      [10, 30],
      [0, 70],
    ],
    [100, 75],
  ],
  [
    'a row longer than the view starts at its start',
    { layout: 'row', align: 'center', padding: [1, 2, 3, 4] },
    many(3, 40, 20),
    [
      [4, 1],
      [48, 1],
      [92, 1],
    ],
    [134, 24],
  ],
  [
    'a grid breaks its lines where the next row would not fit',
    { layout: 'grid', align: 'end' },
    [
      [48, 10],
      [48, 30],
      [48, 10],
    ],
    [
      [0, 0],
      [52, 0],
      [52, 40],
    ],
    [100, 50],
  ],
  [
    'a grid with a column count does not ask whether they fit',
    { layout: 'grid', columns: 3 },
    many(4, 48, 10),
    [
      [0, 0],
      [52, 0],
      [104, 0],
      [0, 20],
    ],
    [152, 30],
  ],
  [
    'a grid that scrolls sideways fills columns first',
    { layout: 'grid', linesDown: true },
    many(3, 30, 45),
    [
      [0, 0],
      [0, 55],
      [34, 0],
    ],
    [64, 100],
  ],
  [
    'rows without size take no room and no gap, wherever they stand',
    {},
    [
      [0, 0],
      [10, 10],
      [0, 0],
      [10, 10],
      [0, 0],
    ],
    [
      [0, 0],
      [0, 0],
      [10, 0],
      [0, 20],
      [10, 20],
    ],
    [10, 30],
  ],
])('%s', (_, rules, sizes, expected, content) => {
  const rows = places(rules, sizes)
  expect(expected.map((_, index) => [rows.x[index], rows.y[index]])).toEqual(expected)
  expect([rows.width, rows.height]).toEqual(content)
})

test('finds the row at a position, between rows and behind the last one', () => {
  const rows = places({}, many(3, 10, 20))
  expect([-5, 0, 19, 20, 35, 79, 80].map(at => rows.positionAt(at))).toEqual([0, 0, 0, 1, 1, 2, 3])
})

test('looping rows repeat with their gap in both directions', () => {
  const rows = places({}, many(3, 10, 20))
  rows.looping = true
  expect([-1, 0, 3, 7].map(at => [rows.indexAt(at), rows.startOf(at)])).toEqual([
    [2, -30],
    [0, 0],
    [0, 90],
    [1, 210],
  ])
  expect([-45, -30, 0, 80, 89, 205].map(at => rows.positionAt(at))).toEqual([-2, -1, 0, 3, 3, 7])
})
