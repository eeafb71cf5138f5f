import { panelOnDemand } from '@/common/subloading/onDemand'
import { hint } from '@/modules/hint/hint'
import { TimeUtils } from '@/utils/TimeUtils'
import { VOGoldLeagueControl } from './vos/VOGoldLeagueControl'

const openPage = panelOnDemand(() => import('./GoldLeagueMainControl'), 'GoldLeagueMainControl')

/** Opens its page, or says why not. */
export function openGoldLeague(): void {
  const store = VOGoldLeagueControl.getInstance()
  if (store.getGoldLeagueLeftTime() <= 0) return void hint('goldLeague_word_8')
  const { param1, param4, param5 } = store.activityInfo!.m_activityTableData
  if (!store.isUnlocked) hint('goldLeague_word_17', param1)
  else if (TimeUtils.getStatusIsClosed(param4, param5)) hint('goldLeague_word_9', param4, param5)
  else openPage()
}
