import { afterAll, test } from 'vitest'
import { settings } from '../content/settings'
import { Duelist } from './play/Duelist'
import { boardsOf, meetInRoom, summon } from './play/meeting'
import { startPage } from './play/startPage'

const ann = await startPage()
afterAll(() => ann.stop())

test('two pages fight each other; one is loaded anew in the middle, and then gives up', async () => {
  await ann.logInAsVeteran('Ann')
  const ben = await ann.openAnother()
  await ben.logInAsVeteran('Ben')
  for (const game of [ann, ben]) await game.reachHome()
  // However long both take to load, the server calls nothing off.
  Object.assign(settings.battle_loading_wait_init, { value: 600 })
  await meetInRoom(ann, ben)
  await Promise.all([summon(ann, 3), summon(ben, 3)])
  await ben.open()
  await ben.see('random_dice_me')
  const piecesOn = async (game: typeof ann) => (await boardsOf(game)).map(({ pieces }) => pieces)
  await ben.until('the same pieces', async () => String(await piecesOn(ben)) === String(await piecesOn(ann)))
  await ben.tap('btn_giveup')
  await new Duelist(ben).confirm('ViewAlert')
  await ann.see('ViewPvpEndDuel > word', '胜 利')
  await ben.see('ViewPvpEndDuel > word', '再接再厉')
})
