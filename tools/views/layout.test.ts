import { expect, test } from 'vitest'
import type { Place } from './layout'
import { layoutOf } from './sizes'
import { type Children, component, type Elements } from './vocabulary'

const el = <K extends keyof Elements>(type: K, props: Elements[K], ...children: Children[]) => ({
  type,
  props: { ...props, children },
})

/** Place and follow of the named elements, in a component of 200 x 100. */
function placed(tree: Children): Record<string, Place[]> {
  const { placed } = layoutOf(component({ width: 200, height: 100 }, tree))
  const found: Record<string, Place[]> = {}
  for (const [{ props }, { place, follow }] of placed)
    if (props.name) found[props.name] = [place, ...(follow ? [follow] : [])]
  return found
}

const graph = (name: string, props: Elements['graph'] = {}) => el('graph', { name, ...props })
const picture = { key: 'a', width: 20, height: 10, svg: '' }

test.each<[string, Children, Record<string, Place[]>]>([
  [
    'a row shares its free room and keeps what has a height in the middle',
    el('row', { gap: 10, padding: 10 }, graph('icon', { width: 30, height: 20 }), graph('rest', { grow: 1 })),
    {
      icon: [
        [10, 40, 30, 20],
        [0, 0.5, 0, 0],
      ],
      rest: [
        [50, 10, 140, 80],
        [0, 0, 1, 1],
      ],
    },
  ],
  [
    'boxes with a width keep it in a row that is too long; others give way',
    el(
      'row',
      {},
      el('column', { name: 'fixed', width: 60, height: 10 }),
      el('column', { name: 'open', height: 10 }, graph('long', { width: 300, height: 10 })),
    ),
    {
      fixed: [
        [0, 45, 60, 10],
        [0, 0.5, 0, 0],
      ],
      open: [
        [60, 45, 140, 10],
        [0, 0.5, 1, 0],
      ],
      long: [
        [60, 45, 300, 10],
        [0, 0.5, 0, 0],
      ],
    },
  ],
  [
    'a stack lays its children over each other, each in the middle, and is as large as the largest',
    el(
      'row',
      { align: 'start' },
      el(
        'stack',
        { name: 'all' },
        graph('large', { width: 60, height: 40 }),
        el('image', { name: 'small', src: picture }),
      ),
    ),
    { all: [[0, 0, 60, 40]], large: [[0, 0, 60, 40]], small: [[20, 15, 20, 10]] },
  ],
  [
    'what is pinned takes no room and follows the edges that it is pinned to',
    [
      graph('ground', { fill: true }),
      graph('corner', { right: 5, bottom: 5, width: 10, height: 10 }),
      graph('strip', { left: 20, right: 20, top: 0, height: 8 }),
      graph('middle', { center: 'x', top: 0, width: 50, height: 10 }),
      el('image', { name: 'squeezed', src: picture, center: 'x', top: 60, bottom: 36 }),
    ],
    {
      ground: [
        [0, 0, 200, 100],
        [0, 0, 1, 1],
      ],
      corner: [
        [185, 85, 10, 10],
        [1, 1, 0, 0],
      ],
      strip: [
        [20, 0, 160, 8],
        [0, 0, 1, 0],
      ],
      middle: [
        [75, 0, 50, 10],
        [0.5, 0, 0, 0],
      ],
      squeezed: [
        [90, 60, 20, 4],
        [0.5, 0, 0, 1],
      ],
    },
  ],
])('%s', (_, tree, expected) => {
  expect(placed(tree)).toEqual(expected)
})
