/*
 * Plays part of a hunt and of a bounty, with the pages around them. The hunt needs five heroes
 * picked before its main page, and is given up so that its result and damage views can be shown.
 * Its main page is closed before the bounty is entered.
 */
import { Mode, ModePlayer } from '../play/ModePlayer'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const player = new ModePlayer(game)
  const close = (view: string) => player.confirm(view, 'btn_close')
  await player.enter(Mode.hunt)
  await tap(game, 'btn_start')
  await player.pick(5)
  await station('hunt', 'btn_match')
  // The three buttons share one view, so it must be closed each time, or the next station would
  // find the old list.
  for (const list of ['rank', 'task', 'monster']) {
    await tap(game, `btn_${list}`)
    await station(list, 'ViewHuntingMatchList')
    await close('ViewHuntingMatchList')
  }
  await tap(game, 'btn_match')
  await station('position', 'btn_quick')
  await player.startBy('btn_quick')
  await player.play(35_000)
  await station('hunting', 'text_lives')
  // Giving up leads to the result without playing the hunt out.
  await player.surrender()
  await station('result', 'ViewHuntingMatchResult > btn_ensure', 2000)
  await tap(game, 'btn_hurtSummary')
  await station('damage', 'ViewHurtSummary', 2000)
  await close('ViewHurtSummary')
  await player.goBack('ViewHuntingMatchResult', 'ViewHuntingMatchMain')
  await close('ViewHuntingMatchMain')

  await player.enter(Mode.bounty)
  await station('bounty', 'ViewBossRewardOrderMain')
  await tap(game, 'btn_match')
  await station('armies', 'list_army')
  await player.startBy('tab_normal', 'btn_enter')
  // The tour ends inside this battle, so nothing may be added after it that expects home.
  await player.play(30_000)
  await station('boss', 'progress_blood')
}) satisfies Tour
