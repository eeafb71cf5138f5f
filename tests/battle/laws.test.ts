import { expect, test } from 'vitest'
import { MODES } from '../../tools/battle/laws/anyBattle'
import { Trial } from '../../tools/battle/laws/Trial'
import { useContent } from '../../tools/battle/useContent'

// A taste of `npm run battle -- --laws`, which plays such battles by the thousand.

useContent()
const trial = new Trial()

const modes = Object.keys(MODES)
/** Seeds take turns with the modes. From this one on, each battle has its reload. */
const FIRST = 4 * modes.length

test.each(modes.map((mode, at) => [mode, FIRST + at] as const))(
  '%s: battle %i, with any decks and gear, reloads and greedy fingers, breaks no law',
  (mode, seed) => {
    const { faults, reloads, mode: played } = trial.judge(seed)
    expect([...faults]).toEqual([])
    expect([played, reloads > 0]).toEqual([mode, true])
  },
)
