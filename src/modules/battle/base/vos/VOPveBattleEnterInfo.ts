import type { CampaignLevel } from '@/staticdata/cells'
import type { CSVPveBattleData } from '@/staticdata/monsters'
import type { CSVRoguelikeBattleData, PveCampaignTableData } from '@/staticdata/pve'

/** What a battle was entered with. */
export class VOPveBattleEnterInfo {
  m_chapterId = 0
  m_campaignId = 0
  m_gate = 0
  m_isElite = false
  m_pveCampaignTableData: PveCampaignTableData | undefined
  /** Names the waves and the map. */
  m_csvPveBattleData: CSVPveBattleData | undefined
  m_csvRoguelikeBattleData: CSVRoguelikeBattleData | undefined

  /** The picture behind the map; "" if there is none. */
  get mapTexture(): string {
    return this.m_csvPveBattleData?.mapTexture ?? ''
  }

  getVOCampaignLevel(): Readonly<CampaignLevel> | undefined {
    return this.m_pveCampaignTableData?.lvInfo.find(level => level.lv === this.m_gate)
  }
}
