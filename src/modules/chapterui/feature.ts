import { onDemand } from '@/common/subloading/onDemand'
import { RecieveRole } from '@/modules/protocol/role'

/** No screen shows chapters, so their store loads only when a server tells of them. */
const withStore = onDemand(() => import('./vos/VOPveCampaign'))

export function plugIn(): void {
  RecieveRole.handle({
    __sc__p_role_synpvecampaigndata: ({ campaigns, chapters }) =>
      withStore(({ VOPveCampaign }) => {
        VOPveCampaign.getInstance().recieveAllChapterCampaign(campaigns)
        VOPveCampaign.getInstance().recieveAllChapterStarRewardState(chapters)
      }),
    __sc__p_role_pvefightresult: result =>
      withStore(({ VOPveCampaign }) => VOPveCampaign.getInstance().recievePveFightResult(result)),
  })
}
