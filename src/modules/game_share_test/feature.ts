import { panelOnDemand } from '@/common/subloading/onDemand'
import { UI_ItemHomeTests } from '@/guicode/viewuicode/game_homepage'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'

const openPanel = panelOnDemand(() => import('./ShareTestControl'), 'ShareTestControl')

export function plugIn(): void {
  HomePageControl.getInstance().addPart('developer', {
    view: UI_ItemHomeTests,
    order: 2,
    init: ({ m_btn_tests: button }) => button.onClick(button, openPanel),
  })
}
