import type { SoundId } from '../src/common/sound/SoundId'

export type SoundName = keyof typeof SoundId

export const soundFile = (name: string): string => `sound/${name}.mp3`
