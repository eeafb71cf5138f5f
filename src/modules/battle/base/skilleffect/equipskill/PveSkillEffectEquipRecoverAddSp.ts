import { SpReason } from '../../kinds'
import { PveRollerControl } from '../../pathunit/controls'
import { showOnBadge } from '../../showOnBadge'
import type { VOTower } from '../../vos/VOTower'
import { AbsRowEffect } from '../AbsRowEffect'
import { effectRecord, sendEffects } from '../effectRecords'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { changeEnergy, highestFirst, piecesOf, playerOfCamp } from '../pieces'

/** A recycled piece returns energy. With a hero p3 it also counts as an ingot, and that hero sends the roller p4. */
export class PveSkillEffectEquipRecoverAddSp extends AbsRowEffect<unknown, VOTower> {
  static override readonly givesEnergy = true

  check(): void {
    const { camp, row } = this
    const player = playerOfCamp(camp)
    changeEnergy(camp, Math.floor(this.energy()), SpReason.granted)
    if (!row.p3) return
    showOnBadge(camp, row.p3, ++player.ingotNum)
    const [lowest] = piecesOf(camp)
      .filter(piece => piece.heroID === row.p3)
      .sort((a, b) => highestFirst(b, a))
    if (!row.p4 || !lowest) return
    PveRollerControl.getInstance().send(lowest, row.p4)
    sendEffects(camp, effectRecord('ingotRoller', player.homeaway, player.ingotNum, row.p3, row.p4))
  }

  private energy(): number {
    const { p1, p2, p3, structTower: worth } = this.row
    const hero = playerOfCamp(this.camp).getBattleHeroByID(p3)
    if (hero)
      return hero.getTrainDataAttributeByType(worth.paramAttribute) * worth.paramMult + worth.paramAbs || 0
    return p2 > 0 ? p2 * this.source.mixData.level : p1
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipRecoverAddSp, [EffectType.equipEnergyAtRecycling])
