import { SoundControl } from '@/common/sound/SoundControl'

export const hudSounds = {
  summon: 1001,
  levelUp: 1003,
  refusal: 73,
  boss: 1020,
  wave: 1021,
  treasure: 48,
} as const

export const sound = (name: keyof typeof hudSounds): void =>
  SoundControl.getInstance().playSoundById(hudSounds[name])
