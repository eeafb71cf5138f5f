import { chance } from '../chance'
import { effects } from '../tower/asking'
import { AbsDelayedEffect } from './AbsDelayedEffect'
import { summonFree } from './deeds'
import { effectRecord, sendEffects } from './effectRecords'
import { EffectType } from './effectTypes'
import { isBoardOpen } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** As p2; 0 draws a level up to the tower's. */
const OWN_LEVEL = 99

/**
 * A merge brings a free piece of level p2 that is not the hero p4. By its strength as a chance, and in the hero's
 * first p3 merges, more follow that are at least p1 levels lower.
 */
export class PveSkillEffectTowerTypeSummon extends AbsDelayedEffect {
  private levels: number[] = []

  check(): void {
    const { tower, row } = this
    const own = tower.mixData.level
    const first = row.p2 === OWN_LEVEL ? own : row.p2 || chance.randomMinMaxInt(1, own)
    const further = 1 + effects().checkByVORole(tower, tower, EffectType.morePieces, 0)
    this.levels = [first]
    if (chance.getRandomResultHundred(this.strength) || this.merges <= row.p3)
      this.levels.push(
        ...new Array<number>(further).fill(chance.randomMinMaxInt(1, Math.max(1, first - row.p1))),
      )
    this.summonInterval = 50
  }

  private get merges(): number {
    return playerOfCamp(this.camp).getBattleHeroByID(this.tower.heroID)?.passiveMixNum ?? 0
  }

  protected act(): void {
    // The other client has heard of the merge by now, and would count it once more behind this.
    sendEffects(this.camp, effectRecord('mergeCount', this.tower.heroID, this.merges))
    if (isBoardOpen())
      for (const [i, level] of this.levels.entries()) summonFree(this.camp, level, i ? 0 : this.row.p4)
    effects().poolSkillEffectByType(this.type, this)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeSummon, [EffectType.summonsAtMerge])
