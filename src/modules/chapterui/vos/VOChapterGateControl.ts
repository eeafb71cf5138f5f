import { ChapterControl } from '../ChapterControl'

export const StarReward = { lacksStars: 0, claimable: 1, taken: 2 } as const

/** Tells the state of a star reward of what is being shown: the campaign, or on the elite track the chapter. */
export class VOChapterGateControl {
  m_bonusId = 0
  m_campaignId = 0
  m_isElite = false

  checkGetStarReward(starsNeeded: number, bonusId: number, campaignId: number, isElite: boolean): number {
    Object.assign(this, { m_bonusId: bonusId, m_campaignId: campaignId, m_isElite: isElite })
    return this.getState(starsNeeded, bonusId, isElite)
  }

  getState(starsNeeded: number, bonusId: number, isElite: boolean): number {
    const { m_voEliteChapterByOpen: chapter, m_voCampaignInfoByOpen: campaign } = ChapterControl.getInstance()
    if (isElite ? chapter?.getEliteStarRewardStateByBonusId(bonusId) : campaign?.getStarRewardStar(bonusId))
      return StarReward.taken
    const stars = (isElite ? chapter?.getAllEliteStar() : campaign?.getAllCampainStar()) ?? 0
    return starsNeeded > stars ? StarReward.lacksStars : StarReward.claimable
  }
}
