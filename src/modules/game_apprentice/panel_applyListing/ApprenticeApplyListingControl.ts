/*
 * Draws the applications that the store holds and turns the buttons into requests. Nothing is
 * removed or switched in the dialog itself: the store changes, and its event leads to a new
 * drawing. That is also how the dialog learns of a pair and hides.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewApplyList } from '@/guicode/viewuicode/game_apprentice'
import { fitToList } from '@/modules/panels/fitToList'
import { SendApprenticeSystem as Send } from '@/modules/protocol/apprenticesystem'
import { single } from '@/utils/single'
import { showCandidate } from '../cards'
import { apprenticeScenes } from '../scenes'
import { VoApprenticePageControl } from '../vos/VoApprenticePageControl'

/** Those who want to be the player's master or apprentice. It closes once there is a pair. */
export class ApprenticeApplyListingControl extends PanelControl<UI_ViewApplyList> {
  static readonly getInstance = single(
    () => new ApprenticeApplyListingControl(UI_ViewApplyList, apprenticeScenes.applications),
  )

  private readonly store = VoApprenticePageControl.getInstance()

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    view.m_btn_not_accept.onClick(this, () => store.switchApplications())
    // The type is the player's own side, 1 as an apprentice and 2 as a master, not the side of
    // those who applied.
    view.m_btn_refuse_all.onClick(this, () => Send.__cs__p_apprentice_delallapply({ type: store.identity }))
  }

  override updateOnShow(): void {
    this.watch(this.store, 'MENTORSHIP_PAGE_CHANGE')
    this.keepFresh(() => Send.__cs__p_apprentice_getapplydata({}))
  }

  protected override draw(): void {
    const { view, store } = this
    const { applications, other } = store.role
    if (other) return void this.hideScene()
    view.c_list_state.pageIf('people', applications.length)
    // The box stands for not accepting, so it is ticked when applications are closed.
    view.m_btn_not_accept.selected = !store.isApplyOpen
    view.m_list_people.fill(applications, (row, { base }) =>
      showCandidate(row, base, {
        title: word('apprentice_agree'),
        // Agreeing goes by show id. The row stays until the reply comes, which either forms the
        // pair or gives a reason against it.
        run: () => Send.__cs__p_apprentice_agreeapply({ agreeRoleShowID: base.showID, type: store.identity }),
      }),
    )
    fitToList(view, view.m_list_people)
  }
}
