import { SoundControl } from '@/common/sound/SoundControl'

/** Rows of the sound table. */
const DrawSound = { tick: 854_001, win: 854_002, splash: 854_003, grand: 78 } as const

export const playDrawSound = (name: keyof typeof DrawSound): void =>
  SoundControl.getInstance().playSoundById(DrawSound[name])
