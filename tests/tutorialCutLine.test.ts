import { expect, test } from 'vitest'
import { GuideUtils } from '@/modules/guide/GuideUtils'
import { GuideType } from '@/modules/guide/guideKinds'
import { Pupil } from './play/Pupil'
import { openGame } from './play/startGame'
import { expectTutorialDone } from './play/tutorialOutcome'

test('the tutorial goes on when the line is cut at every step', async () => {
  const game = await openGame()
  const pupil = new Pupil(game)
  const cut = new Set<unknown>()
  async function cutOnce(): Promise<void> {
    const step = GuideUtils.getCurrentGuideTableData()
    if (cut.has(step)) return
    cut.add(step)
    game.cutLine()
    if (step?.guideType === GuideType.merge || step?.buttonName[0] === 'ItemHomeBoxes-slot_1') {
      await passTunnel()
      expect(GuideUtils.getCurrentGuideTableData(), 'no lesson goes by under the panel').toBe(step)
    }
  }
  async function passTunnel(): Promise<void> {
    game.isOffline = true
    await game.wait(30_000)
    game.isOffline = false
    await game.seeNo('ViewOffNet')
  }
  pupil.idle = async () => {
    await cutOnce()
    if (GuideUtils.getCurrentGuideTableData()?.guideType === GuideType.panelOpen) await pupil.hurry()
  }
  await pupil.enrol()
  await game.see('ViewOpeningShow')
  await pupil.follow(cutOnce)
  expect(cut.size).toBeGreaterThan(45)
  await expectTutorialDone(game)
  await game.stop()
})
