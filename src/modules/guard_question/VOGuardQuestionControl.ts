import { SceneControl } from '@/common/scene/SceneControl'
import { SceneId } from '@/common/scene/sceneKinds'
import { Wish } from '@/common/scene/Wish'
import { onDemand } from '@/common/subloading/onDemand'
import { Dispatcher } from '@/engine/Dispatcher'
import { showRewards } from '@/modules/gameItems/showRewards'
import { openSelectMatch } from '@/modules/gameMatch/panel_matching/selectWays'
import { WRONG_ANSWER } from '@/modules/gameMatch/versusCodes'
import { isRefused } from '@/modules/panels/replies'
import {
  type PTCL_S_Role_GuardAnswer,
  type PTCL_S_Role_GuardQuestion,
  role,
  SendRole,
} from '@/modules/protocol/role'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'

const withPanel = onDemand(() => import('./GuardQuestionControl'))

/** Before a versus battle the server may want to know that a person is playing. */
export class VOGuardQuestionControl extends Dispatcher<'GUARD_ANSWERED' | 'GUARD_FAILED'> {
  static readonly getInstance = single(() => new VOGuardQuestionControl())

  /** Since the last right answer. */
  private m_falseNum = 0
  private wish: Wish | undefined

  requestGuardQuestion(fightType: number): void {
    this.wish?.end()
    this.wish = new Wish(role.Role_GuardQuestion)
    SendRole.__cs__p_role_guardquestion({ fightType })
  }

  receiveGuardQuestion({ questionID }: PTCL_S_Role_GuardQuestion): void {
    const isWanted = this.wish?.end()
    this.wish = undefined
    if (!isWanted) return
    if (!questionID) openSelectMatch()
    else withPanel(({ GuardQuestionControl }) => GuardQuestionControl.getInstance().ask(questionID))
  }

  /** Options count from 1. */
  requestGuardAnswer(questionID: number, answer: number): void {
    SendRole.__cs__p_role_guardanswer({ questionID, answer })
  }

  receiveGuardAnswer(reply: PTCL_S_Role_GuardAnswer): void {
    const most = setting('guard_question_once_max_false_num')
    const isFailed = reply.errorcode === WRONG_ANSWER && ++this.m_falseNum >= most
    this.event(isFailed ? 'GUARD_FAILED' : 'GUARD_ANSWERED')
    if (isFailed || isRefused(reply, { [WRONG_ANSWER]: 'guard_question_false_answer' })) return
    this.m_falseNum = 0
    if (!isChatting()) showRewards(reply.prize)
  }
}

/** A player who writes to somebody isn't interrupted for a few coins. */
const isChatting = (): boolean =>
  SceneControl.getInstance()
    .scenes()
    .some(({ sceneId }) => sceneId === SceneId.chat)
