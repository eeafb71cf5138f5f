import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import { guarded } from '@/engine/report'
import { GameState, GameStateControl, type IGameState } from '@/modules/gamestate/GameStateControl'
import type { BattlePlug } from './BattlePlug'
import { PveControl } from './base/PveControl'
import { BattleScreen } from './base/render/BattleScreen'
import { BoneEffect } from './base/render/BoneEffect'
import { SubloadingPve } from './loading/SubloadingPve'

/** The battle owns the screen. However this state is left, the battle ends with it. */
export class StateGameBattle implements IGameState {
  /** A battle has its players and has not been torn down; its files may still be loading. */
  isPrepared = false

  constructor(private readonly plugs: readonly BattlePlug[]) {}

  enter(): void {
    // Whoever comes back from a reload sees one bar all the way: the loading screen would still lack its pictures.
    OpeningScreen.getInstance().remove()
    BattleScreen.getInstance().enter()
    for (const plug of this.plugs) plug.enter?.()
    PveControl.getInstance().begin()
    SubloadingPve.fetchLater()
  }

  exit(): void {
    this.destroy()
    // One that fails must not keep the player from going home.
    for (const { exit } of this.plugs) if (exit) guarded('battle', exit, undefined, [])
    BoneEffect.dismissAll()
    BattleScreen.getInstance().exit()
  }

  /** Makes way for a new battle: the one that runs ends, and whatever loads is given up. */
  leave(): void {
    const states = GameStateControl.getInstance()
    if (states.getTypeStateCurrent() === GameState.battle) states.switchState(GameState.loading)
    GameSubloadingControl.getInstance().stop()
    this.destroy()
  }

  /** A battle may end before it was ever shown: the player is led from its loading to home or to the login. */
  onSwitch(): void {
    const state = GameStateControl.getInstance().getTypeStateCurrent()
    if (state !== GameState.battle && state !== GameState.loading) this.destroy()
  }

  private destroy(): void {
    if (this.isPrepared) PveControl.getInstance().destroy()
    this.isPrepared = false
  }
}
