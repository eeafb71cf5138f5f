import { expect, test } from 'vitest'
import { MODES } from '../../tools/battle/laws/anyBattle'
import { Trial } from '../../tools/battle/laws/Trial'
import { useContent } from '../../tools/battle/useContent'

// A taste of `npm run battle -- --laws`, which plays such battles by the thousand.

useContent()
const trial = new Trial()

// Seeds take turns with the modes. With the first ones, each battle has its reload.
test.each(Object.keys(MODES).map((mode, seed) => [mode, seed] as const))(
  '%s: battle %i, with any decks and gear, reloads and greedy fingers, breaks no law',
  (mode, seed) => {
    const { faults, reloads, mode: played } = trial.judge(seed)
    expect([...faults]).toEqual([])
    expect([played, reloads > 0]).toEqual([mode, true])
  },
)
