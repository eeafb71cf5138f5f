import { sumOf } from '@/utils/sumOf'
import type { Match } from './Match'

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

  /**
   * What it has lost by the heroes of each seat. Where their hits go beyond its loss, whoever has dealt more bears that
   * alone: no made-up hits take a partner's part.
   */
  get harm(): readonly number[] {
    const { dealt, loss } = this
    const parts = dealt.map(each => Math.min(each, Math.floor(loss / dealt.length)))
    const most = dealt.indexOf(Math.max(...dealt))
    return parts.map((part, at) => (at === most ? part + loss - sumOf(parts) : part))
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
