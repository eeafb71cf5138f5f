import { panelOnDemand } from '@/common/subloading/onDemand'
import { hint } from '@/modules/hint/hint'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { SIGN_IN_FUNCTION, VoEveryDaySignInControl } from './vo/VoEveryDaySignInControl'

const openPanel = panelOnDemand(() => import('./EveryDaySignInControl'), 'EveryDaySignInControl')

/** Opens the daily sign-in, or says why not. */
export function openSignIn(): void {
  if (VoEveryDaySignInControl.getInstance().isOver) hint('refusal_closed')
  else if (NewOpenFunctionControl.getInstance().checkIsOpenAndShowMsg(SIGN_IN_FUNCTION)) openPanel()
}
