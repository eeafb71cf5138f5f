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
  { keptBy: [1035, 1015], field: 'm_energy_num', tell: [1035, false] },
  { keptBy: [1060], field: 'm_summonNum' },
  { keptBy: [1531], field: 'markersNum', tell: [1530, false] },
  { keptBy: [1545], field: 'm_beMixNum', tell: [1545, false] },
  { keptBy: [1600, 1601], field: 'm_summonGourdNum', tell: [1600, true] },
]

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
