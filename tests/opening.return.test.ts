import { afterAll, expect, test } from 'vitest'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { stage } from '@/engine/Stage'
import { storage } from '@/engine/Storage'
import { lookAt } from './play/lookAt'
import { type NodeGame, openGame } from './play/startGame'

let game: NodeGame
afterAll(() => game.stop())

test('whoever comes back past the title screen sees a bar that only goes forward', async () => {
  const percents: number[] = []
  const { progress } = OpeningScreen.prototype
  OpeningScreen.prototype.progress = function (done, total) {
    progress.call(this, done, total)
    percents.push(Number.parseInt(lookAt(stage).text('txt_percent') ?? '0', 10))
  }
  storage.setItem('SERVE_PLAYING', '1')
  game = await openGame()
  await game.see('btn_create')
  await game.tap('btn_create')
  await game.reachHome()
  expect(percents.at(-1)).toBeGreaterThan(90)
  expect(percents).toEqual(percents.toSorted((a, b) => a - b))
})
