/*
 * Sorts out what follows when somebody asks for the daily sign-in: a refusal, the function check's
 * own message, or the panel, whose code is imported on demand.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { hint } from '@/modules/hint/hint'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { VoEveryDaySignInControl } from './vo/VoEveryDaySignInControl'

const openPanel = panelOnDemand(() => import('./EveryDaySignInControl'), 'EveryDaySignInControl')

/** Opens the daily sign-in, or says why not. */
export function openSignIn(): void {
  // This comes first, so past the last round the function check isn't even asked.
  if (VoEveryDaySignInControl.getInstance().isOver) hint('refusal_closed')
  else if (NewOpenFunctionControl.getInstance().checkIsOpenAndShowMsg(FunctionId.signIn)) openPanel()
}
