import { onDemand } from '@/common/subloading/onDemand'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ApprenticeTasks } from './apprenticeRules'
import { VoApprenticePageControl } from './vos/VoApprenticePageControl'

const withHonours = onDemand(() => import('./panel_common/ApprenticeHonourControl'))

export const plugIn = (): void =>
  void prizePlaces.push({
    prizes: () =>
      VoApprenticePageControl.getInstance().isAvailable
        ? VOTaskControl.getInstance().duePrizesOf(ApprenticeTasks.honour)
        : [],
    open: () =>
      withHonours(({ ApprenticeHonourControl }) => ApprenticeHonourControl.getInstance().scene.showScene()),
  })
