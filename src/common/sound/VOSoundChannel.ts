import type { IPoolObject } from '@/common/pool/IPoolObject'
import type { Playing } from '@/engine/Sounds'

/** A short sound under way. */
export class VOSoundChannel implements IPoolObject {
  /** Milliseconds. */
  duration = 0
  soundChannel: Playing | undefined

  reset(duration: number, soundChannel: Playing): void {
    this.duration = duration
    this.soundChannel = soundChannel
  }

  resetToPool(): void {
    this.duration = 0
    this.soundChannel = undefined
  }
}
