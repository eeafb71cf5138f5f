/** What feeding one tower to another makes of the merge. */
export class VOFoodSkillResult {
  /** The hero that comes of it; -1: as in any merge. */
  heroid = -1
  /** By how many merge levels it grows. */
  number = 1
  buffId = -1
  /** The reason of the build, by which a hero of two forms keeps its own. */
  reason = 0

  reset(heroid: number, number: number, buffId: number, reason = 0): this {
    this.heroid = heroid
    this.number = number
    this.buffId = buffId
    this.reason = reason
    return this
  }
}
