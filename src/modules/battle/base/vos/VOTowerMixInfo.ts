/** Why two towers can't be merged. */
export const MixRefusal = {
  none: 0,
  missing: 1,
  notOnBoard: 2,
  sameTower: 4,
  otherCamp: 5,
  otherHero: 6,
  otherLevel: 7,
  highestLevel: 8,
  blocked: 9,
  forbidden: -1,
} as const

export class VOTowerMixInfo {
  isCanMix = true
  mixErrorCode: number = MixRefusal.none

  /** Of several refusals the first is kept. */
  setMixInfo(canMix: boolean, code: number): void {
    if (!this.isCanMix) return
    this.isCanMix = canMix
    this.mixErrorCode = code
  }
}
