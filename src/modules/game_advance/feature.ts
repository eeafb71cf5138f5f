import { onDemand } from '@/common/subloading/onDemand'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'

const withPanel = onDemand(() => import('./GameAdvanceControl'))

export function plugIn(): void {
  AreaButtonsControl.getIntance().add(EntranceId.handbook, {
    open: () => withPanel(({ GameAdvanceControl }) => GameAdvanceControl.getInstance().scene.showScene()),
    wanted: () => true,
  })
}
