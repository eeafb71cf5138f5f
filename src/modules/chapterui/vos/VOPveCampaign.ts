import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import type {
  PTCL_S_Role_PVEFightResult,
  PTCL_T_PVE_Campaign,
  PTCL_T_PVE_Chapter,
} from '@/modules/protocol/role'
import { rowsOf } from '@/modules/utils/shapes'
import { PveCampaignTableData } from '@/staticdata/pve'
import type { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { ChapterControl } from '../ChapterControl'
import { BONUS_IDS } from '../chapterRules'
import { OpenState, VOCampaignInfo } from './VOCampaignInfo'
import { VOChapter } from './VOChapter'

/** `campaignType` of the campaign table. */
const Kind = { normal: 1, armyGroup: 3 } as const

const campaignRows = rowsOf(PveCampaignTableData)

/** All chapters, built from the tables, and how far the server says that the player has come in them. */
export class VOPveCampaign extends Dispatcher<'CHAPTERS_CHANGE'> {
  static readonly getInstance = single(() => new VOPveCampaign())

  private readonly role = perRole(() => ({ chapters: undefined as Map<number, VOChapter[]> | undefined }))

  initAllCampaignData(): Map<number, VOChapter[]> {
    const rows = campaignRows().toSorted((a, b) => a.chapter - b.chapter || a.id - b.id)
    const byKind = new Map<number, VOChapter[]>(Object.values(Kind).map(kind => [kind, []]))
    for (const row of rows) {
      const chapters = byKind.get(row.campaignType)
      // A row without gates only names the waves and the map of some other mode.
      if (!chapters || !row.lvInfo.length) continue
      if (chapters.at(-1)?.m_id !== row.chapter) chapters.push(chapterOf(row))
      chapters.at(-1)!.m_campaigns.push(new VOCampaignInfo(row))
    }
    this.role.chapters = byKind
    return byKind
  }

  // --- what the server tells ---

  recieveAllChapterCampaign({ keys, values }: HashMap<number, PTCL_T_PVE_Campaign>): void {
    for (const [at, id] of keys.entries()) this.getVOCampaignInfoByCampaignId(id)?.update(values[at])
    this.updateAllCampaignData()
  }

  recieveAllChapterStarRewardState(records: HashMap<number, PTCL_T_PVE_Chapter>): void {
    for (const chapter of this.getAllPveCampaignListByNormal()) {
      const record = records.getObj(chapter.m_id)
      if (record) chapter.takenEliteRewards = BONUS_IDS.filter(id => record.bonusInfo.getObj(id))
    }
  }

  recievePveFightResult(result: PTCL_S_Role_PVEFightResult): void {
    const campaign = this.getVOCampaignInfoByCampaignId(result.campaign)
    const gate = result.bElite
      ? campaign?.getEliteCampaignLevel(result.gate)
      : campaign?.getCampaignLevel(result.gate)
    if (!gate) return
    gate.m_challengeNumber = result.challengeCount
    if (result.starLevel <= 0) return
    gate.m_star = Math.max(gate.m_star, result.starLevel)
    gate.m_state = OpenState.passed
    this.updateAllCampaignData()
  }

  /** Chapters open one after the other. The elite track follows through those that are passed, and the first one. */
  updateAllCampaignData(): void {
    const { m_pveCurrent: current, m_pveEliteCurrent: elite } = ChapterControl.getInstance()
    const chapters = this.getAllPveCampaignListByNormal()
    let eliteGoesOn = true
    for (const chapter of chapters) {
      const isPassed = chapter.updateCampaignOpenStateByNormal()
      current.chapterId = chapter.m_id
      chapter.m_openState = isPassed ? OpenState.passed : OpenState.open
      if (eliteGoesOn && (isPassed || chapter.m_id === 1)) {
        eliteGoesOn = chapter.updateCampaignOpenStateByElite()
        chapter.m_openStateByElite = eliteGoesOn ? OpenState.passed : OpenState.open
        elite.chapterId = chapter.m_id
        if (eliteGoesOn) elite.chapterIdByPass = chapter.m_id
      }
      if (!isPassed) break
      current.chapterIdByPass = chapter.m_id
    }
    for (const chapter of chapters) if (!chapter.updateCampaignCityOpenStateByNormal()) break
    ChapterControl.getInstance().duePrizes = [...this.bonusPrizes(false), ...this.bonusPrizes(true)]
    this.event('CHAPTERS_CHANGE')
  }

  // --- questions ---

  getAllPveCampaignListByNormal(): readonly VOChapter[] {
    return this.chaptersOf(Kind.normal)
  }

  /** Up to the chapter that the player is in, and the next one as a preview. */
  getShowPveCampaignListByNormal(): VOChapter[] {
    const chapters = this.getAllPveCampaignListByNormal()
    const at = chapters.findIndex(chapter => !chapter.isAllPassNormal())
    return chapters.slice(0, at < 0 ? undefined : at + 2)
  }

  getVOChapter(chapterId: number, kind: number = Kind.normal): VOChapter | undefined {
    return this.chaptersOf(kind).find(chapter => chapter.m_id === chapterId)
  }

  getVOCampaignInfo(chapterId: number, campaignId: number): VOCampaignInfo | undefined {
    const row = PveCampaignTableData.getData(campaignId)
    const chapter = row && this.getVOChapter(chapterId, row.campaignType)
    return chapter?.m_campaigns.find(each => each.m_pveCampaignTableData.id === campaignId)
  }

  getVOCampaignInfoByCampaignId(campaignId: number): VOCampaignInfo | undefined {
    const row = PveCampaignTableData.getData(campaignId || 1)
    return row && this.getVOCampaignInfo(row.chapter, row.id)
  }

  /** The bonuses for stars that wait on a track. */
  bonusPrizes(isElite: boolean): Drop[] {
    return this.getAllPveCampaignListByNormal().flatMap(chapter => chapter.bonusPrizes(isElite))
  }

  getNormalStarByVectorChapter(): number {
    return sumOf(this.getAllPveCampaignListByNormal(), chapter => chapter.getAllNormalStar())
  }

  getEliteStarByVectorChapter(): number {
    return sumOf(this.getAllPveCampaignListByNormal(), chapter => chapter.getAllEliteStar())
  }

  getAllStarByVectorChapter(): number {
    return this.getNormalStarByVectorChapter() + this.getEliteStarByVectorChapter()
  }

  private chaptersOf(kind: number): VOChapter[] {
    return (this.role.chapters ?? this.initAllCampaignData()).get(kind) ?? []
  }
}

function chapterOf(row: PveCampaignTableData): VOChapter {
  const chapter = new VOChapter(row.chapter)
  const { itemRewardId, itemRewardNumber } = chapter.m_pveChapterTableData ?? {}
  if (row.campaignType === Kind.normal && itemRewardId)
    chapter.m_voItemReward = VOItemFactory.createItemDataBy(itemRewardId, false, itemRewardNumber)
  return chapter
}
