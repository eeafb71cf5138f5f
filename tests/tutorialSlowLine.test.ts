import { test } from 'vitest'
import { Pupil } from './play/Pupil'
import { openGame } from './play/startGame'
import { expectTutorialDone } from './play/tutorialOutcome'

test('on a slow line, too, whoever follows the finger is taught every lesson', async () => {
  const game = await openGame()
  game.lagMs = 1100
  const pupil = new Pupil(game)
  await pupil.enrol()
  await game.see('ViewOpeningShow')
  await pupil.follow()
  await expectTutorialDone(game)
  await game.stop()
})
