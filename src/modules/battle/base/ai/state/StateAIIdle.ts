import { PveMapControl } from '../../map/PveMapControl'
import { PveMonsterControl } from '../../monster/PveMonsterControl'
import { PvePlayerSkillControl } from '../../playerskill/PvePlayerSkillControl'
import { AIState } from '../AIState'
import type { BOAI } from '../BOAI'
import { pairToMix } from '../pairToMix'

const THINKING_MS = 1000
/** How near to the path's end a monster must be. */
const PRESSED = 700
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
    if (this.timeLeft >= 0) return
    this.castIfPressed()
    this.robot.switchState(this.decide())
  }

  /** It keeps its player skill until a monster is well on its way. */
  private castIfPressed(): void {
    const { camp } = this.robot.voPlayer
    const skills = PvePlayerSkillControl.getInstance()
    if (skills.isReady(camp) && PveMonsterControl.getInstance().getMonsterMixDistanceToFinal(camp) < PRESSED)
      skills.playPlayerAttack(camp)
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
