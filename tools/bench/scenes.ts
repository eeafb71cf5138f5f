import { startGame } from '../../tests/play/startGame'
import type { Figure } from '../bench'

const OBJECTS = 200
const RUNS = 200

/** Opening a full screen over another one, without drawing. Half of its objects are texts. */
export async function bench(): Promise<Figure[]> {
  const game = await startGame()
  await game.see('txt_percent', '100%')
  const { child, fixturePackage } = await import('../../src/uikit/fixture')
  const { objectFactory } = await import('../../src/uikit/objectFactory')
  const { AbsScene } = await import('../../src/common/scene/AbsScene')
  const children = Array.from({ length: OBJECTS }, (_, at) =>
    at % 2
      ? child('graph', `g${at}`)
      : child('text', `t${at}`, { style: { size: 20, color: '#000000' }, text: ['英雄', 'Hero'] }),
  )
  const url = `ui://${fixturePackage({ Large: { size: [640, 1136], children } })}Large`
  const view: any = { url, createInstance: () => objectFactory.createByUrl(url) }
  const scene = new AbsScene(view, { name: 'Control', getInstance: () => ({}) }, 1)
  const open = (): number => {
    const start = performance.now()
    scene.showScene()
    const ms = performance.now() - start
    scene.hideScene()
    return ms
  }
  const first = open()
  const again = Array.from({ length: RUNS }, open).sort((a, b) => a - b)[RUNS >> 1]
  await game.stop()
  return [
    { name: `scene of ${OBJECTS} objects, opened first`, value: first, unit: 'ms' },
    { name: `scene of ${OBJECTS} objects, opened again`, value: again, unit: 'ms' },
  ]
}
