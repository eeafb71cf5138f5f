/*
 * Lists the friend share's prize among the unclaimed ones while it is earned and not yet taken,
 * with its panel as the way there.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { VoCondShareControl } from './vo/VoCondShareControl'

const openPanel = panelOnDemand(() => import('./CondShareControl'), 'CondShareControl')

export const plugIn = (): void =>
  void prizePlaces.push({
    prizes() {
      const { last } = VoCondShareControl.getInstance()
      return last?.isGetReward && !last.bReceive ? last.row.prize : []
    },
    open: openPanel,
  })
