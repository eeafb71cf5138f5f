import { panelOnDemand } from '@/common/subloading/onDemand'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'

const openPanel = panelOnDemand(() => import('./GameAdvanceControl'), 'GameAdvanceControl')

export function plugIn(): void {
  AreaButtonsControl.getInstance().add(EntranceId.handbook, {
    open: openPanel,
    wanted: () => true,
  })
}
