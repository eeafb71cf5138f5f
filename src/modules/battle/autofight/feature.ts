/*
 * Adds a developer's switch to the home page that loads the automatic fight on its first use and
 * starts or stops it.
 */
import { onDemand } from '@/common/subloading/onDemand'
import { UI_ItemHomeAutoFight } from '@/guicode/viewuicode/game_homepage'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'

export function plugIn(): void {
  // The build leaves out all that follows.
  if (!import.meta.env.DEV) return
  const withAutoFight = onDemand(() => import('./AutoFightControl'))
  HomePageControl.getInstance().addPart('developer', {
    view: UI_ItemHomeAutoFight,
    order: 1,
    init({ m_btn_autoFight: box }) {
      // `selected` is read once the module is there, so the box's state at that moment decides.
      box.onClick(box, () =>
        withAutoFight(({ AutoFightControl }) =>
          AutoFightControl.getInstance()[box.selected ? 'start' : 'stop'](),
        ),
      )
    },
  })
}
