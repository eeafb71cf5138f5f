import { onDemand } from '@/common/subloading/onDemand'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { VORuneStoneControl } from './vos/VORuneStoneControl'

const withPage = onDemand(() => import('./RuneStoneMainControl'))

export const areRunesOpen = (): boolean =>
  NewOpenFunctionControl.getInstance().checkOpen(FunctionId.runeStones)

export function fetchRunePage(): void {
  if (areRunesOpen()) withPage.whenIdle(({ RuneStoneMainControl }) => RuneStoneMainControl.getInstance())
}

/** Whether the player should look at an array's runes before it fights. */
export const runesNeedCare = (arrayID: number): boolean =>
  areRunesOpen() && VORuneStoneControl.getInstance().getCurTeamRuneRedPoint(arrayID)

/** The page of an array; without one, of the default array. */
export const openRuneStones = (arrayID = 0): void =>
  withPage(({ RuneStoneMainControl }) => RuneStoneMainControl.getInstance().openScene(arrayID))

/** What a rune button does: a player who may not go there yet is told what it takes. */
export function tapRuneButton(arrayID: number): void {
  const { maxScore = 0, levelMin = 0 } =
    NewOpenFunctionControl.getInstance().getConfigTable(FunctionId.runeStones) ?? {}
  const { voRole } = MeControl.getInstance()
  if (voRole.maxScore < maxScore) hint('common_score_open', maxScore)
  else if (voRole.level < levelMin) hint('Task_details_conditionFinishLevel', levelMin)
  else openRuneStones(arrayID)
}
