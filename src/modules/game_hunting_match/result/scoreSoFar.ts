/*
 * Works out the score during a battle from live kills and the wave.
 */
import { PveWaveControl } from '@/modules/battle/base/PveWaveControl'
import { VOPveReportControl } from '@/modules/battle/base/vos/VOPveReportControl'
import { COUNTED_KILLS, LEAST_WAVE, scoreOf } from '../huntRules'

/** The points of the running hunt or duel match. */
export function scoreSoFar(): number {
  // In wave 1 the score is 0 despite kills; the wave goes last, as in POINTS.
  const wave = PveWaveControl.getInstance().getWave()
  if (wave < LEAST_WAVE) return 0
  const kills = COUNTED_KILLS.map(type => VOPveReportControl.getInstance().getMonsterDeathNumByType(type))
  return scoreOf([...kills, wave])
}
