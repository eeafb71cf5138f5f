import { flyRewards } from '@/modules/gameItems/flyItem/flyRewards'
import { taskHooks } from './taskHooks'

/** While the page is open, what a batch of tasks brings flies to its counters, without a pop-up. */
export function flyTaskPrizesOver(page: { readonly isOnStage: boolean }): void {
  taskHooks.showsPrize.push(prize => {
    if (page.isOnStage) flyRewards(prize)
    return page.isOnStage
  })
}
