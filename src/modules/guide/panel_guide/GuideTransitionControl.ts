import { LayerControl } from '@/common/layers/LayerControl'
import type { Point } from '@/engine/Point'
import { UI_Guide_Transition1 } from '@/guicode/viewuicode/game_guide'
import { CSVGuideAnimationTableData } from '@/staticdata/guide'
import type { Transition } from '@/uikit/Transition'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'
import type { VOGuide } from '../vos/VOGuide'

/** The finger that drags from one point to another. */
export class GuideTransitionControl {
  static readonly getInstance = single(() => new GuideTransitionControl())

  private view: UI_Guide_Transition1 | undefined
  private playing: Transition | undefined

  update({ guideTableData }: VOGuide, finished: () => void, end?: Point, start?: Point): void {
    const row = CSVGuideAnimationTableData.getData(guideTableData.animationId)
    if (!row) return
    this.removeTransition()
    this.view ??= UI_Guide_Transition1.createInstance()
    const { view } = this
    const movement = view.getTransition(row.transitionName)
    const mark = (label: string, ring: UIObject, x: number, y: number): void => {
      movement?.setLabel(label, x, y)
      ring.setXY(x - ring.width / 2, y - ring.height / 2)
    }
    if (row.endPosLabel === 'endPos') {
      if (start) mark('startPos', view.m_drag_from, start.x + row.start_xoffset, start.y + row.start_yoffset)
      if (end) mark('endPos', view.m_drag_to, end.x + row.end_xoffset, end.y + row.end_yoffset)
    }
    view.touchable = false
    LayerControl.getInstance().addToGuideLayer(view)
    this.playing = movement
    movement?.play(() => {
      if (row.flagLoopPlay !== 1 || row.flagTransitionFinishToNextguide !== 1) return
      this.removeTransition()
      finished()
    }, row.flagLoopPlay)
  }

  removeTransition(): void {
    this.playing?.stop()
    this.playing = undefined
    this.view?.removeFromParent()
  }
}
