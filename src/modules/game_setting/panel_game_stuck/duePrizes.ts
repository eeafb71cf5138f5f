/*
 * Adds the advice panel to the places where prizes can be waiting, and loads its code only when it
 * is to be opened.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { duePrizesIn, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { allAdvice } from './advice'

const openAdvice = panelOnDemand(() => import('./GameStuckControl'), 'GameStuckControl')

export const plugIn = (): void =>
  void prizePlaces.push({
    // Worked out at each call, so it follows the tasks as they stand then.
    prizes: () => duePrizesIn(VOTaskControl.getInstance().tasksWith(allAdvice().map(({ taskId }) => taskId))),
    open: openAdvice,
  })
