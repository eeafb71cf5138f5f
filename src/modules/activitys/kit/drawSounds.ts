/*
 * Plays the sound of a draw by its name in `DrawSound`.
 */
import { SoundControl } from '@/common/sound/SoundControl'
import { DrawSound } from '@/common/sound/SoundId'

export const playDrawSound = (name: keyof typeof DrawSound): void =>
  SoundControl.getInstance().playSoundById(DrawSound[name])
