import { actsFor } from '../actions/acting'
import { EffectPlace } from '../actions/effectKinds'
import { chance } from '../chance'
import { opposite } from '../kinds'
import { PveMapControl } from '../map/PveMapControl'
import { show } from '../seams/show'
import type { VOTowerPosition } from '../vos/VOTowerPosition'
import { AbsTowerEffect } from './AbsTowerEffect'
import { actions } from './deeds'
import { hexRecord, sendEffects } from './effectRecords'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { hexSquare, playerOfCamp } from './pieces'

/**
 * Strikes p1 to p2 squares of the other camp. Each piece there becomes any hero of its deck, with the listed
 * buffs.
 */
export class PveSkillEffectTowerRandomHero extends AbsTowerEffect {
  check(): void {
    const { tower, row, camp } = this
    if (!actsFor(camp)) return
    const other = opposite(camp)
    const squares = [...PveMapControl.getInstance().getAllTowerPosition(other)]
    const count = Math.min(tower.randomSeed!.randomMinMaxInt(row.p1, row.p2), squares.length)
    for (let i = 0; i < count; i++) {
      const [square] = squares.splice(chance.randomMinMaxInt(0, squares.length - 1), 1)
      if (row.effectID) {
        show.boneAtSquare(square, row.effectID)
        actions().effectSyncBoneType(other, row.effectID, EffectPlace.square, 0, square.index, camp)
      }
      this.strike(square)
    }
  }

  /** By the client that plays the board: a merge may still be on its way to the other's copy. */
  private strike(square: VOTowerPosition): void {
    const { row, camp } = this
    const hexer = this.tower.cloneTower()
    if (actsFor(square.camp)) hexSquare(square.camp, square.index, row.structIntVec, hexer)
    else sendEffects(camp, hexRecord(square, playerOfCamp(square.camp).homeaway, row.structIntVec, hexer))
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerRandomHero, [EffectType.hexesRival])
