import { panelOnDemand } from '@/common/subloading/onDemand'
import { word } from '@/globals/word'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { announce } from '@/modules/game_ad_popupwindow/PopUpWindowControl'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { MeControl } from '@/modules/me_data/MeControl'
import { rewarded } from '@/modules/panels/replies'
import { RecieveADBox } from '@/modules/protocol/adbox'
import { prizesOf } from '@/modules/task/vo/VOTaskControl'
import { VoADBoxControl } from './vo/VoADBoxControl'

const openPanel = panelOnDemand(() => import('./main/ADBoxControl'), 'ADBoxControl')

/** Newcomers have enough to look at. */
const FROM_LEVEL = 3

export function plugIn(): void {
  const store = VoADBoxControl.getInstance()
  const videos = VideoAdControl.getInstance()
  const isOpen = (): boolean => store.progress.max > 0 && MeControl.getInstance().voRole.level >= FROM_LEVEL

  AreaButtonsControl.getInstance().add(EntranceId.adBox, {
    open: openPanel,
    // A host may have no further video for who has just earned the box.
    wanted: () => (isOpen() && videos.isOffered) || store.getRedPointState(),
    prizes() {
      const today = store.getADBoxReward().filter(({ day }) => day === store.voADBoxData.watchADDay)
      return store.getRedPointState() ? prizesOf(today) : []
    },
    progress: () => store.progress,
    changes: [
      [store, 'adbox_change'],
      [videos, 'VIDEO_CHANGE'],
    ],
  })

  RecieveADBox.handle({
    __sc__p_role_totalwatchadboxdata({ totalwatchadbox }) {
      const before = store.voADBoxData
      store.adBoxData = totalwatchadbox
      const { value, max } = store.progress
      if (before.watchADIndex && value > before.watchADNum && isOpen() && videos.isReady)
        announce({
          icon: '__dynamics/entrance_adBox.png',
          title: word('entrance_adBox'),
          text: `${value}/${max}`,
        })
    },
    __sc__p_role_totalwatchadboxreceiveprize: rewarded({ refusals: 'everyday_adbox_no_get' }),
    __sc__p_role_clientfinishshare() {},
  })
}
