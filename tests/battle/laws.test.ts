import { expect, test } from 'vitest'
import { MODES } from '../../tools/battle/laws/anyBattle'
import { Trial } from '../../tools/battle/laws/Trial'
import { useContent } from '../../tools/battle/useContent'

// A taste of `npm run battle -- --laws`, which plays such battles by the thousand.

useContent()
const trial = new Trial()
const modes = Object.keys(MODES)

// Seeds take turns with the modes. A battle that happens to have no reload is followed by the next of its mode.
test.each(modes.map((mode, seed) => [mode, seed] as const))(
  '%s: with any decks and gear, reloads and greedy fingers, no battle breaks a law',
  (mode, first) => {
    let reloads = 0
    for (let seed = first; !reloads && seed < 9 * modes.length; seed += modes.length) {
      const verdict = trial.judge(seed)
      expect([verdict.mode, ...verdict.faults], `battle ${seed}`).toEqual([mode])
      reloads = verdict.reloads
    }
    expect(reloads).toBeGreaterThan(0)
  },
)
