import { expect, test, vi } from 'vitest'
import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import { SoundControl } from '@/common/sound/SoundControl'
import { browser } from '@/engine/browser'
import { loader } from '@/engine/Loader'
import { stage } from '@/engine/Stage'
import { LogUtils } from '@/utils/LogUtils'
import { plugIn } from './feature'
import { GameState, GameStateControl } from './GameStateControl'
import { PageVisibility } from './PageVisibility'
import { perRole } from './perRole'

const states = GameStateControl.getInstance()

test('the state that is left already sees where the game goes; a state that nobody added changes nothing', () => {
  const told: unknown[] = []
  for (const id of [GameState.battle, GameState.loading, GameState.home])
    states.add(id, {
      enter: () => told.push(`+${id}`),
      exit: () => told.push(`-${id}>${states.getTypeStateCurrent()}`),
    })
  states.on('EVENT_WHEN_SWITCH', told, (...ids: number[]) => told.push(ids))
  for (const id of [GameState.battle, GameState.loading, 2, GameState.home]) states.switchState(id)
  expect(told).toEqual(['+5', [5, 0, 0], '-5>6', '+6', [6, 5, 0], '-6>4', '+4', [4, 6, 5]])
})

test('a state that leads on at once is told before the one it leads to', () => {
  const told: unknown[] = []
  states.add(GameState.launch, { enter: () => states.switchState(GameState.battle), exit() {} })
  states.on('EVENT_WHEN_SWITCH', told, (...ids: number[]) => told.push(ids))
  states.switchState(GameState.launch)
  expect(told).toEqual([
    [1, 4, 6],
    [5, 1, 4],
  ])
})

test('a game that nobody sees is silent, and comes back as the player had it', () => {
  const sound = SoundControl.getInstance()
  const muted = (): boolean[] => [sound.musicMuted, sound.soundMuted]
  const host = PageVisibility.getInstance()
  host.watch()
  sound.chooseMusic(false)
  const seen = vi.spyOn(browser, 'isVisible', 'get').mockReturnValue(false)
  stage.event('visibilitychange')
  host.updateQQVisible(false)
  host.updateQQVisible(true)
  expect(muted()).toEqual([true, true])
  seen.mockRestore()
  stage.event('visibilitychange')
  expect(muted()).toEqual([true, false])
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
