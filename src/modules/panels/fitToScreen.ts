import type { ViewControl } from '@/common/scene/ViewControl'
import { stage } from '@/engine/Stage'
import { STAGE } from '@/engine/stageSize'
import type { Component } from '@/uikit/Component'
import { root } from '@/uikit/root'
import { DisplayUtils } from '@/utils/DisplayUtils'

/** By so much the screen is higher than the one for which dialogs are designed. */
export const spareHeight = (): number => Math.max(0, root.height - STAGE.height)

/** For a dialog that always has more rows than room: on long phones it shows more of them, until it closes. */
export function fitToScreen(panel: ViewControl<Component>): void {
  const grow = (): void => {
    panel.view.height = panel.view.designHeight + spareHeight()
    DisplayUtils.centerGObjectByStage(panel.view)
  }
  grow()
  panel.hear(stage, 'resize', grow)
}
