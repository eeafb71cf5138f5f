import { PanelControl } from '@/common/scene/PanelControl'
import type { ViewControl } from '@/common/scene/ViewControl'
import { word } from '@/globals/word'
import { UI_ViewChampionShip } from '@/guicode/viewuicode/game_championship'
import { showRank } from '@/modules/panels/players'
import { ConfigIntUtilsControl } from '@/modules/utils/ConfigIntUtilsControl'
import type { Component } from '@/uikit/Component'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { ChampionShipHelpControl } from '../panel_help/ChampionShipHelpControl'
import { championshipScenes } from '../scenes'
import { VOChampionShipControl } from '../vos/VOChampionShipControl'

const store = VOChampionShipControl.getInstance

export const leastRound = (): number =>
  ConfigIntUtilsControl.getInstance().getConfigIntByName('championship_match_round_limit')

/** Until it ends, or until the next one begins. */
export function showTimeLeft(host: ViewControl<Component>, text: { text: string }): void {
  const label = word(store().isRunning ? 'UI_describe_22' : 'UI_describe_23')
  host.countdown(text, store().m_curData?.stateEndTime, {
    format: seconds => `${label} ${TimeUtils.formaterTwoUnit(seconds)}`,
    ended: () => store().requestGetChampionshipData(),
  })
}

/** The ranking of the player's division. */
export class ChampionShipControl extends PanelControl<UI_ViewChampionShip> {
  static readonly getInstance = single(
    () => new ChampionShipControl(UI_ViewChampionShip, championshipScenes.ranking),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_help.onClick(this, () =>
      ChampionShipHelpControl.getInstance().triggerOpenPanel(store().m_curData?.divisionId ?? 0),
    )
  }

  override updateOnShow(): void {
    this.watch(store(), 'CHAMPIONSHIP_CHANGE')
  }

  protected override draw(): void {
    const { m_list_rank: list, m_txt_time, m_txt_condition } = this.view
    const { m_dataList: rows, own, isRunning } = store()
    showTimeLeft(this, m_txt_time)
    m_txt_condition.text =
      isRunning && !own
        ? word('championship_text_attach_minround_info', leastRound())
        : word(isRunning ? 'championship_text_enter_match_info' : 'championship_text_enter_over_time')
    list.fill(rows, (row, { rank, me, data }) =>
      showRank(row, { ...data.roleData, roleID: data.roleid }, rank, data.scores, me),
    )
    // The own row stands third from the top.
    if (rows.length) list.scrollToView(Math.max(0, rows.findIndex(({ me }) => me) - 2), false, true)
  }
}
