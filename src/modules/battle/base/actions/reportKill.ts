import { CAMPS } from '../kinds'
import { extras } from '../seams/extras'
import { effectRecord, sendEffects } from '../skilleffect/effectRecords'
import { checkMagicPillHero } from '../tower/heroChecks'
import { VOPveControl } from '../vos/VOPveControl'
import { VOPveReportControl } from '../vos/VOPveReportControl'
import { actsFor } from './acting'

/** In a race both players count all kills: each as the player of its path has seen it, or the two numbers would differ. */
export function reportKill(pathCamp: number, monsterType: number): void {
  const battle = VOPveControl.getInstance()
  if (battle.isRace()) {
    if (!actsFor(pathCamp)) return
    sendEffects(pathCamp, effectRecord('raceKill', battle.getHomeAwayByCamp(pathCamp), monsterType))
  }
  noteKill(pathCamp, monsterType)
}

export function noteKill(pathCamp: number, monsterType: number): void {
  const report = VOPveReportControl.getInstance()
  report.updateMonster(pathCamp, monsterType)
  for (const camp of CAMPS) if (report.countsKill(camp, pathCamp)) checkMagicPillHero(camp)
  extras.addMythicKill()
}
