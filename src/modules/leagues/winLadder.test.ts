import { expect, test } from 'vitest'
import { StepState, stepInView } from './winLadder'

const { open, earned, taken } = StepState

test.each([
  ['the first prize waits, and later ones were taken', [earned, taken, taken, open], 0],
  ['several wait', [taken, taken, earned, earned, open], 1],
  ['the last one waits', [taken, taken, taken, earned], 2],
  ['nothing waits', [taken, taken, open, open], 1],
  ['nothing was won', [open, open], 0],
])('a ladder opens where %s', (_, states, place) => {
  const steps = states.map((state, at) => ({ winNum: at + 1, startWin: at, prize: [], state }))
  expect(stepInView(steps)).toBe(place)
})
