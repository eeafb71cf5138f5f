import { familyChecks } from '../seams/familyChecks'
import { hud } from '../seams/hud'
import { effects } from '../tower/asking'
import { AbsTowerEffect } from './AbsTowerEffect'
import { raised } from './amounts'
import { AMOUNT_EFFECTS } from './effectTypes'
import { piecesOf, sumOfLevels } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

const MORALE = 1593

/** Its strength in percent more for every p1 of the camp's morale. */
export class PveSkillEffectTowerMoraleValueAddDamage extends AbsTowerEffect<number> {
  check(): number {
    return raised(this.data, Math.floor(playerOfCamp(this.camp).moraleNum / this.row.p1) * this.strength)
  }
}

/** Morale is the merge levels of all the camp's pieces, while one stands that lives on it. */
function countMorale(camp: number): void {
  const player = playerOfCamp(camp)
  const hero = player.getBattleHeroBySkillEffect(MORALE)
  if (!hero) return
  player.moraleNum = effects().getBoTowerFormSkillType(MORALE, camp) ? sumOfLevels(piecesOf(camp)) : 0
  hud.updateHeroIconFunctionData(camp, hero.heroID, player.moraleNum)
  effects().checkPlayerMoraleShapeshift(camp)
}

export function plugIn() {
  familyChecks.checkAddPlayerMoraleVlaue = countMorale
  return PveSkillEffectControl.register(
    PveSkillEffectTowerMoraleValueAddDamage,
    AMOUNT_EFFECTS.TowerMoraleValueAddDamage,
  )
}
