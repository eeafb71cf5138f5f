import { actsFor } from '../../actions/acting'
import { opposite } from '../../kinds'
import { MonsterKind } from '../../monster/monsterKinds'
import { PveActionControl } from '../../PveActionControl'
import { TowerAttribute } from '../../tower/attributes'
import { isMonster } from '../../vos/roleKinds'
import { VOPveControl } from '../../vos/VOPveControl'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { playerOfCamp } from '../pieces'

/** Kills monsters of the listed types, and sends p3 to the rival. Others lose p1 percent, up to p2 times its attack. */
export class PveSkillEffectTrainerKillMonster extends AbsRowEffect<number> {
  check(): number {
    const { row, hurtTarget: monster } = this
    if (!isMonster(monster)) return this.data
    if (!row.structIntVec.includes(monster.csvMonsterData.type))
      return Math.min(
        Math.floor((monster.hp * row.p1) / 100),
        this.source.getCurrentAttributeByType(TowerAttribute.attack) * row.p2,
      )
    this.sendToRival()
    const damage = Math.trunc(this.data)
    return damage < monster.hp ? monster.hp + 1 : damage
  }

  private sendToRival(): void {
    const { homeaway, summonMonsterInfo: sent } = playerOfCamp(this.camp)
    if (!this.row.p3 || !sent || !actsFor(this.camp) || !VOPveControl.getInstance().isBattleMod()) return
    PveActionControl.getInstance().addMonsterBySeaBoss({
      ...sent,
      id: this.row.p3,
      homeaway: opposite(homeaway),
      kind: MonsterKind.trainerKill,
    })
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTrainerKillMonster, [EffectType.trainerKill])
