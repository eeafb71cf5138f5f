import { onDemand } from '@/common/subloading/onDemand'
import { UI_ItemHomeMatchScore } from '@/guicode/viewuicode/game_homepage'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { MeControl } from '@/modules/me_data/MeControl'
import { go } from '@/modules/utils/go'
import { AreaButtonsControl } from './areabtn/AreaButtonsControl'
import { EntranceId } from './areabtn/EntranceId'
import { VoGiftButtonControl } from './giftButton/vos/VoGiftButtonControl'
import { PopSceneControl } from './PopSceneControl'
import { HomePageControl } from './panel_homepage/HomePageControl'
import { homeScenes } from './scenes'

const withGifts = onDemand(() => import('./giftButton/GiftButtonControl'))

export function plugIn(): void {
  const page = HomePageControl.getInstance()
  HomeControl.getInstance().addTab(HomeTab.home, {
    scene: homeScenes.page,
    open: () => page.scene.showScene(),
  })
  go.nextPopUp = () => PopSceneControl.getInstance().nextPopScene()
  page.addPart('developer', {
    view: UI_ItemHomeMatchScore,
    update(view) {
      view.m_txt_score_match.text = String(MeControl.getInstance().voRole.score_match)
    },
  })
  addEntrances()
}

function addEntrances(): void {
  const areas = AreaButtonsControl.getIntance()
  const gifts = VoGiftButtonControl.getInstance()
  areas.add(EntranceId.gifts, {
    open: () => withGifts(({ GiftButtonControl }) => GiftButtonControl.getInstance().scene.showScene()),
    wanted: () => gifts.getGiftButtonIsOpen(),
    redPoint: () => gifts.checkGiftBtnRedPoint(),
    changes: [[areas, AreaButtonsControl.SECOND_CHANGE]],
  })
}
