import type { MonsterValues } from '../monster/MonsterSpawn'
import type { VOPVETimeLine } from './VOPVETimeLine'

/** One wave. */
export class VOPVEInfo {
  /** In rising time; the entries of a group are due together. */
  timelines: VOPVETimeLine[][] = []
  vectorMonsterId: number[] = []
  /** Seconds. */
  waveTime = 0
  /** Its hidden monsters come too. */
  jumpUnit = false
  /** So many waves further it goes on when this one ends. */
  addWaveNum = 1
  /** What its end gives to both players: energy, and kills for heroes who grow by them. */
  addSp = 0
  addKillNum = 0
  /** The boss that is drawn for a versus wave has so many times the hit points of its row. */
  bossStrength = 1
  boss: Readonly<MonsterValues> = {}
}
