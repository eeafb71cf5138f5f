import type { Drop } from '@/modules/item_datas/itemKinds'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { PveChapterTableData } from '@/staticdata/pve'
import { sumOf } from '@/utils/sumOf'
import { ChapterControl } from '../ChapterControl'
import { BONUS_IDS } from '../chapterRules'
import { isPassed, OpenState, type VOCampaignInfo } from './VOCampaignInfo'

const STARS_A_GATE = 3

/** The campaigns of one chapter. */
export class VOChapter {
  readonly m_pveChapterTableData: PveChapterTableData | undefined
  /** By rising id. */
  readonly m_campaigns: VOCampaignInfo[] = []
  /** The ids of the elite track's star rewards that are taken. */
  takenEliteRewards: readonly number[] = []
  m_openState: number = OpenState.closed
  m_openStateByElite: number = OpenState.closed
  m_voItemReward: VOItemBase | undefined

  constructor(readonly m_id: number) {
    this.m_pveChapterTableData = PveChapterTableData.getData(m_id)
  }

  getAllNormalStar(): number {
    return this.m_openState ? sumOf(this.m_campaigns, each => each.getAllCampainStar()) : 0
  }

  getAllEliteStar(): number {
    return this.m_openStateByElite ? sumOf(this.m_campaigns, each => each.getAllEliteCampainStar()) : 0
  }

  getEliteStarRewardStateByBonusId(bonusId: number): boolean {
    return this.takenEliteRewards.includes(bonusId === 1 || bonusId === 2 ? bonusId : 3)
  }

  get dueEliteBonuses(): number[] {
    const isDue = (id: number): boolean =>
      this.getAllEliteStar() >= id * this.m_campaigns.length && !this.getEliteStarRewardStateByBonusId(id)
    return this.m_openStateByElite === OpenState.closed ? [] : BONUS_IDS.filter(isDue)
  }

  getEliteChapterStarRewardHasNotGet(): boolean {
    return this.dueEliteBonuses.length > 0
  }

  /** The bonuses for stars that wait on a track. */
  bonusPrizes(isElite: boolean): Drop[] {
    const { bonus1 = [], bonus2 = [], bonus3 = [] } = this.m_pveChapterTableData ?? {}
    const due = isElite ? this.dueEliteBonuses : this.m_campaigns.flatMap(({ dueBonuses }) => dueBonuses)
    return due.flatMap(id => [bonus1, bonus2, bonus3][id - 1])
  }

  /** Up to the first campaign that is not passed. Gives whether there is none. */
  updateCampaignOpenStateByNormal(): boolean {
    return this.m_campaigns.every(each => each.updateCampaignOpenState(each.m_campaignLevels, false))
  }

  updateCampaignOpenStateByElite(): boolean {
    return this.m_campaigns.every(each => each.updateCampaignOpenState(each.m_eliteCampaignLevels, true))
  }

  /** Gives whether the player has come to this chapter. */
  updateCampaignCityOpenStateByNormal(): boolean {
    const current = ChapterControl.getInstance().m_pveCurrent
    for (const campaign of this.m_campaigns) {
      const { m_campaignLevels: gates, m_pveCampaignTableData: row } = campaign
      const begun = gates.some(gate => gate.m_state) ? OpenState.open : OpenState.closed
      campaign.openStateNormal = gates.every(isPassed) ? OpenState.passed : begun
      if (campaign.openStateNormal === OpenState.passed) current.campaignIdByPass = row.id
      else if (begun) current.campaignId = row.id
    }
    return this.isOpenNormal()
  }

  /** Whether the elite campaign two before this one is passed. */
  getCampaignOpenStateByID(index: number): boolean {
    return (
      index >= 2 &&
      index < this.m_campaigns.length &&
      this.m_campaigns[index - 2].m_eliteCampaignLevels.every(isPassed)
    )
  }

  isOpenNormal(): boolean {
    return this.m_campaigns.some(each => each.openStateNormal !== OpenState.closed)
  }

  isAllPassNormal(): boolean {
    return this.m_campaigns.every(each => each.m_campaignLevels.every(isPassed))
  }

  isAllPassElite(): boolean {
    return this.m_campaigns.every(each => each.m_eliteCampaignLevels.every(isPassed))
  }

  isPerfectPassElite(): boolean {
    return (
      this.getAllEliteStar() ===
      STARS_A_GATE * this.m_campaigns.flatMap(each => each.m_eliteCampaignLevels).length
    )
  }
}
