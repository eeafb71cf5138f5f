import { CAMPS, Camp } from '../kinds'
import { extras } from '../seams/extras'
import { effectRecord, sendEffects } from '../skilleffect/effectRecords'
import { checkMagicPillHero } from '../tower/heroChecks'
import { VOPveControl } from '../vos/VOPveControl'
import { VOPveReportControl } from '../vos/VOPveReportControl'

/**
 * In a race both players count all kills. Either client may miss one, because it doesn't know the monster or its line is
 * cut, so each tells what it sees, and counts a monster only once.
 */
export function reportKill(pathCamp: number, monsterType: number, gid: number): void {
  const battle = VOPveControl.getInstance()
  if (!battle.isRace()) noteKill(pathCamp, monsterType)
  else if (noteRaceKill(pathCamp, monsterType, gid))
    sendEffects(Camp.own, effectRecord('raceKill', battle.getHomeAwayByCamp(pathCamp), monsterType, gid))
}

/** True if it wasn't known yet. */
export function noteRaceKill(pathCamp: number, monsterType: number, gid: number): boolean {
  const { killed } = VOPveReportControl.getInstance()
  if (killed.has(gid)) return false
  killed.add(gid)
  noteKill(pathCamp, monsterType)
  return true
}

function noteKill(pathCamp: number, monsterType: number): void {
  const report = VOPveReportControl.getInstance()
  report.updateMonster(pathCamp, monsterType)
  for (const camp of CAMPS) if (report.countsKill(camp, pathCamp)) checkMagicPillHero(camp)
  extras.addMythicKill()
}
