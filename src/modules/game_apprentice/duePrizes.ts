/*
 * Adds the finished honour tasks to the shared list of places with unclaimed prizes, together with
 * the dialog to open for them.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ApprenticeTasks } from './apprenticeRules'
import { VoApprenticePageControl } from './vos/VoApprenticePageControl'

const openHonours = panelOnDemand(
  () => import('./panel_common/ApprenticeHonourControl'),
  'ApprenticeHonourControl',
)

export const plugIn = (): void =>
  void prizePlaces.push({
    // Worked out at each call, so a feature that becomes available later needs no second
    // registration.
    prizes: () =>
      VoApprenticePageControl.getInstance().isAvailable
        ? VOTaskControl.getInstance().duePrizesOf(ApprenticeTasks.honour)
        : [],
    open: openHonours,
  })
