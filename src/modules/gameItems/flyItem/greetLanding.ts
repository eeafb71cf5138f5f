import { SoundControl } from '@/common/sound/SoundControl'
import { ChestSound } from '@/common/sound/SoundId'
import { clock } from '@/engine/clock'
import { tweens } from '@/engine/Tweens'
import { higher } from '@/modules/battle/base/seams/accents'
import type { UIObject } from '@/uikit/UIObject'

const HIGHEST = 10
/** What lands later begins at the lowest tone again. */
const TOGETHER_MS = 400
const SWOLLEN = 1.15
const SWELL_MS = 80

let lastLanding = Number.NEGATIVE_INFINITY
let tone = 0
/** Of counters that are swelling. */
const restScales = new Map<UIObject, number>()

/** A reward has reached its counter: this swells for a moment, and each of several that land together rings higher. */
export function greetLanding(counter: UIObject): void {
  const now = clock.now()
  tone = now - lastLanding < TOGETHER_MS ? Math.min(tone + 1, HIGHEST) : 0
  lastLanding = now
  SoundControl.getInstance().playSoundById(ChestSound.landing, true, { rate: higher(tone) })
  swell(counter)
}

function swell(counter: UIObject): void {
  const rest = restScales.get(counter) ?? counter.uniformScale
  restScales.set(counter, rest)
  tweens.clearAll(counter)
  counter.pivot(0.5)
  tweens.to(counter, { uniformScale: rest * SWOLLEN }, SWELL_MS, 'quadOut', () =>
    tweens.to(counter, { uniformScale: rest }, SWELL_MS, 'quadIn', () => restScales.delete(counter)),
  )
}
