import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'

/** For screens that no other one takes away: they close with the role, and when home is left. */
export function endsAwayFromHome(panel: { hideScene(): void }): void {
  const states = GameStateControl.getInstance()
  states.on('EVENT_WHEN_RELOGIN', panel, panel.hideScene)
  states.on('EVENT_WHEN_SWITCH', panel, (state: number) => {
    if (state !== GameState.home) panel.hideScene()
  })
}
