import { panelOnDemand } from '@/common/subloading/onDemand'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { prizesOf } from '@/modules/task/vo/VOTaskControl'
import { VoADBoxControl } from './vo/VoADBoxControl'

const openPanel = panelOnDemand(() => import('./main/ADBoxControl'), 'ADBoxControl')

export const plugIn = (): void =>
  void prizePlaces.push({
    prizes() {
      const store = VoADBoxControl.getInstance()
      const today = store.getADBoxReward().filter(({ day }) => day === store.voADBoxData.watchADDay)
      return store.getRedPointState() ? prizesOf(today) : []
    },
    open: openPanel,
  })
