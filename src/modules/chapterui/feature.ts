import { onDemand, panelOnDemand } from '@/common/subloading/onDemand'
import { FightType } from '@/modules/battle/base/fightTypes'
import { RoguelikeEntranceControl } from '@/modules/game_breaktrough/main/RoguelikeEntranceControl'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { waysBack } from '@/modules/home/homeTabs'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { rewarded } from '@/modules/panels/replies'
import { VOPlayAssemble } from '@/modules/playassemble/VOPlayAssemble'
import { RecieveRole } from '@/modules/protocol/role'
import { PveCampaignTableData } from '@/staticdata/pve'
import { ChapterControl } from './ChapterControl'
import { hardnessOf } from './chapterRules'

const openChapters = panelOnDemand(() => import('./ChapterMainControl'), 'ChapterMainControl')
/** It loads only when the server tells of a gate that was passed, or the chapters are opened. */
const withStore = onDemand(() => import('./vos/VOPveCampaign'))

export function plugIn(): void {
  prizePlaces.push({ prizes: () => ChapterControl.getInstance().duePrizes, open: openChapters })
  // The chapters lie behind the brave trials, whose panel opens them again.
  waysBack.chapters = () =>
    ChapterControl.getInstance().m_isOpenChapterUIByExitPve &&
    VOPlayAssemble.getInstance().comeBackTo(RoguelikeEntranceControl.getInstance())
  matchHooks.setup[FightType.chapterGate] = () => {
    const match = VOGameMatchControl.getInstance()
    const [campaign, gate, isElite] = match.getMatchParams()
    const level = PveCampaignTableData.getData(campaign)?.lvInfo[gate]
    ChapterControl.getInstance().m_isOpenChapterUIByExitPve ||= !match.isReconnectBattle
    return level ? { campaignId: level.pveDataId, hardness: hardnessOf(level, !!isElite) } : {}
  }

  RecieveRole.handle({
    __sc__p_role_pvereceivebonus: rewarded(),
    __sc__p_role_synpvecampaigndata: ({ campaigns, chapters }) =>
      withStore(({ VOPveCampaign }) => {
        VOPveCampaign.getInstance().recieveAllChapterStarRewardState(chapters)
        VOPveCampaign.getInstance().recieveAllChapterCampaign(campaigns)
      }),
    __sc__p_role_pvefightresult: result =>
      withStore(({ VOPveCampaign }) => VOPveCampaign.getInstance().recievePveFightResult(result)),
  })
}
