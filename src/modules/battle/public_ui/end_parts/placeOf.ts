import type { Component } from '@/uikit/Component'
import { pageRect } from '@/uikit/pageRect'
import { root } from '@/uikit/root'

/** The host lays its own share button over ours, and is told where that is. */
export function placeOf(button: Component) {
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
