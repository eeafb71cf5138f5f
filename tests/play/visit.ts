import { afterAll, beforeAll, vi } from 'vitest'
import { HintControl } from '@/modules/hint/HintControl'
import { tap } from './eventLife'
import { type NodeGame, veteran } from './startGame'

/** One veteran for all tests of a file: each goes on where the last one ended. */
export function veteransVisit() {
  const hints = vi.spyOn(HintControl.getInstance(), 'hint')
  const visit = {
    game: undefined as unknown as NodeGame,
    role: () => visit.game.onServer.role,
    lastHint: () => hints.mock.lastCall?.[0],
    tap: (...names: string[]) => tap(visit.game, ...names),
    async takeRewards(): Promise<void> {
      await visit.game.see('ViewOpenCompensateRewardInfo')
      await visit.game.wait(2500)
      await visit.tap('btn_confirm')
      await visit.game.seeNo('ViewOpenCompensateRewardInfo')
    },
  }
  beforeAll(async () => {
    visit.game = await veteran()
  })
  afterAll(() => visit.game.stop())
  return visit
}
