import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { single } from '@/utils/single'
import type { VOCampaignInfo } from './vos/VOCampaignInfo'
import type { VOChapter } from './vos/VOChapter'

/** Where the player stands among chapters, campaigns and gates, and which of them is being shown. */
export class ChapterControl {
  static readonly getInstance = single(() => perRole(() => new ChapterControl()))

  readonly m_pveCurrent = {
    chapterId: 0,
    chapterIdByPass: 0,
    campaignId: 0,
    campaignIdByPass: 0,
    gate: 0,
    gateByPass: 0,
  }
  readonly m_pveEliteCurrent = { chapterId: 0, chapterIdByPass: 0, gate: 0, gateByPass: 0 }
  /** The bonuses for stars that wait. */
  duePrizes: readonly Drop[] = []
  /** Home leads back to the chapters. */
  m_isOpenChapterUIByExitPve = false
  m_voCampaignInfoByOpen: VOCampaignInfo | undefined = undefined
  m_voEliteChapterByOpen: VOChapter | undefined = undefined
}
