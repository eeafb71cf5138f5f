import { expect, test, vi } from 'vitest'
import { FightType } from '@/modules/battle/base/fightTypes'
import { NetMod } from '@/modules/battle/base/kinds'
import { PveActionControl } from '@/modules/battle/base/PveActionControl'
import { pass, startBattle } from './fixture'

test('a battle alone against a boss that could not be set up ends, once', () => {
  const lose = vi.spyOn(PveActionControl.getInstance(), 'playerBloodChange').mockImplementation(() => {})
  startBattle({ fightType: FightType.unionWarBoss, netMod: NetMod.robot })
  pass(1000)
  expect(lose).toHaveBeenCalledOnce()
  lose.mockRestore()
})
