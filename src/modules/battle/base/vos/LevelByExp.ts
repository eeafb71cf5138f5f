/** A level that rises with what is gathered during a battle, from 0. */
export class LevelByExp {
  curLevel = 0
  /** All that was gathered. */
  curExp = 0

  /** `expOf` says where a level begins; nothing after the last one. */
  constructor(private readonly expOf: (level: number) => number | undefined) {}

  beginAnew(): void {
    this.curLevel = 0
    this.curExp = this.getCueLevelExp()
  }

  /** Enough for the next level has been gathered. */
  get isNextReached(): boolean {
    return this.curExp >= (this.expOf(this.curLevel + 1) ?? Infinity)
  }

  getCueLevel(): number {
    return this.curLevel
  }

  getCueLevelExp(): number {
    return this.expOf(this.curLevel) ?? 0
  }

  getNextLevelExp(): number {
    return this.expOf(this.curLevel + 1) ?? 0
  }

  /** How far it has come within its level. */
  getCueLevelExpSurplus(): number {
    return this.curExp - this.getCueLevelExp()
  }

  /** How long its level is; 0 for the last one. */
  getCueLevelExpSection(): number {
    return Math.max(0, this.getNextLevelExp() - this.getCueLevelExp())
  }
}
