import { expect, test } from 'vitest'
import { GuideType } from '@/modules/guide/guideKinds'
import type { CSVGuideTableData } from '@/staticdata/guide'
import { openAnother, reload } from './play/anotherPlayer'
import { Pupil } from './play/Pupil'
import { openGame } from './play/startGame'
import { expectTutorialDone } from './play/tutorialOutcome'

test('the tutorial goes on when the page is reloaded at every step that asks for something', async () => {
  const first = await openGame()
  let game = await openAnother(first)
  const pupil = new Pupil(game)
  const reloaded = new Set<number>()

  async function step(): Promise<CSVGuideTableData | undefined> {
    const script = await game.load<typeof import('@/modules/guide/GuideUtils')>(
      '/src/modules/guide/GuideUtils.ts',
    )
    return script.GuideUtils.getCurrentGuideTableData()
  }
  async function reloadOnce(): Promise<boolean> {
    const { id = 0 } = (await step()) ?? {}
    if (reloaded.has(id)) return false
    reloaded.add(id)
    pupil.game = game = await reload(first, game)
    await game.until('the way back', async () => {
      if (await game.sees('btn_begin')) await game.tap('btn_begin')
      return step()
    })
    return true
  }

  pupil.idle = async () => {
    if (await game.sees('txt_skip')) await game.tap('txt_skip')
    if ((await step())?.guideType === GuideType.panelOpen) await pupil.hurry()
  }
  await pupil.enrol()
  await pupil.follow(reloadOnce, 30 * 60_000)
  expect(reloaded.size).toBeGreaterThan(25)
  await expectTutorialDone(game)
  await first.stop()
})
