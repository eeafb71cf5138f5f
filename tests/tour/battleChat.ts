/*
 * Sends a phrase and an emote in a found battle and pictures the player's bubble and the other
 * side's answer.
 */
import { Duelist } from '../play/Duelist'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await new Duelist(game).findBattle()
  await station('battle', 'btn_expression', 2000)
  await game.tap('btn_expression')
  await station('emotes and words', 'list_word')
  await game.tap(game.word('fight_phrase_nice'))
  async function laugh(): Promise<void> {
    await game.tap('btn_expression')
    await game.tap('list_expression > loader_icon#1')
  }
  await laugh()
  // Bubbles pass quickly, so the wait is only 250 ms here and none for the answer.
  await station('said', 'panel_expressShow_me', 250)
  // The first answer may have passed while the picture was taken.
  await laugh()
  await station('answered', 'panel_expressShow_other', 0)
}) satisfies Tour
