/*
 * Wins one ladder battle and loses the next, picturing the end screens of both. The role is
 * dressed and given its gem before the first battle, and `goHome` must come between the two so
 * that a new one can be found.
 */
import { outfitFor } from '../../content/fashions'
import { legendGems } from '../../content/legendGems'
import { item } from '../../content/rows'
import { give } from '../../server/bag'
import { outfitOf } from '../../server/closet'
import { wearGem } from '../../server/legendGems'
import { lineUps } from '../../server/lineUps'
import { ModePlayer } from '../play/ModePlayer'
import type { Tour } from '../play/Tour'

/**
 * Time for the end screens to finish counting up before the picture.
 */
const COUNTING_MS = 3500

/** The ladder's end screens at their fullest: medals, a gem, and a figure in a high hat. */
export default (async (game, station) => {
  const { role } = game.onServer
  const player = new ModePlayer(game)
  const gem = legendGems.find(({ worn }) => worn)!
  give(role, [item(gem.id)])
  // The gem goes into the bag first, then onto the line-up currently chosen.
  wearGem(role, lineUps(role).chosen, gem.id)
  Object.assign(outfitOf(role), outfitFor(3, 0))

  const fight = async (isWon: boolean): Promise<void> => {
    await player.findBattle()
    player.decide(isWon)
  }
  await fight(true)
  await station('won', 'ViewPvpEnd', COUNTING_MS)
  await game.tap('btn_ensure')
  await station('rewards', 'btn_pig', COUNTING_MS)
  await player.goHome()
  await fight(false)
  await station('lost', 'ViewPvpEnd', COUNTING_MS)
}) satisfies Tour
