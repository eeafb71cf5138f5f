import type { StructDelayRange } from '@/staticdata/cells'
import { chance } from '../../chance'
import { AIState } from '../AIState'
import type { BOAI } from '../BOAI'

/** The robot has decided: after a delay it tries, and whatever comes of it, thinks again. */
export abstract class AbsStateAIAction {
  private delay = 0

  constructor(protected readonly robot: BOAI) {}

  enter(): void {
    const ranges = this.delays()
    const { min, max } = ranges[this.robot.voPlayer.getPriorityKeyIndex()] ??
      ranges.at(-1) ?? { min: 0, max: 0 }
    this.delay = min > max ? 0 : ((10000 * chance.random()) % (max + 1 - min)) + min
  }

  refresh(elapsedMs: number): void {
    this.delay -= elapsedMs
    if (this.delay > 0) return
    this.act()
    this.robot.switchState(AIState.idle)
  }

  protected abstract delays(): readonly Readonly<StructDelayRange>[]
  protected abstract act(): void
}
