import { timer } from '@/engine/Timer'
import { tweens } from '@/engine/Tweens'

/** The timers and movements of a show, so that all of them end together when it is cut short. */
export class Cues {
  private readonly moved = new Set<unknown>()

  at(ms: number, work: () => void): void {
    timer.once(ms, this, () => work())
  }

  move(...movement: Parameters<typeof tweens.to>): void {
    this.moved.add(movement[0])
    tweens.to(...movement)
  }

  readonly stop = (): void => {
    timer.clearAll(this)
    for (const target of this.moved) tweens.clearAll(target)
    this.moved.clear()
  }
}
