import { stage } from '@/engine/Stage'
import { pageRect } from '@/uikit/pageRect'
import type { UIObject } from '@/uikit/UIObject'

/** What a host has to know to lay a button of its own exactly over one of the game's. */
export function hostButton(button: UIObject) {
  const { x, y } = pageRect(button)
  const { width, height } = button
  return {
    /** Its corner on the page, in page pixels. */
    btnPoint: { x, y },
    // Sizes in stage points; area, sum and ratio give both sides.
    btnArea: width * height,
    btnSun: width + height,
    btnRatio: width / height,
    stageArea: stage.width * stage.height,
  }
}
