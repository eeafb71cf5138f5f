import { onDemand } from '@/common/subloading/onDemand'
import { UI_ItemHomeAutoFight } from '@/guicode/viewuicode/game_homepage'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'

const withAutoFight = onDemand(() => import('./AutoFightControl'))

export function plugIn(): void {
  HomePageControl.getInstance().addPart('developer', {
    view: UI_ItemHomeAutoFight,
    order: 1,
    init({ m_btn_autoFight: box }) {
      box.onClick(box, () =>
        withAutoFight(({ AutoFightControl }) =>
          AutoFightControl.getInstance()[box.selected ? 'start' : 'stop'](),
        ),
      )
    },
  })
}
