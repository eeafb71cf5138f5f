import { PveMapControl } from '../../map/PveMapControl'
import { AIState } from '../AIState'
import type { BOAI } from '../BOAI'
import { pairToMix } from '../pairToMix'

const THINKING_MS = 1000
/** The `mixTime` of robots that merge only to make room. */
const WHEN_FULL = -1
/** The level of robots that never level a hero. */
const BEGINNER = 1

/** The robot makes up its mind. */
export class StateAIIdle {
  private timeLeft = 0

  constructor(private readonly robot: BOAI) {}

  enter(): void {
    this.timeLeft = THINKING_MS
  }

  refresh(elapsedMs: number): void {
    this.timeLeft -= elapsedMs
    if (this.timeLeft < 0) this.robot.switchState(this.decide())
  }

  private decide(): AIState {
    const { voPlayer, config, aiDuration } = this.robot
    const wantsToMix =
      config.mixTime === WHEN_FULL
        ? !PveMapControl.getInstance().getTowerPositionNoTower(voPlayer.camp).length
        : aiDuration >= config.mixTime
    if (wantsToMix && pairToMix(voPlayer.camp)) return AIState.mix
    return config.level !== BEGINNER && voPlayer.getAILevelupHero() ? AIState.levelUp : AIState.build
  }
}
