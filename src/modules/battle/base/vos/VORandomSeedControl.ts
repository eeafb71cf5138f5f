import { RandomSeed } from '@/utils/RandomSeed'
import { single } from '@/utils/single'
import { chance } from '../chance'
import { SEEDS } from '../rules'

/** The seeds that both clients of a battle share, and the generators made from them. */
export class VORandomSeedControl {
  static readonly getInstance = single(() => new VORandomSeedControl())

  private m_seedArray: readonly number[] = []
  private m_seedIndex = 0
  private m_seedBossIndex = 0

  /** Without a list from the server, this client draws one. */
  setSeedArray(seeds?: readonly number[]): void {
    this.m_seedArray = seeds ?? drawSeeds()
  }

  /** For a new battle: the two clients have played different ones before. */
  rewind(): void {
    this.m_seedIndex = this.m_seedBossIndex = 0
  }

  getSeedArray(): readonly number[] {
    return this.m_seedArray
  }

  getSeedIDByIndex(index: number): number {
    return this.m_seedArray[index] ?? 0
  }

  getSeedObjectByID(seed: number): RandomSeed {
    return new RandomSeed(seed)
  }

  getSeedObjectByIndex(index: number): RandomSeed {
    return new RandomSeed(this.getSeedIDByIndex(index))
  }

  /** Of each seed in turn. */
  getSeedObject(): RandomSeed {
    const generator = this.getSeedObjectByIndex(this.m_seedIndex)
    this.m_seedIndex = this.after(this.m_seedIndex)
    return generator
  }

  /** The same with a turn of its own. */
  getBossSeedObject(): RandomSeed {
    const generator = this.getSeedObjectByIndex(this.m_seedBossIndex)
    this.m_seedBossIndex = this.after(this.m_seedBossIndex)
    return generator
  }

  private after(index: number): number {
    return index + 1 < this.m_seedArray.length ? index + 1 : 0
  }
}

function drawSeeds(): number[] {
  const seeds = new Set<number>()
  while (seeds.size < SEEDS.count) seeds.add(chance.randomMinMaxInt(1, SEEDS.highest))
  return [...seeds]
}
