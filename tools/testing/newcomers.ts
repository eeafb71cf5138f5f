import { Newcomer } from '../../tests/play/Newcomer'
import { openGame } from '../../tests/play/startGame'

// For `tools/wander.ts`: plays the newcomers of these seeds, one after another, and fails if one of them lacks a lesson.

const game = await openGame()
for (const seed of process.argv.slice(2)) {
  const newcomer = await Newcomer.arrive(game, seed)
  const lacking = await newcomer.learn()
  const { minutes, lagMs, lastTaps } = newcomer
  const who = `Newcomer ${seed}, ${minutes.toFixed(1)} minutes with ${(lagMs / 1000).toFixed(1)} s an answer`
  if (!lacking.length) console.log(`${who}: was taught everything`)
  else console.log([`${who}: LACKS`, ...lacking, 'The last taps:', ...lastTaps].join('\n'))
  if (lacking.length) process.exitCode = 1
}
await game.stop()
process.exit()
