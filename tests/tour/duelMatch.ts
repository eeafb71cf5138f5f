/*
 * Joins the duel match, picks five cards, looks through the side panels and plays a battle until
 * the spirit uses a skill. It then surrenders, pictures the result and the main page, and ends
 * with the cards of another mode.
 */
import { Mode, ModePlayer } from '../play/ModePlayer'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const player = new ModePlayer(game)
  await player.enter(Mode.duel)
  await station('unjoined', 'btn_join')
  await tap(game, 'btn_join')
  await player.pick(5)
  for (const [button, view] of [
    ['rank', 'ViewDuelMatchRank'],
    ['rewards', 'ViewRankPrizes'],
    ['tasks', 'ViewDuelMatchTask'],
    ['shop', 'ViewDuelMatchShop'],
  ]) {
    // The button is scoped to the main view, since names as plain as `btn_rank` may occur
    // elsewhere too.
    await tap(game, `ViewDuelMatchMain > btn_${button}`)
    await station(button, view)
    await player.confirm(view, 'btn_close')
  }
  await tap(game, 'btn_fight')
  await station('position', 'btn_quick')
  await player.startBy('btn_quick')
  await player.play(18_000)
  await tap(game, 'ItemDuelPlayerInfo > click')
  await station('spirit', 'txt_skill_name')
  // Time moves on by 300 ms between looks, small enough to catch the skill's text while it is up.
  await game.until('a skill of the spirit', async () => {
    await player.skip(300)
    return game.sees('txt_release')
  })
  await station('skill', 'text_score', 300)
  await player.surrender()
  await station('result', 'ViewHuntingMatchResult > btn_ensure', 2000)
  await player.goBack('ViewHuntingMatchResult', 'ViewDuelMatchMain')
  await station('main', 'btn_fight')
  await player.confirm('ViewDuelMatchMain', 'btn_close')
  await player.findCard(Mode.gods)
  await station('cards', `mode_${Mode.gods}`)
}) satisfies Tour
