/*
 * Builds random heroes of the camp's deck on free squares, as actions of that camp. Each round
 * draws a hero from the source's seed, asks for build data and builds at once, so the next round
 * finds the board with that piece on it. The buff travels inside the build request instead of
 * being added afterwards.
 */
import { PTCL_T_Reconnect_Buff_Struct, PTCL_T_Tower_Build_Extra_Struct } from '@/modules/protocol/fight'
import { BuildAction, type BuildExtra } from '../../actions/buildExtra'
import { PveMapControl } from '../../map/PveMapControl'
import { PveActionControl } from '../../PveActionControl'
import { PveTowerControl } from '../../tower/PveTowerControl'
import { drawSome } from '../../utils/drawSome'
import type { VORandomTowerData } from '../../vos/VORandomTowerData'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { playerOfCamp } from '../pieces'

/** Summons p1 heroes of the deck at merge level p2, each with the buff p3. */
export class PveSkillEffectPlayerSkillRandomBuildTower extends AbsRowEffect {
  check(): boolean {
    const { camp, row } = this
    const deck = playerOfCamp(camp).m_heroList
    // With p1 of 3 and two free squares, two come; with none free, the loop is skipped and the
    // result is still true.
    const count = Math.min(row.p1, PveMapControl.getInstance().getTowerPositionNoTower(camp).length)
    for (let i = 0; i < count; i++) {
      const [hero] = drawSome(deck, 1, this.source.randomSeed)
      const data =
        hero && PveTowerControl.getInstance().randomBuildData(camp, { heroId: hero.heroID, mixLevel: row.p2 })
      // Pieces built in earlier rounds stay. An empty deck ends here too, since no hero is drawn.
      if (!data || data.isEmpty) return false
      const { heroid, positionIndex, levelUpLevel, mixLevel, seed } = data
      PveActionControl.getInstance().buildTower(
        camp,
        heroid,
        positionIndex,
        levelUpLevel,
        mixLevel,
        seed,
        camp,
        this.buffOn(data),
      )
    }
    return true
  }

  /** The new piece is named as its own giver. */
  private buffOn({
    heroid,
    positionIndex,
    levelUpLevel,
    mixLevel,
  }: VORandomTowerData): BuildExtra | undefined {
    if (this.row.p3 <= 0) return undefined
    const extra = new PTCL_T_Tower_Build_Extra_Struct()
    // Repeats the values the piece is built with, as it doesn't exist yet and can't be referred to
    // otherwise.
    const towerData = {
      heroID: heroid,
      roleIdentity: this.source.homeaway,
      posIndex: positionIndex,
      levelUpLevel,
      mixLevel,
    }
    extra.action = BuildAction.addBuff
    extra.buffInfo = Object.assign(new PTCL_T_Reconnect_Buff_Struct(), { buffID: this.row.p3, towerData })
    return extra
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillRandomBuildTower, [EffectType.skillSummons])
