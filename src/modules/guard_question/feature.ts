import { HomeControl } from '@/modules/home/control/HomeControl'
import { RecieveRole } from '@/modules/protocol/role'
import { VOGuardQuestionControl } from './VOGuardQuestionControl'

export function plugIn(): void {
  const guard = VOGuardQuestionControl.getInstance()
  HomeControl.getInstance().on('EVENT_ARRIVED', guard, guard.askAhead)
  RecieveRole.handle({
    __sc__p_role_guardquestion: reply => guard.receiveGuardQuestion(reply),
    __sc__p_role_guardanswer: reply => guard.receiveGuardAnswer(reply),
  })
}
