import type { AIConfigTableData } from '@/staticdata/monsters'
import type { ITick } from '../ITick'
import type { VOBattlePlayer } from '../vos/VOBattlePlayer'
import { AIState } from './AIState'
import { StateAIBuild } from './state/StateAIBuild'
import { StateAIIdle } from './state/StateAIIdle'
import { StateAILevelUp } from './state/StateAILevelUp'
import { StateAIMix } from './state/StateAIMix'

/** A robot: it decides once a second, takes its time, and then acts by the same rules as a person. */
export class BOAI implements ITick {
  active = false
  /** For how long it has played. */
  aiDuration = 0
  stateType: AIState = AIState.idle

  private readonly states = {
    [AIState.idle]: new StateAIIdle(this),
    [AIState.build]: new StateAIBuild(this),
    [AIState.mix]: new StateAIMix(this),
    [AIState.levelUp]: new StateAILevelUp(this),
  }

  constructor(
    readonly voPlayer: VOBattlePlayer,
    readonly config: AIConfigTableData,
  ) {
    this.switchState(AIState.idle)
  }

  switchState(type: AIState): void {
    this.stateType = type
    this.states[type].enter()
  }

  refresh(elapsedMs: number): void {
    if (!this.active) return
    this.states[this.stateType].refresh(elapsedMs)
    this.aiDuration += elapsedMs
  }
}
