import { CSVMonsterData } from '@/staticdata/monsters'
import { Side } from '../kinds'
import { VOMonsterSummon } from '../vos/VOMonsterSummon'
import { VOPVEInfo } from '../vos/VOPVEInfo'
import type { VOPVETimeLine } from '../vos/VOPVETimeLine'
import type { MonsterValues } from './MonsterSpawn'

/** Monsters of one sort that come one after the other. */
export interface PackScript extends MonsterValues {
  id: number
  /** Seconds after the wave began. */
  at: number
  /** Absent: one. */
  count?: number
  /** Seconds between two of them. Absent: one. */
  every?: number
  /** Absent: both sides get them. */
  side?: number
  /** They come only in a wave that is jumped to. */
  hidden?: boolean
}

export interface WaveScript extends Partial<Pick<VOPVEInfo, 'addWaveNum' | 'addSp' | 'addKillNum'>> {
  /** Seconds until the boss comes. */
  time: number
  /** Multiplies hit points and shields of the packs and of `sent`. */
  strength?: number
  packs: readonly PackScript[]
  /** What kills send to the other side from now on. */
  sent?: MonsterValues & { hp: number }
  /** Whichever boss is drawn; its `strength` multiplies its hit points. */
  boss?: MonsterValues & { strength?: number }
}

/** The named entry that a battle's row gives as `pveXmlId`: its waves in their order. */
export type SpawnScript = readonly WaveScript[]

const BOTH_SIDES = [Side.home, Side.away]

export function unitOf({ time, strength = 1, packs, sent, boss, ...rest }: WaveScript): VOPVEInfo {
  const unit = Object.assign(new VOPVEInfo(), rest)
  unit.waveTime = time
  unit.bossStrength = boss?.strength ?? 1
  unit.boss = boss ?? {}
  unit.vectorMonsterId = [...new Set(packs.map(pack => pack.id))]

  const summon = sent && new VOMonsterSummon().reset(-1, { ...sent, ...stronger(sent.hp, sent, strength) })
  const entries = packs.flatMap(pack => entriesOf(pack, strength, summon)).sort((a, b) => a.time - b.time)
  for (const entry of entries) {
    const group = unit.timelines.at(-1)
    if (group?.[0].time === entry.time) group.push(entry)
    else unit.timelines.push([entry])
  }
  return unit
}

function entriesOf(pack: PackScript, strength: number, voMonsterSummon?: VOMonsterSummon): VOPVETimeLine[] {
  const { id, at, count = 1, every = 1, side, hidden = false, ...values } = pack
  const hp = values.hp !== undefined && values.hp >= 0 ? values.hp : (CSVMonsterData.getData(id)?.hp ?? 0)
  const common = { ...values, ...stronger(hp, values, strength), enemyid: id, hidden, voMonsterSummon }
  return Array.from({ length: count }, (_, i) => Math.round((at + i * every) * 1000)).flatMap(time =>
    (side ? [side] : BOTH_SIDES).map(homeaway => ({ ...common, time, homeaway })),
  )
}

const stronger = (hp: number, { shield = 0 }: MonsterValues, strength: number) => ({
  hp: Math.round(hp * strength),
  shield: Math.round(shield * strength),
})
