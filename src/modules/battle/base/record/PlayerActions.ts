import { single } from '@/utils/single'
import { BattleLoop } from '../BattleLoop'
import type { BattleSetup } from '../BattleSetup'
import type { BattleRecord, PlayerAction } from './BattleRecord'
import { perform } from './perform'

/** The one door through which a person acts on the battle, always between two ticks. It writes down what comes in. */
export class PlayerActions {
  static readonly getInstance = single(() => new PlayerActions())

  private setup!: BattleSetup
  private actions: BattleRecord['actions'][number][] = []

  reset(setup: BattleSetup): void {
    this.setup = setup
    this.actions = []
  }

  /** What is refused is written down too: it may have drawn, or switched something off. */
  act(action: PlayerAction): void {
    this.actions.push({ tick: BattleLoop.getInstance().ticks, action })
    perform(action)
  }

  /** The battle up to now. */
  get record(): BattleRecord {
    return { setup: this.setup, actions: [...this.actions], ticks: BattleLoop.getInstance().ticks }
  }
}
