/*
 * Asks the server for the history at each showing and draws it from the store, which has already
 * put the rows in order. The reply changes the store, and that event brings the new rows onto the
 * screen.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewApprenticeHistory } from '@/guicode/viewuicode/game_apprentice'
import { fitToList } from '@/modules/panels/fitToList'
import { isComing } from '@/modules/panels/replies'
import { apprenticesystem, SendApprenticeSystem } from '@/modules/protocol/apprenticesystem'
import { DateUtils } from '@/utils/DateUtils'
import { single } from '@/utils/single'
import { showCandidate } from '../cards'
import { apprenticeScenes } from '../scenes'
import { VoApprenticePageControl } from '../vos/VoApprenticePageControl'

/** The player's masters and apprentices, of today and of earlier days. */
export class ApprenticeHistoryControl extends PanelControl<UI_ViewApprenticeHistory> {
  static readonly getInstance = single(
    () => new ApprenticeHistoryControl(UI_ViewApprenticeHistory, apprenticeScenes.history),
  )

  private readonly store = VoApprenticePageControl.getInstance()

  override updateOnShow(): void {
    this.watch(this.store, 'MENTORSHIP_PAGE_CHANGE')
    // Rows from an earlier showing stay in the store until the reply replaces them.
    SendApprenticeSystem.__cs__p_apprentice_gethistoryapprentice({})
  }

  protected override draw(): void {
    const { history } = this.store.role
    // A reply that is still on its way counts like people, so that the page for an empty list
    // isn't shown before it is known to be empty.
    this.view.c_list_state.pageIf(
      'people',
      history.length || isComing(apprenticesystem.Apprentice_GetHistoryApprentice),
    )
    // An `exitUTC` of zero marks a pair that is still together. The day is worked out for it as
    // well, but not used.
    this.view.m_list_people.fill(history, (row, { base, exitUTC }) => {
      const day = DateUtils.formater(exitUTC.toNumber(), DateUtils.DATE_FORMAT_6)
      showCandidate(
        row,
        base,
        exitUTC.isZero() ? word('apprentice_together') : word('apprentice_graduated_on', day),
      )
    })
    fitToList(this.view, this.view.m_list_people)
  }
}
