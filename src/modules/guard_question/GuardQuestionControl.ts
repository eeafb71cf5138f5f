import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewGuardQuestion } from '@/guicode/viewuicode/off_net'
import { rowsOf } from '@/modules/utils/shapes'
import { GuardQuestionBankTableData } from '@/staticdata/matches'
import { single } from '@/utils/single'
import { guardScenes } from './scenes'
import { VOGuardQuestionControl } from './VOGuardQuestionControl'

const LETTERS = ['A', 'B', 'C', 'D', 'E', 'F', 'G', 'H'] as const
const questions = rowsOf(GuardQuestionBankTableData)

/** The guard's question. A tap on an option answers it. */
export class GuardQuestionControl extends PanelControl<UI_ViewGuardQuestion> {
  static readonly getInstance = single(
    () => new GuardQuestionControl(UI_ViewGuardQuestion, guardScenes.question),
  )

  declare private question: GuardQuestionBankTableData

  ask(questionID: number): void {
    const question = questions().find(({ id }) => id === questionID)
    if (!question) return
    this.question = question
    this.scene.showScene()
  }

  override updateOnShow(): void {
    const { view, question } = this
    const guard = VOGuardQuestionControl.getInstance()
    view.c_state.page = 'question'
    view.m_txt_title.text = word('guard_question_title', question.prize[0].dropNum)
    view.m_txt_question.text = word(question.question)
    view.m_list_option.fill(
      LETTERS.filter(letter => question[`option${letter}`]),
      (button, letter) => {
        button.title = question[`option${letter}`]
        button.setClick(this, () => guard.requestGuardAnswer(question.id, LETTERS.indexOf(letter) + 1))
      },
    )
    this.hear(guard, 'GUARD_ANSWERED', this.hideScene)
    this.hear(guard, 'GUARD_FAILED', () => view.c_state.pageIf('failed', true))
  }
}
