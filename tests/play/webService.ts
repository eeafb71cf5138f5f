import { type Answer, answers } from '../../server/net/answers'

const LOGIN = '/gmsys/weblogic/webc/login.php'
const usual = answers.get(LOGIN)!

/** What the web service says to a login from now on; without an answer, what it usually says. */
export function answerLogin(answer: Answer = usual): void {
  answers.set(LOGIN, answer)
}
