/** What feeding one tower to another makes of the merge. */
export class VOFoodSkillResult {
  /** The hero that comes of it; -1: as in any merge. */
  heroid = -1
  /** By how many merge levels it grows. */
  number = 1
  buffId = -1

  reset(heroid: number, number: number, buffId: number): this {
    this.heroid = heroid
    this.number = number
    this.buffId = buffId
    return this
  }
}
