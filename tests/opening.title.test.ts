import { afterAll, expect, test } from 'vitest'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { stage } from '@/engine/Stage'
import { lookAt } from './play/lookAt'
import { openGame } from './play/startGame'

const game = await openGame()
afterAll(() => game.stop())

test('the notice on the title shows no bare key of a word that comes only after the login', async () => {
  await game.tap('btn_annoucement')
  await game.see('txt_top')
  expect(await game.screen()).not.toMatch(/"[a-z]+_\w+"/)
  await game.wait(500)
  await game.tap('btn_close')
})

test('after a long look at the title screen the bar only goes forward, and nobody is asked to reload at once', async () => {
  await game.see('btn_begin')
  await game.wait(20_000)

  const screen = OpeningScreen.getInstance()
  const eyes = lookAt(stage)
  const seen: { percent: number; offersReload: boolean }[] = []
  const { progress } = screen
  screen.progress = (done, total) => {
    progress.call(screen, done, total)
    const percent = Number.parseInt(eyes.text('txt_percent') ?? '100', 10)
    seen.push({ percent, offersReload: !!eyes.place('btn_clear') })
  }
  await game.logIn()
  await game.reachHome()

  const percents = seen.map(({ percent }) => percent)
  expect(percents).toEqual(percents.toSorted((a, b) => a - b))
  expect(seen.some(({ offersReload }) => offersReload)).toBe(false)
})
