import { component, type Step } from '#views'
import { arrow } from './art'

/** By page: the way from the target to the arrow, and the turn that makes it point back. */
const SIDES = {
  'above the target': [0, -1, 0],
  'below the target': [0, 1, 180],
  'left of the target': [-1, 0, -90],
  'right of the target': [1, 0, 90],
} as const
const sides = Object.entries(SIDES)
const child = 'img_arrow'

const bob = ([x, y, turn]: readonly number[]): Step[] => [
  { child, property: 'rotation', ms: 0, to: [turn] },
  { child, property: 'move', ms: 400, from: [40 * x, 40 * y], to: [62 * x, 62 * y], ease: 'cubicOut' },
  { child, property: 'move', at: 400, ms: 400, from: [62 * x, 62 * y], to: [40 * x, 40 * y], ease: 'circIn' },
]

/** Its middle stands on the target's edge. */
export const ViewGuideArrow = component(
  {
    width: 64,
    height: 64,
    controllers: { arrow_state: ['hidden', ...Object.keys(SIDES)] },
    transitions: Object.fromEntries(
      sides.map(([page, side], at) => [
        `bob${at}`,
        { auto: -1, page: ['arrow_state', page], steps: bob(side) },
      ]),
    ),
  },
  <image src={arrow()} name={child} fill show={{ arrow_state: Object.keys(SIDES) }} />,
)
