import { PveMapControl } from '../../map/PveMapControl'
import { PveMonsterControl } from '../../monster/PveMonsterControl'
import { PvePlayerSkillControl } from '../../playerskill/PvePlayerSkillControl'
import { wasteOf } from '../../playerskill/timing'
import { VOPveControl } from '../../vos/VOPveControl'
import { AIState } from '../AIState'
import type { BOAI } from '../BOAI'
import { pairToMix } from '../pairToMix'

const THINKING_MS = 1000
/** How near to the path's end a monster must be. */
const PRESSED = 700
/** Up to this level a robot levels heroes only when nothing else is left to buy. */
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

  /** It keeps its player skill until a monster is well on its way. A guild's boss stands still, and is always there. */
  private castIfPressed(): void {
    const { camp } = this.robot.voPlayer
    const skills = PvePlayerSkillControl.getInstance()
    const isPressed =
      VOPveControl.getInstance().isUnionBoss() ||
      PveMonsterControl.getInstance().getMonsterMixDistanceToFinal(camp) < PRESSED
    const skill = skills.getBOPlayerSkillByCamp(camp)?.voRole.csvSkillTable
    if (isPressed && skill && skills.isReady(camp) && !wasteOf(camp, skill)) skills.playPlayerAttack(camp)
  }

  /** It merges only to make room, and some robots think of that late: an emptied board would look like giving up. */
  private decide(): AIState {
    const { voPlayer, config, aiDuration } = this.robot
    const isFull = !PveMapControl.getInstance().getTowerPositionNoTower(voPlayer.camp).length
    if (isFull && aiDuration >= config.mixTime && pairToMix(voPlayer)) return AIState.mix
    const mayLevelUp = isFull || config.level > BEGINNER
    return mayLevelUp && voPlayer.getAILevelupHero() ? AIState.levelUp : AIState.build
  }
}
