/*
 * Shows the pair side by side with thanks and the number of days they had together. It works on
 * the two records handed to it and watches no store, because the store drops the pair as soon as
 * the graduation arrives.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { escapeMarkup } from '@/engine/escapeMarkup'
import { word } from '@/globals/word'
import { UI_ViewGraduatedSuccess } from '@/guicode/viewuicode/game_apprentice'
import { single } from '@/utils/single'
import { Identity } from '../apprenticeRules'
import { showHalf } from '../cards'
import { apprenticeScenes } from '../scenes'
import type { VoPlayerBaseData } from '../vos/VoApprenticePageControl'

/** Celebrates a graduation. The pair is no more, so it shows the two as they were. */
export class ApprenticeGraduationSuccess extends PanelControl<UI_ViewGraduatedSuccess> {
  static readonly getInstance = single(
    () => new ApprenticeGraduationSuccess(UI_ViewGraduatedSuccess, apprenticeScenes.graduated),
  )

  /**
   * `declare` creates no field at run time. The value exists only after
   * `openSuccessGradutionPage`, so the scene must not be shown in another way first.
   */
  declare private pair: { own: VoPlayerBaseData; other: VoPlayerBaseData }

  openSuccessGradutionPage(own: VoPlayerBaseData, other: VoPlayerBaseData): void {
    this.pair = { own, other }
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_conform.onClick(this, this.hideScene)
  }

  protected override draw(): void {
    const { view } = this
    const { own, other } = this.pair
    const isMaster = own.apprenticeIdentity === Identity.master
    // The first day counts: 0 days passed gives 1, and 2 passed give 3.
    const days = ServerTimeControl.getInstance().getPassDaysByZero(own.apprenticeDataInfo.becomeTime) + 1
    // The master has the teacher's place whichever of the two is looking.
    showHalf(view.m_teacher_info, isMaster ? own : other)
    showHalf(view.m_apprentice_info, isMaster ? other : own)
    view.m_txt_thanks_1.text = word(
      isMaster ? 'apprentice_thanks_student' : 'apprentice_thanks_teacher',
      escapeMarkup(other.nickName),
      days,
    )
  }
}
