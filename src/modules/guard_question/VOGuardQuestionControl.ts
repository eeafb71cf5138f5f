import { SceneControl } from '@/common/scene/SceneControl'
import { SceneId } from '@/common/scene/sceneKinds'
import { Wish } from '@/common/scene/Wish'
import { onDemand } from '@/common/subloading/onDemand'
import { Dispatcher } from '@/engine/Dispatcher'
import { FightType } from '@/modules/battle/base/fightTypes'
import { showRewards } from '@/modules/gameItems/showRewards'
import { openSelectMatch } from '@/modules/gameMatch/panel_matching/selectWays'
import { WRONG_ANSWER } from '@/modules/gameMatch/versusCodes'
import { perRole } from '@/modules/gamestate/perRole'
import { isComing, isRefused } from '@/modules/panels/replies'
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
  private readonly ahead = perRole(() => ({ questionID: undefined as number | undefined }))

  /** While the player still looks at home: on a slow line they would wait at each tap on the game's main button. */
  askAhead(): void {
    this.ahead.questionID = undefined
    SendRole.__cs__p_role_guardquestion({ fightType: FightType.ladder })
  }

  requestGuardQuestion(fightType: number): void {
    const { questionID } = this.ahead
    if (questionID !== undefined) {
      this.goOn(questionID)
      return
    }
    this.wish?.end()
    this.wish = new Wish(role.Role_GuardQuestion)
    if (!isComing(role.Role_GuardQuestion)) SendRole.__cs__p_role_guardquestion({ fightType })
  }

  receiveGuardQuestion({ questionID }: PTCL_S_Role_GuardQuestion): void {
    const { wish } = this
    this.wish = undefined
    if (!wish) this.ahead.questionID = questionID
    else if (wish.end()) this.goOn(questionID)
  }

  private goOn(questionID: number): void {
    this.ahead.questionID = undefined
    if (questionID)
      withPanel(({ GuardQuestionControl }) => GuardQuestionControl.getInstance().ask(questionID))
    else {
      openSelectMatch()
      this.askAhead()
    }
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
