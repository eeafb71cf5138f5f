import { actsFor } from '../actions/acting'
import { AbsTowerEffect } from './AbsTowerEffect'
import { drawOne } from './amounts'
import { actions, showAndTell, showOn, summonFree } from './deeds'
import { buffRecord, effectRecord, sendEffects } from './effectRecords'
import { EffectType } from './effectTypes'
import { give, unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp, rebuildPiece, squareOfPiece } from './pieces'

/**
 * A new piece has p1 summons, and each release of its skill spends one on another hero, who gets the buff p3.
 * After the last its level changes by the list's first entry: it becomes another hero, or leaves.
 */
export class PveSkillEffectTowerTypeSummonByTime extends AbsTowerEffect {
  check(): boolean {
    const { tower, row, camp } = this
    if (this.data) tower.m_summonNum = row.p1
    else if (tower.m_summonNum > 0 && actsFor(camp)) this.summon()
    return false
  }

  private summon(): void {
    const { tower, row, camp } = this
    const piece = summonFree(camp, 1, tower.heroID)
    if (!piece) {
      // The board is full. She doesn't wait for her whole time again once a square is free.
      unitOf(tower)?.retrySkillForSkillEffectId(row.id)
      return
    }
    give(piece, [row.p3])
    tower.m_summonNum--
    const count = effectRecord('summonCount', squareOfPiece(tower), tower.homeaway, tower.m_summonNum)
    sendEffects(camp, count, ...(row.p3 > 0 ? [buffRecord([row.p3], piece.voRole)] : []))
    showOn(piece.voRole, row.effectID)
    if (!tower.m_summonNum && row.structIntVec.length && !tower.hasLeft)
      this.retire(tower.mixData.level + row.structIntVec[0])
  }

  private retire(mixLevel: number): void {
    const { tower, camp } = this
    const others = playerOfCamp(camp).m_heroList.filter(hero => hero.heroID !== tower.heroID)
    if (mixLevel <= 0) {
      showAndTell(tower, this.row.p2)
      actions().removeTower(camp, [squareOfPiece(tower)], camp)
    } else if (others.length) rebuildPiece(tower, { heroId: drawOne(others).heroID, mixLevel })
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeSummonByTime, [EffectType.summonsInTime])
