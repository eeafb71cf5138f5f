/*
 * Takes a new player through a ladder battle from the search to the rewards, then gives up a
 * second battle and reloads the page during a third. The short-lived views before a battle are
 * optional stations, while the battle itself is required.
 */
import { Duelist } from '../play/Duelist'
import type { Tour } from '../play/Tour'

const BATTLE_PICTURE_MS = 30_000
/** The battle's waiting is skipped, its banners are not; and the end screen counts its numbers up. */
const SHOW_MS = 2500

export const fromTheStart = true

export default (async (game, station) => {
  const duelist = new Duelist(game)
  await game.logIn()
  await game.reachHome()
  // Has to precede the search, as it concerns the robot met next.
  duelist.disarmNextRobot()
  await duelist.search()
  await station('matching', 'ViewMatching')
  // Opponent and loading players may be gone before a busy machine looks.
  const loading = async (): Promise<boolean> => (await game.sees('playerInfo')) || game.sees('random_dice_me')
  // Passing on the loading views too keeps this from waiting for an opponent that has already
  // gone.
  await game.until('an opponent', async () => (await game.sees('item_other')) || loading())
  if (await game.sees('item_other')) await station('opponent', undefined, 1400)
  await game.until('the battle', loading)
  if (await game.sees('playerInfo')) await station('players loading', undefined, 0)
  await station('battle', 'random_dice_me')
  // The limit grows with each round instead of starting again: play is asked for 30 s, then 60 s,
  // then 90 s. A falsy answer ends the loop without a further station.
  for (let ms = BATTLE_PICTURE_MS; await duelist.play(ms); ms += BATTLE_PICTURE_MS)
    await station(`battle at ${ms / 1000} s`, undefined, SHOW_MS)
  await station('victory', 'ViewPvpEnd', SHOW_MS)
  await game.tap('btn_hurtSummary')
  await station('damage', 'ViewHurtSummary', SHOW_MS)
  await duelist.confirm('ViewHurtSummary')
  await game.tap('btn_ensure')
  await station('rewards', undefined, SHOW_MS)
  await duelist.goHome()
  await station('home again')

  await duelist.findBattle()
  await duelist.giveUp()
  await station('given up', undefined, SHOW_MS)
  await duelist.goHome()
  await duelist.findBattle()
  await game.open()
  await station('reload in a battle', 'random_dice_me')
}) satisfies Tour
