import { browser } from '../browser'
import { stage } from '../Stage'

const LINE = 40

/** Brings the browser's pointer events on the canvas to the stage, in stage points. */
export function listenToPointer(canvas: HTMLCanvasElement): void {
  const { pointer } = stage
  const place = (event: MouseEvent): [x: number, y: number] => [
    (event.clientX - browser.covered.left) / stage.pageScale,
    (event.clientY - browser.covered.top) / stage.pageScale,
  ]
  canvas.style.touchAction = 'none'
  canvas.addEventListener('pointerdown', event => {
    if (event.button) return
    // Moves and the release arrive even from outside the canvas.
    canvas.setPointerCapture(event.pointerId)
    pointer.down(...place(event), event.pointerId)
  })
  canvas.addEventListener('pointermove', event => pointer.move(...place(event), event.pointerId))
  canvas.addEventListener('pointerup', event =>
    pointer.up(...place(event), event.pointerId, event.pointerType !== 'mouse'),
  )
  canvas.addEventListener('pointercancel', event => pointer.cancel(event.pointerId))
  canvas.addEventListener('pointerleave', () => {
    if (!pointer.isDown) pointer.leave()
  })
  canvas.addEventListener(
    'wheel',
    event => pointer.wheel(...place(event), event.deltaY * (event.deltaMode ? LINE : 1)),
    { passive: true },
  )
  canvas.addEventListener('contextmenu', event => event.preventDefault())
}
