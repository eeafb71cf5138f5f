import type { Drop } from '@/modules/item_datas/itemKinds'
import type { VOTask } from './vo/VOTask'

/** What tasks ask of several features, and of an event that loads later. Each puts its answers here. */
export const taskHooks = {
  /**
   * Says true of a task whose prize this player can't take, such as that of a fund they haven't bought: it isn't announced.
   */
  withholds: [] as ((task: VOTask) => boolean)[],
  /** Announces a finished task of the new players' road, which waits until `removeOpenPopUpWindows`. */
  heroRoadPopUp: undefined as ((task: VOTask) => void) | undefined,
  /** An open page that shows the prize of a batch in its own way says true: there is no pop-up then. */
  showsPrize: [] as ((prize: readonly Drop[]) => boolean)[],
}
