/** What a summon or a merge is to build. Everything is -1 when there is nothing to build. */
export class VORandomTowerData {
  constructor(
    readonly camp = -1,
    readonly heroid = -1,
    readonly positionIndex = -1,
    readonly levelUpLevel = -1,
    readonly mixLevel = -1,
    /** A value of the battle's seed list. */
    readonly seed = -1,
  ) {}

  get isEmpty(): boolean {
    return this.heroid === -1
  }
}
