import { veteran } from '../../tests/play/startGame'
import type { Figure } from '../bench'

const RUNS = 20

/** Opening the hero page of a veteran, who has the whole roster, without drawing. */
export async function bench(): Promise<Figure[]> {
  const game = await veteran()
  await game.tap('btn_heros')
  await game.see('list_have_hero')
  const { HeroCultivateMainControl } = await import(
    '../../src/modules/herocultivatemain/HeroCultivateMainControl'
  )
  const { scene } = HeroCultivateMainControl.getInstance()
  const open = (): number => {
    scene.hideScene()
    const start = performance.now()
    scene.showScene()
    return performance.now() - start
  }
  const value = Array.from({ length: RUNS }, open).sort((a, b) => a - b)[RUNS >> 1]
  await game.stop()
  return [{ name: 'hero page with the whole roster, opened again', value, unit: 'ms' }]
}
