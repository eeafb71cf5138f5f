/*
 * Compares the own camp's monster distance with a limit and passes the HUD the yes or no. `reset`
 * picks that limit from the player's score and the battle mode, so `refresh` does nothing until it
 * has run. Where it finds no limit, the HUD is never called from here.
 */
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import type { ITick } from '../ITick'
import { Camp } from '../kinds'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { hud } from '../seams/hud'
import { VOPveControl } from '../vos/VOPveControl'

const INTERVAL_MS = 500

/** Tells the panels whether a monster is about to reach the player. */
export class PveShowCloseFinalControl implements ITick {
  static readonly getInstance = single(() => new PveShowCloseFinalControl())

  private m_curInterval = 0
  /** From this distance on a monster is close. Absent where the player gets no warning. */
  private limit: number | undefined

  reset(): void {
    this.m_curInterval = 0
    this.limit = limitOfThisBattle()
  }

  refresh(elapsedMs: number): void {
    if (this.limit === undefined) return
    this.m_curInterval += elapsedMs
    if (this.m_curInterval < INTERVAL_MS) return
    // Time beyond the interval is dropped, not carried over: ticks of 200 ms report at 600 ms,
    // then at 1200.
    this.m_curInterval = 0
    const distance = PveMonsterControl.getInstance().getMonsterMixDistanceToFinal(Camp.own)
    hud.updateMonsterCloseFinal(this.limit >= distance)
  }
}

function limitOfThisBattle(): number | undefined {
  const battle = VOPveControl.getInstance()
  const { score } = battle.m_playerInfoMe.roleInfo
  const highest = setting('pve_showCloseFinal_score_max')
  if (score < setting('pve_showCloseFinal_score_min')) return undefined
  // A maximum of -1 means no upper bound. Scores equal to either bound still get the warning.
  if (highest !== -1 && score > highest) return undefined
  if (!battle.isCooperationMod()) return setting('battle_helper_closeFinal_distance')
  if (battle.isUnionBoss() || battle.isRace()) return undefined
  return setting('battle_helper_closeFinal_distance_co')
}
