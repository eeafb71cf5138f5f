import { Dispatcher } from '@/engine/Dispatcher'
import { single } from '@/utils/single'

/** The parts of the game of which one at a time owns the screen. */
export const GameState = {
  launch: 1,
  developerLogin: 3,
  home: 4,
  battle: 5,
  /** Between the others, while the next one's files load. */
  loading: 6,
  createRole: 7,
  serverChoice: 8,
  secondBattle: 9,
  homeGuide: 10,
  openingShow: 11,
} as const

export interface IGameState {
  enter(): void
  exit(): void
}

type StateEvent =
  /** With the new state, the one before and the one before that. */
  | 'EVENT_WHEN_SWITCH'
  /** The player goes back to the login. `perRole` clears what stores know of the role. */
  | 'EVENT_WHEN_RELOGIN'

/** Which part of the game owns the screen. The feature of each part adds it here when it plugs itself in. */
export class GameStateControl extends Dispatcher<StateEvent> {
  static readonly getInstance = single(() => new GameStateControl())

  private readonly _stateMap = new Map<number, IGameState>()
  private readonly untold: number[][] = []
  /** Their numbers: the present state, the one before and the one before that; 0 for none. */
  typeGameState = 0
  typeGameStatePrevious = 0
  typeGameStatePreviousBefore = 0

  add(id: number, state: IGameState): void {
    this._stateMap.set(id, state)
  }

  /** Leaves the present state and enters another, or the same one anew. Nothing happens for one that nobody added. */
  switchState(id: number): void {
    const next = this._stateMap.get(id)
    if (!next) return
    const { typeGameState: before, typeGameStatePrevious: beforeThat } = this
    this.typeGameStatePreviousBefore = beforeThat
    this.typeGameStatePrevious = before
    this.typeGameState = id
    const isInner = this.untold.push([id, before, beforeThat]) > 1
    try {
      this._stateMap.get(before)?.exit()
      next.enter()
    } finally {
      if (!isInner) this.tellSwitches()
    }
  }

  /** A state may lead on to the next while it is entered. Listeners hear of both in their order, the present one last. */
  private tellSwitches(): void {
    for (const ids of this.untold) this.event('EVENT_WHEN_SWITCH', ...ids)
    this.untold.length = 0
  }

  /** 0 before the first switch. */
  getTypeStateCurrent(): number {
    return this.typeGameState
  }

  /** A battle runs, or something loads: pop-ups wait for home, and whatever this has closed was not read. */
  get isBusy(): boolean {
    return this.typeGameState === GameState.battle || this.typeGameState === GameState.loading
  }

  clearWhenResetGameToLogin(): void {
    this.event('EVENT_WHEN_RELOGIN')
  }
}
