import { BattleLoop } from '../BattleLoop'
import { PveControl } from '../PveControl'
import type { BattleRecord } from './BattleRecord'
import { PlayerActions } from './PlayerActions'

/** Plays a record again, at once, and leaves the battle standing after so many ticks and their actions. */
export function replay({ setup, actions, ticks }: BattleRecord, untilTick = ticks): void {
  const loop = BattleLoop.getInstance()
  if (!PveControl.getInstance().enterGame(setup)) return
  PveControl.getInstance().begin()
  for (const { tick, action } of actions) {
    if (tick > untilTick) break
    while (loop.ticks < tick) loop.tick()
    PlayerActions.getInstance().act(action)
  }
  while (loop.ticks < untilTick) loop.tick()
}
