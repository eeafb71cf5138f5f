import { SceneControl } from '@/common/scene/SceneControl'
import { panelOnDemand } from '@/common/subloading/onDemand'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { showRewards } from '@/modules/gameItems/showRewards'
import { PopSceneControl } from '@/modules/homepage/PopSceneControl'
import { PopType } from '@/modules/homepage/PopType'
import { isRefused } from '@/modules/panels/replies'
import { RecieveLuckyTimeMsg } from '@/modules/protocol/luckytimemsg'
import { Refusal } from '@/modules/protocol/Refusal'
import { go } from '@/modules/utils/go'
import { luckyTimeScenes } from './scenes'
import { VoLuckyTimeControl } from './vos/VoLuckyTimeControl'

const openOffer = panelOnDemand(() => import('./panel_lucky_time/LuckyTimeControl'), 'LuckyTimeControl')

export function plugIn(): void {
  const store = VoLuckyTimeControl.getInstance()
  PopSceneControl.getInstance().add(PopType.luckyTime, {
    scene: luckyTimeScenes.offer,
    // Without a video or a ticket the player could only give the box up. It waits until there is one.
    isDue: () => store.box.m_boxID !== 0 && VideoAdControl.getInstance().isReady,
    open: openOffer,
  })

  RecieveLuckyTimeMsg.handle({
    __sc__p_role_syncluckytimedata: message => store.refreshLuckyTimeBoxData(message),
    __sc__p_role_receiveluckytimeprize(reply) {
      SceneControl.getInstance().popSceneByID(luckyTimeScenes.offer.id)
      // A box that was refused stays on offer, unless it is gone: the reply that brought its prize was lost.
      if (!isRefused(reply) || reply.error === Refusal.taken) store.box.m_boxID = 0
      if (reply.prize.length) showRewards(reply.prize)
      else go.nextPopUp()
    },
  })
}
