import { Point } from '@/engine/Point'
import { stage } from '@/engine/Stage'
import type { UIObject } from '@/uikit/UIObject'

/** What a host has to know to lay a button of its own exactly over one of the game's. */
export function hostButton({ displayObject, width, height }: UIObject) {
  const { x, y } = displayObject.localToGlobal(new Point())
  return {
    /** Its corner on the page, in page pixels. */
    btnPoint: { x: x * stage.pageScale, y: y * stage.pageScale },
    // Sizes in stage points; area, sum and ratio give both sides.
    btnArea: width * height,
    btnSun: width + height,
    btnRatio: width / height,
    stageArea: stage.width * stage.height,
  }
}
