import { EffectType } from '../skilleffect/effectTypes'
import type { VOTower } from '../vos/VOTower'
import { has, run, type Told } from './asking'

interface Counter {
  /** Effect types that keep it. */
  readonly keptBy: readonly number[]
  readonly field: 'm_energy_num' | 'm_summonNum' | 'm_summonGourdNum' | 'markersNum' | 'm_beMixNum'
  /** The effect that takes up a restored count, and the value it is asked with. */
  readonly tell?: readonly [type: Told, value: boolean]
}

/** The server keeps one count for a tower: the first of these that it has. */
const COUNTERS: readonly Counter[] = [
  {
    keptBy: [EffectType.gathersEnergy, EffectType.snipe],
    field: 'm_energy_num',
    tell: [EffectType.gathersEnergy, false],
  },
  { keptBy: [EffectType.summonsInTime], field: 'm_summonNum' },
  { keptBy: [EffectType.markersByKills], field: 'markersNum', tell: [EffectType.markers, false] },
  { keptBy: [EffectType.formAfterMerges], field: 'm_beMixNum', tell: [EffectType.formAfterMerges, false] },
  {
    keptBy: [EffectType.gourd, EffectType.gourdBuff],
    field: 'm_summonGourdNum',
    tell: [EffectType.gourd, true],
  },
]

/** All that a tower counts, in the order of a scene's `counts`. New ones go to the end: scenes are kept. */
const COUNTS = [
  'm_energy_num',
  'm_summonNum',
  'm_summonGourdNum',
  'markersNum',
  'm_beMixNum',
  'm_attack_num',
] as const

export const countsOf = (tower: VOTower): number[] => COUNTS.map(name => tower[name])

export function restoreCounts(tower: VOTower, counts: readonly number[]): void {
  for (const [at, name] of COUNTS.entries()) tower[name] = counts[at] ?? 0
}

const counterOf = (tower: VOTower) => COUNTERS.find(({ keptBy }) => has(tower, ...keptBy))

export function keptCount(tower: VOTower): number {
  const counter = counterOf(tower)
  return counter ? tower[counter.field] : 0
}

export function restoreCount(tower: VOTower, count: number): void {
  const counter = counterOf(tower)
  if (!counter) return
  tower[counter.field] = count
  if (counter.tell) run(tower, [counter.tell[0]], counter.tell[1])
}

/** The tower is the former one on another square. */
export function goOnCounting(tower: VOTower, former: VOTower): void {
  restoreCounts(tower, countsOf(former))
  restoreCount(tower, keptCount(former))
}
