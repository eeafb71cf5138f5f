import { onDemand } from '@/common/subloading/onDemand'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { VOFarmControl } from './vo/VOFarmControl'

const withPage = onDemand(() => import('./main/FarmMainControl'))

export const plugIn = (): void =>
  void prizePlaces.push({
    prizes: () => VOFarmControl.getInstance().role.lands.flatMap(({ prize }) => prize),
    open: () => withPage(({ FarmMainControl }) => FarmMainControl.getInstance().scene.showScene()),
  })
