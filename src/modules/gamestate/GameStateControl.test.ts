import { expect, test } from 'vitest'
import { GameState, GameStateControl } from './GameStateControl'
import { perRole } from './perRole'

const states = GameStateControl.getInstance()

test('the state that is left already sees where the game goes; a state that nobody added changes nothing', () => {
  const told: unknown[] = []
  for (const id of [GameState.battle, GameState.loading, GameState.home])
    states.add(id, {
      enter: () => told.push(`+${id}`),
      exit: () => told.push(`-${id}>${states.getTypeStateCurrent()}`),
    })
  states.on(GameStateControl.EVENT_WHEN_SWITCH, told, (...ids: number[]) => told.push(ids))
  for (const id of [GameState.battle, GameState.loading, 2, GameState.home]) states.switchState(id)
  expect(told).toEqual(['+5', [5, 0, 0], '-5>6', '+6', [6, 5, 0], '-6>4', '+4', [4, 6, 5]])
})

test('what a store knows of a role is gone when the player goes back to the login', () => {
  const role = perRole(() => ({ mails: [] as string[], unread: 0 }))
  role.mails.push('hello')
  role.unread = 1
  states.clearWhenResetGameToLogin()
  expect(role).toEqual({ mails: [], unread: 0 })
})
