/*
 * Plugs the home page into the game: its tab, the match score part, the gift and side bar
 * entrances, and the early fetching of gift pictures. Everything is handed over as functions that
 * run later, when the tab opens, the player arrives or an entrance is asked how it stands. The two
 * panels are imported dynamically and stay out of the code that loads with this module.
 */
import { AssetControl } from '@/common/assets/AssetControl'
import { pictureFiles } from '@/common/assets/pictureFiles'
import { panelOnDemand } from '@/common/subloading/onDemand'
import { browser } from '@/engine/browser'
import { WHEN_IDLE } from '@/engine/Loader'
import { tellPage } from '@/globals/PageGlobals'
import { UI_ItemHomeMatchScore } from '@/guicode/viewuicode/game_homepage'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { MeControl } from '@/modules/me_data/MeControl'
import { duePrizesIn, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { AreaButtonsControl } from './areabtn/AreaButtonsControl'
import { EntranceId } from './areabtn/EntranceId'
import { VoGiftButtonControl } from './giftButton/vos/VoGiftButtonControl'
import { PopSceneControl } from './PopSceneControl'
import { HomePageControl } from './panel_homepage/HomePageControl'
import { homeScenes } from './scenes'
import { SideBarTask } from './tt_sidebar/SideBarTask'

/**
 * The string has to match the name that the module exports, so renaming the class means changing
 * it here too.
 */
const openGifts = panelOnDemand(() => import('./giftButton/GiftButtonControl'), 'GiftButtonControl')
const openSideBar = panelOnDemand(() => import('./tt_sidebar/GameTTSidebarControl'), 'GameTTSidebarControl')

export function plugIn(): void {
  const page = HomePageControl.getInstance()
  HomeControl.getInstance().addTab(HomeTab.home, {
    scene: homeScenes.page,
    prepare: () => page.preparations(),
    open: () => page.scene.showScene(),
  })
  // Fills a slot on the shared `go`, through which other code reaches the next pop-up without
  // importing `PopSceneControl`.
  go.nextPopUp = () => PopSceneControl.getInstance().goOnSoon()
  page.addPart('developer', {
    view: UI_ItemHomeMatchScore,
    update(view) {
      view.m_txt_score_match.text = MeControl.getInstance().voRole.score_match
    },
  })
  HomeControl.getInstance().on('EVENT_ARRIVED', page, fetchGiftPictures)
  addEntrances()
}

/** A tap on "More" shows many pictures at once. */
function fetchGiftPictures(): void {
  // Where data is being saved, nothing is fetched ahead.
  if (browser.savesData) return
  const entrances = VoGiftButtonControl.getInstance().getSecondBtnData()
  // Works from the list as it stands on arrival; entrances that join it later aren't covered until
  // the next arrival.
  AssetControl.getInstance().fetchAhead(pictureFiles(entrances.map(({ url }) => url)), WHEN_IDLE)
}

function addEntrances(): void {
  const areas = AreaButtonsControl.getInstance()
  const gifts = VoGiftButtonControl.getInstance()
  const sideBar = SideBarTask.getInstance()
  // Gives the page a callback, by which a launch scene told from outside reaches `SideBarTask`.
  tellPage({ onShowLaunch: (scene: string) => sideBar.setOnShowLaunchAndLocationData(scene) })
  // This entrance depends on others: when a second-level or crowded-out one changes,
  // `SECOND_CHANGE` has `wanted` and `redPoint` asked again. Without it the button could stay
  // after its panel has run empty.
  areas.add(EntranceId.gifts, {
    open: openGifts,
    wanted: () => gifts.getGiftButtonIsOpen(),
    redPoint: () => gifts.checkGiftBtnRedPoint(),
    changes: [[areas, 'SECOND_CHANGE']],
  })
  // `prizes` does two jobs, so no `redPoint` is given: due prizes light the red point, and `add`
  // also lists them among the places where prizes wait. While `wanted` is false that list gets
  // none from here.
  areas.add(EntranceId.sideBar, {
    open: openSideBar,
    wanted: () => sideBar.showTTGame(),
    prizes: () => duePrizesIn(VOTaskControl.getInstance().tasksWith([sideBar.m_taskID])),
    changes: [[game.taskEvents, 'TASK_CHANGE']],
  })
}
