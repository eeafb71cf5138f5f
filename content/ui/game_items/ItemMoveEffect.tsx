/*
 * Each icon jumps out to its own place, then leaves 60 ms after the one before it, so they arrive
 * as a stream.
 */
import { component, type Step } from '#views'
import { ItemMoveEffectIcon } from './ItemMoveEffectIcon'

const SPREAD = [
  [0, -60],
  [58, -18],
  [36, 50],
  [-36, 50],
  [-58, -18],
]

const way = ([x, y]: number[], i: number): Step[] => {
  const child = `item_${i + 1}`
  // The jump ends at 240, so icon 1 leaves at 260 and icon 5 at 500, landing at 920.
  const at = 260 + 60 * i
  return [
    { child, property: 'alpha', ms: 60, from: [0], to: [1] },
    { child, property: 'xy', ms: 240, from: [0, 0], to: [x, y], ease: 'quadOut' },
    {
      child,
      property: 'xy',
      at,
      ms: 420,
      from: [x, y],
      to: [0, -400],
      ease: 'quadIn',
      endLabel: `frame_end${i + 1}`,
    },
    { child, property: 'alpha', at: at + 400, ms: 40, from: [1], to: [0] },
  ]
}

/** Five icons spring apart and fly to a counter, whose place code puts at the labels. */
export const ItemMoveEffect = component(
  { width: 56, height: 56, passThrough: true, transitions: { effect: SPREAD.flatMap(way) } },
  SPREAD.map((_, i) => <ItemMoveEffectIcon name={`item_${i + 1}`} left={0} top={0} />),
)
