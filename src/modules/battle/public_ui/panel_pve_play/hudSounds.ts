import { SoundId } from '@/common/sound/SoundId'
import { clock } from '@/engine/clock'
import { BattleSounds } from '@/modules/battle/base/render/feedback/BattleSounds'

export const hudSounds = {
  summon: SoundId.summon,
  levelUp: SoundId.levelUp,
  refusal: SoundId.refused,
  boss: SoundId.bossAlarm,
  wave: SoundId.newWave,
  treasure: SoundId.rewards,
  cast: SoundId.cast,
  lastSecond: SoundId.lastSecond,
  heartbeat: SoundId.heartbeat,
} as const

/** The one that is heard most often is never quite the same. */
const SUMMONS_VARY = 0.03

export function sound(name: keyof typeof hudSounds, pitch = 1): void {
  const rate = name === 'summon' ? 1 + (2 * clock.random() - 1) * SUMMONS_VARY : pitch
  BattleSounds.getInstance().play(hudSounds[name], { rate })
}
