import { afterAll, beforeAll, vi } from 'vitest'
import { HintControl } from '@/modules/hint/HintControl'
import { type NodeGame, veteran } from './startGame'
import { takeRewards, tap } from './steps'

/** One veteran for all tests of a file: each goes on where the last one ended. */
export function oneVeteran() {
  const hints = vi.spyOn(HintControl.getInstance(), 'hint')
  const visit = {
    game: undefined as unknown as NodeGame,
    role: () => visit.game.onServer.role,
    lastHint: () => hints.mock.lastCall?.[0],
    tap: (...names: string[]) => tap(visit.game, ...names),
    takeRewards: () => takeRewards(visit.game),
  }
  beforeAll(async () => {
    visit.game = await veteran()
  })
  afterAll(() => visit.game.stop())
  return visit
}
