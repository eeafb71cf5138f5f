import { startPage } from '../tests/play/startPage'
import { buildContent } from './content'
import { prepareMachine } from './machine'

/** Plays the main road through the game and keeps a picture of each station in `pictures/shots/`. */
prepareMachine()
await buildContent()
const game = await startPage()
try {
  await game.see('txt_percent')
  await game.picture('1-loading')
  await game.see('txt_percent', '100%')
  await game.picture('2-loaded')
} finally {
  await game.stop()
}
console.log('The pictures are in pictures/shots/.')
