import type { HelperConfigTableData } from '@/staticdata/towers'

export const HelperState = { idle: 1, build: 2, mix: 3, levelUp: 4 } as const

/** What the helper has found at its last look. */
export class VOHelper {
  heroNum = 0
  mixLevel = -1
  mixHeroID = -1
  levelUpHeroID = -1
  csvHelperData: HelperConfigTableData | undefined

  reset(): void {
    this.mixLevel = this.mixHeroID = this.levelUpHeroID = -1
  }
}
