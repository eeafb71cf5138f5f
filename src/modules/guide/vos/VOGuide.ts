import type { CSVGuideTableData } from '@/staticdata/guide'

/** A step of the running guide. */
export class VOGuide {
  /** The step has taken hold: its target is found, or its condition met. */
  isHasRunned = false
  // The next entries of the row's scripted summons and merges.
  m_guideBuildTowerIndex = 0
  m_guideOtherBuildTowerIndex = 0
  m_guideMixTowerIndex = 0
  m_guideOtherMixTowerIndex = 0

  constructor(
    readonly guideTableData: CSVGuideTableData,
    readonly isThisLinkFinal: boolean,
  ) {}
}
