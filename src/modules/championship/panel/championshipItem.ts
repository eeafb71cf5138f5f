/*
 * Fills a small championship panel that sits inside another feature's view. It reads the shared
 * store once per call and subscribes to nothing, so the host has to call it again when the data
 * changes. The panel leads on to the full ranking and to the rewards of the player's division.
 */
import type { ViewControl } from '@/common/scene/ViewControl'
import { word } from '@/globals/word'
import type { UI_PanelChampionShip } from '@/guicode/viewuicode/game_match'
import { showItem } from '@/modules/panels/drops'
import { ChampionshipRewardTableDataUtils } from '@/modules/utils/leagues'
import type { Component } from '@/uikit/Component'
import { ChampionShipHelpControl } from '../panel_help/ChampionShipHelpControl'
import { VOChampionShipControl } from '../vos/VOChampionShipControl'
import { ChampionShipControl } from './ChampionShipControl'
import { showTimeLeft, textsOfKind } from './championshipTexts'

/**
 * Heights of the panel, which is lower once the championship is over.
 */
const HEIGHTS = { running: 120, over: 40 }

export const openChampionship = (): void => void ChampionShipControl.getInstance().scene.showScene()

/** The championship in short, on another feature's panel. */
export function showChampionship(host: ViewControl<Component>, view: UI_PanelChampionShip): void {
  const { m_curData: data, own, isRunning } = VOChampionShipControl.getInstance()
  // Without data the panel is hidden and the rest keeps its last content, which nobody sees.
  view.visible = !!data
  if (!data) return
  // A division without a reward list leaves `firstPlace` undefined, hence the optional access
  // where its first reward is shown.
  const [firstPlace] = ChampionshipRewardTableDataUtils.getRewardList(data.divisionId) ?? []
  view.c_state.pageIf('running', isRunning)
  view.height = HEIGHTS[isRunning ? 'running' : 'over']
  // Both texts get the same words, whichever of them the state's page shows. An own row comes
  // first, even after the end; then the condition for entering while it runs; then the notice that
  // it is over.
  view.m_txt_condition.text = view.m_txt_over.text = own
    ? word(textsOfKind().ownRank, own.rank, textsOfKind().score(own.data.scores))
    : isRunning
      ? textsOfKind().condition()
      : word('championship_over')
  showTimeLeft(host, view.m_txt_time)
  showItem(view, firstPlace?.reward[0])
  view.m_mask_award.setClick(view, openChampionship)
  view.m_btn_info1.setClick(view, () =>
    ChampionShipHelpControl.getInstance().triggerOpenPanel(data.divisionId),
  )
}
