import { pageRect } from '@/uikit/pageRect'
import { root } from '@/uikit/root'
import type { UIObject } from '@/uikit/UIObject'

/** For a host that lays a button of its own over one of ours: where that is, and how large. */
export function hostButtonAt(button: UIObject) {
  const { width, height } = button
  const { x, y } = pageRect(button)
  return {
    btnPoint: { x, y },
    btnArea: width * height,
    btnSun: width + height,
    btnRatio: width / height,
    stageArea: root.width * root.height,
  }
}
