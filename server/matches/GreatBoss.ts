import { sumOf } from '@/utils/sumOf'
import type { Match } from './Match'

/** Its id: the first special monster, on the side at home. */
export const GREAT_BOSS = 61_001

/** The boss of a guild or a bounty, and what partners have done to it. */
export class GreatBoss {
  constructor(
    private readonly match: Match,
    /** What others have left of it. */
    readonly hp: number,
  ) {}

  get isDead(): boolean {
    return this.loss === this.hp
  }

  get left(): number {
    return this.hp - this.loss
  }

  /** What it has lost by the heroes of each seat. Whoever has dealt more bears what went beyond its end. */
  get harm(): readonly number[] {
    const { dealt, loss } = this
    const most = dealt.indexOf(Math.max(...dealt))
    return dealt.map((each, at) => (at === most ? each + loss - sumOf(dealt) : each))
  }

  /** By the heroes of this seat. */
  hit(drop: number, by: number): void {
    this.dealt[by] = Math.max(0, this.dealt[by] + drop)
  }

  private get dealt(): number[] {
    const { fight, seats } = this.match
    const none = seats.map(() => 0)
    if (fight) fight.harm ??= none
    return fight?.harm ?? none
  }

  private get loss(): number {
    return Math.min(sumOf(this.dealt), this.hp)
  }
}
