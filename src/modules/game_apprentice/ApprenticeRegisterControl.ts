import { word } from '@/globals/word'
import type { UI_ViewApprenticeApply } from '@/guicode/viewuicode/game_apprentice'
import { hint } from '@/modules/hint/hint'
import { PartControl } from '@/modules/panels/PartControl'
import { SendApprenticeSystem } from '@/modules/protocol/apprenticesystem'
import { settingText } from '@/modules/utils/setting'
import { ACTIVE_TIMES, Identity, LONGEST_MESSAGE, Relation } from './apprenticeRules'
import { activeTimeText } from './cards'
import { VoApprenticePageControl } from './vos/VoApprenticePageControl'

/** The player says what they want to be, when they play, and a few words about themselves. */
export class ApprenticeRegisterControl extends PartControl<UI_ViewApprenticeApply> {
  private readonly store = VoApprenticePageControl.getInstance()
  private identity: number = Identity.apprentice
  private pos = 0

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_student.onClick(this, () => this.choose({ identity: Identity.apprentice }))
    view.m_btn_teacher.onClick(this, () => this.choose({ identity: Identity.master }))
    for (const button of [view.m_btn_register, view.m_btn_save]) button.onClick(this, this.register)
    view.m_btn_back.onClick(this, () => this.store.change({ isEditing: false }))
  }

  override updateOnShow(): void {
    const { store } = this
    const { message, timepos } = store.role.own.apprenticeDataInfo
    this.identity = store.role.isEditing ? store.identity : this.isGraduate ? Identity.master : store.standing
    this.pos = timepos
    this.view.m_txt_input.text = message
  }

  protected override draw(): void {
    const { view, identity, whyUnfit } = this
    view.m_btn_student.selected = identity === Identity.apprentice
    view.m_btn_teacher.selected = identity === Identity.master
    view.m_txt_need.text = whyUnfit
    view.c_state.page = this.store.role.isEditing ? 'edits' : 'registers'
    for (const button of [view.m_btn_register, view.m_btn_save]) button.grayed = !!whyUnfit
    view.m_list_time.fill(ACTIVE_TIMES, (button, pos) => {
      button.title = activeTimeText(pos)
      button.setClick(button, () => this.choose({ pos }))
    })
    view.m_list_time.selectedIndex = this.pos
  }

  private get isGraduate(): boolean {
    return this.store.role.own.apprenticeState === Relation.graduated
  }

  /** Empty if the player may be what they have chosen. */
  private get whyUnfit(): string {
    const { identity, store } = this
    if (store.role.other && identity !== store.identity) return word('apprentice_myself_taken')
    if (identity === Identity.apprentice && this.isGraduate) return word('apprentice_graduated_already')
    if (identity === store.standing || (store.role.isEditing && identity === store.identity)) return ''
    const from = settingText('apprentice_become_student_score')
    const to = settingText('apprentice_become_teacher_score')
    return identity === Identity.master
      ? word('apprentice_need_teacher', to)
      : word('apprentice_need_student', from, Number(to) - 1)
  }

  private choose(choice: { identity: number } | { pos: number }): void {
    Object.assign(this, choice)
    this.redraw()
  }

  private register(): void {
    const { identity, pos, store } = this
    const message = this.view.m_txt_input.text.trim()
    if (message.length > LONGEST_MESSAGE) hint('GiftChange_inputNum')
    else if (store.role.other && identity !== store.identity) hint('apprentice_myself_taken')
    else if (this.isGraduate && identity === Identity.apprentice) hint('apprentice_graduated_already')
    else if (store.role.isEditing && identity === store.identity)
      SendApprenticeSystem.__cs__p_apprentice_setmessageinfo({ identity, pos, message })
    else SendApprenticeSystem.__cs__p_apprentice_setidentity({ identity, pos, message })
  }
}
