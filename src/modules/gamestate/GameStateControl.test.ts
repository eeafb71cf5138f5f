import { expect, test, vi } from 'vitest'
import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import { loader } from '@/engine/Loader'
import { LogUtils } from '@/utils/LogUtils'
import { plugIn } from './feature'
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

test('from home on, the log tells which parts of packages nobody loaded in time', () => {
  vi.spyOn(loader, 'load').mockReturnValue()
  const info = vi.spyOn(LogUtils, 'info').mockReturnValue()
  const load = (name: string, type: number): void =>
    AssetControl.getInstance().loadAsset(name, type, { onCompleteResource() {} })
  plugIn()
  load('gui/early.fui', AssetType.package)
  states.add(GameState.home, { enter() {}, exit() {} })
  states.switchState(GameState.home)
  load('gui/late.fui', AssetType.package)
  load('icon/late.png', AssetType.picture)
  expect(info.mock.calls).toEqual([['resource/gui/late.fui未预加载']])
})
