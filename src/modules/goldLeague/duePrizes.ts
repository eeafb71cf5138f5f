import type { Drop } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { StepState } from '@/modules/leagues/winLadder'
import { openGoldLeague } from './goldLeagueWays'
import { VOGoldLeagueControl } from './vos/VOGoldLeagueControl'

function duePrizes(): Drop[] {
  const store = VOGoldLeagueControl.getInstance()
  if (!store.checkEnterBtnOpen()) return []
  const firstWin = {
    state: store.getGoldLeagueServerData().dayFirstSuccessState,
    prize: store.goldLeagueTableData?.dayPrize ?? [],
  }
  return [firstWin, ...store.rewardsData].flatMap(({ state, prize }) =>
    state === StepState.earned ? prize : [],
  )
}

export const plugIn = (): void => void prizePlaces.push({ prizes: duePrizes, open: openGoldLeague })
