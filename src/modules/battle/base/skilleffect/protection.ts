import { effects, run } from '../tower/asking'
import { Hostile, PveTowerShieldUtils } from '../utils/PveTowerShieldUtils'
import type { VOTower } from '../vos/VOTower'

/** Whether a piece is spared a boss's effect of this type. One that is not hears of it first. */
export function withstands(tower: VOTower, effectType: number): boolean {
  if (
    effects().checkByVORole(tower, tower, 1038, false, effectType) ||
    PveTowerShieldUtils.checkShield(tower, Hostile.monster)
  )
    return true
  run(tower, [1063, 1094])
  return false
}
