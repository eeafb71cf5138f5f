import { panelOnDemand } from '@/common/subloading/onDemand'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { VOFarmControl } from './vo/VOFarmControl'

const openPage = panelOnDemand(() => import('./main/FarmMainControl'), 'FarmMainControl')

export const plugIn = (): void =>
  void prizePlaces.push({
    prizes: () => VOFarmControl.getInstance().role.lands.flatMap(({ prize }) => prize),
    open: openPage,
  })
