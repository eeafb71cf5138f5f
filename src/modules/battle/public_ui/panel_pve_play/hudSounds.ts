import { clock } from '@/engine/clock'
import { BattleSounds } from '@/modules/battle/base/render/feedback/BattleSounds'

export const hudSounds = {
  summon: 1001,
  levelUp: 1003,
  refusal: 73,
  boss: 1020,
  wave: 1021,
  treasure: 48,
} as const

/** The one that is heard most often is never quite the same. */
const SUMMONS_VARY = 0.03

export function sound(name: keyof typeof hudSounds): void {
  const rate = name === 'summon' ? 1 + (2 * clock.random() - 1) * SUMMONS_VARY : 1
  BattleSounds.getInstance().play(hudSounds[name], { rate })
}
