import { AIConfigTableData } from '@/staticdata/monsters'
import { single } from '@/utils/single'
import type { ITick } from '../ITick'
import { Camp } from '../kinds'
import { PveStateControl } from '../state/PveStateControl'
import type { VOBattlePlayer } from '../vos/VOBattlePlayer'
import { AIState } from './AIState'
import { BOAI } from './BOAI'

/** Each camp has a robot, which plays it once it is switched on. */
export class AIPlayerControl implements ITick {
  static readonly getInstance = single(() => new AIPlayerControl())

  /** By camp. */
  private readonly robots: (BOAI | undefined)[] = []
  private isPause = false

  /** In place of the camp's former one. It is switched off. */
  addAIPlayer(player: VOBattlePlayer, configId: number): void {
    player.aiConfig = AIConfigTableData.getData(configId)
    this.robots[player.camp] = player.aiConfig && new BOAI(player, player.aiConfig)
    this.isPause = false
  }

  /** Without heroes it stays off. */
  setAIActive(camp: number, isActive: boolean): void {
    const robot = this.robots[camp]
    if (robot) robot.active = isActive && robot.voPlayer.m_heroList.length > 0
  }

  /** Robots forget what they were about to do. */
  resetAIPlayer(): void {
    for (const robot of this.robots) if (robot?.active) robot.switchState(AIState.idle)
  }

  setAIPause(isPause: boolean): void {
    this.isPause = isPause
  }

  refresh(elapsedMs: number): void {
    if (this.isPause || !PveStateControl.getInstance().isPlay()) return
    this.robots[Camp.own]?.refresh(elapsedMs)
    this.robots[Camp.other]?.refresh(elapsedMs)
  }
}
