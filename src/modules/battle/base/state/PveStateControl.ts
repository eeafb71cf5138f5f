import type { ForEach } from '@/utils/ForEach'
import { single } from '@/utils/single'
import type { ITick } from '../ITick'
import { BattleState } from '../kinds'
import type { IStatePVE } from './IStatePVE'
import { StatePVEEnd } from './StatePVEEnd'
import { StatePVEFailed } from './StatePVEFailed'
import { StatePVEPlayBoss } from './StatePVEPlayBoss'
import { StatePVEPlayMonster } from './StatePVEPlayMonster'
import { StatePVESelectBattleArray } from './StatePVESelectBattleArray'
import { StatePVEStart } from './StatePVEStart'
import { StatePVEWaveEnd } from './StatePVEWaveEnd'
import { StatePVEWin } from './StatePVEWin'

/** Which phase the battle is in. */
export class PveStateControl implements ITick {
  static readonly getInstance = single(() => new PveStateControl())

  readonly opening = new StatePVEStart()
  /** Knows the time until the boss. */
  readonly monsterPhase = new StatePVEPlayMonster()
  private readonly bossPhase = new StatePVEPlayBoss()
  private readonly stateDic: ForEach<typeof BattleState, IStatePVE | undefined> = {
    [BattleState.start]: this.opening,
    [BattleState.selectArray]: new StatePVESelectBattleArray(),
    [BattleState.monsters]: this.monsterPhase,
    [BattleState.boss]: this.bossPhase,
    [BattleState.failed]: new StatePVEFailed(),
    [BattleState.won]: new StatePVEWin(),
    [BattleState.end]: new StatePVEEnd(),
    [BattleState.waveEnd]: new StatePVEWaveEnd(),
  }
  private stateCurrent: IStatePVE | undefined
  private stateCurrentType = 0

  /** The current state is left and entered again; a number without a state does nothing. */
  switchState(type: number): void {
    const next = this.stateDic[type]
    if (!next) return
    this.stateCurrent?.exit()
    this.stateCurrentType = type
    this.stateCurrent = next
    next.enter()
  }

  getState(): number {
    return this.stateCurrentType
  }

  getStatePVE(): IStatePVE | undefined {
    return this.stateCurrent
  }

  /** Of the phase's timer; endless while none runs. */
  get timeLeft(): number {
    return this.stateCurrent?.timeLeft ?? Number.POSITIVE_INFINITY
  }
  set timeLeft(ms: number) {
    if (this.stateCurrent) this.stateCurrent.timeLeft = ms
  }

  /** Monsters are in play. */
  isPlay(): boolean {
    return this.stateCurrentType === BattleState.monsters || this.stateCurrentType === BattleState.boss
  }

  refresh(elapsedMs: number): void {
    this.stateCurrent?.refresh(elapsedMs)
  }

  /** For a restored battle, whose bosses are there already. */
  removeBossStateTimer(): void {
    if (this.stateCurrentType === BattleState.boss) this.bossPhase.removeTimer()
  }

  /** `getState` goes on answering with the last state. */
  destroy(): void {
    this.bossPhase.removeTimer()
    this.stateCurrent?.exit()
    this.stateCurrent = undefined
  }
}
