import type { UI_ViewApprentice } from '@/guicode/viewuicode/game_apprentice'
import { CommonSlideHelpControl } from '@/modules/common_tips/CommonSlideHelpControl'
import { PartControl } from '@/modules/panels/PartControl'
import { Tabs } from '@/modules/panels/Tabs'
import { ApprenticePageMainControl } from './ApprenticePageMainControl'
import { ApprenticeRegisterControl } from './ApprenticeRegisterControl'
import { ApprenticeTaskMainControl } from './ApprenticeTaskMainControl'
import { ApprenticeApplyListingControl } from './panel_applyListing/ApprenticeApplyListingControl'
import { ApprenticeHistoryControl } from './panel_common/ApprenticeHistoryControl'
import { ApprenticeHonourControl } from './panel_common/ApprenticeHonourControl'
import { ApprenticeGraduateControl } from './panel_graduate/ApprenticeGraduateControl'
import { ApprenticeGraduationSuccess } from './panel_graduate/ApprenticeGraduationSuccess'
import { type ApprenticePage, VoApprenticePageControl } from './vos/VoApprenticePageControl'

/**
 * The tab of masters and apprentices. It shows the one of four pages on which the player stands, and is drawn with the
 * social page.
 */
export class ApprenticeControl extends PartControl<UI_ViewApprentice> {
  private readonly store = VoApprenticePageControl.getInstance()

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    const page = (name: ApprenticePage, part: PartControl) => ({
      part,
      wanted: () => store.m_pageState === name,
    })
    new Tabs(this, {
      register: page('register', new ApprenticeRegisterControl(view.m_panel_apply)),
      search: page('search', new ApprenticePageMainControl(view.m_panel_main)),
      tasks: page('tasks', new ApprenticeTaskMainControl(view.m_panel_task)),
      rest: page('rest', new ApprenticeGraduateControl(view.m_panel_gradute)),
    })
    view.m_btn_info_tips.onClick(this, () =>
      CommonSlideHelpControl.getInstance().openCommonHelpView('txt_apprentice_help_info_msg'),
    )
    view.m_btn_honor.onClick(this, () => ApprenticeHonourControl.getInstance().scene.showScene())
    view.m_btn_note.onClick(this, () => ApprenticeHistoryControl.getInstance().scene.showScene())
    view.m_btn_applyList.onClick(this, () => ApprenticeApplyListingControl.getInstance().scene.showScene())
    this.redPoint(view.m_btn_honor, () => store.getApprenticeHonourRendPoint())
    this.redPoint(view.m_btn_applyList, () => store.role.applications.length)
  }

  override updateOnHide(): void {
    this.store.role.isEditing = false
  }

  protected override draw(): void {
    const { graduation } = this.store.role
    this.view.m_btn_applyList.visible = this.store.m_pageState === 'search'
    if (!graduation) return
    this.store.change({ graduation: undefined })
    ApprenticeGraduationSuccess.getInstance().openSuccessGradutionPage(graduation.own, graduation.other)
  }
}
