import { AssetControl } from '@/common/assets/AssetControl'
import { filesOf } from '@/common/scene/filesOf'
import { onDemand } from '@/common/subloading/onDemand'
import { LIKELY } from '@/engine/Loader'
import { UI_ViewSelectMatch } from '@/guicode/viewuicode/game_match'

const withPanel = onDemand(() => import('./SelectMatchControl'))

/** What most players tap first of all. Its files needn't wait for the script that shows them. */
export function fetchSelectMatch(priority: number = LIKELY): void {
  withPanel.whenIdle(({ SelectMatchControl }) => SelectMatchControl.getInstance(), priority)
  AssetControl.getInstance().fetchAhead(filesOf(UI_ViewSelectMatch), priority)
}

/** 0 versus, 1 co-op. */
export const openSelectMatch = (showType = 0): void =>
  withPanel(({ SelectMatchControl }) => SelectMatchControl.getInstance().showScene(showType))
