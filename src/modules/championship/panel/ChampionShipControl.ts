/*
 * Draws the ranking dialog from the championship store. Showing it subscribes to the store's
 * change event and asks the server for fresh data; the answer lands in the store, not here. What
 * differs between kinds of championship, such as the rule and the wording of a score, comes from
 * the texts of the current kind.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewChampionShip } from '@/guicode/viewuicode/game_championship'
import { fitToList } from '@/modules/panels/fitToList'
import { showRank } from '@/modules/panels/players'
import { single } from '@/utils/single'
import { ChampionShipHelpControl } from '../panel_help/ChampionShipHelpControl'
import { championshipScenes } from '../scenes'
import { VOChampionShipControl } from '../vos/VOChampionShipControl'
import { showTimeLeft, textsOfKind } from './championshipTexts'

/** The ranking of the player's division. */
export class ChampionShipControl extends PanelControl<UI_ViewChampionShip> {
  static readonly getInstance = single(
    () => new ChampionShipControl(UI_ViewChampionShip, championshipScenes.ranking),
  )

  private readonly store = VOChampionShipControl.getInstance()

  override initOnceWhenOnShow(): void {
    // The division is read at the click, since the data may arrive or change after this runs.
    // Without data it is 0.
    this.view.m_btn_help.onClick(this, () =>
      ChampionShipHelpControl.getInstance().triggerOpenPanel(this.store.m_curData?.divisionId ?? 0),
    )
  }

  override updateOnShow(): void {
    this.watch(this.store, 'CHAMPIONSHIP_CHANGE')
    this.keepFresh(() => this.store.requestGetChampionshipData())
  }

  protected override draw(): void {
    const { m_list_rank: list, m_txt_time, m_txt_condition } = this.view
    const { m_dataList: rows, own, isRunning } = this.store
    const texts = textsOfKind()
    // Kinds count from 1 and pages from 0, so kind 3 selects page 2. While no kind is known, page
    // 0 stands.
    this.view.c_type.selectedIndex = (this.store.kind ?? 1) - 1
    showTimeLeft(this, m_txt_time)
    m_txt_condition.text = isRunning
      ? own
        ? word('championship_text_enter_match_info')
        : texts.rule()
      : word('championship_text_enter_over_time')
    // `roleID` comes after the spread, so the row's own id wins over one in `roleData`.
    list.fill(rows, (row, { rank, me, data }) =>
      showRank(row, { ...data.roleData, roleID: data.roleid }, rank, texts.score(data.scores), me),
    )
    fitToList(this.view, list, undefined, this.view.designHeight)
    // The own row stands third from the top.
    list.turnTo(rows.findIndex(({ me }) => me) - 2, true)
  }
}
