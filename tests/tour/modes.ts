/*
 * Tours the activity hub: a random arena from the picks to its end, four more modes seen only from
 * their main pages, and the end of a forever resound. The dragon is given on the server before the
 * arena is entered. The arena's page must be closed before another mode can be chosen.
 */
import { item } from '../../content/rows'
import { heroes } from '../../content/skeletons/heroes'
import { give } from '../../server/bag'
import { totals } from '../../server/relics'
import { endForeverResound } from '../play/foreverResound'
import { Mode, ModePlayer } from '../play/ModePlayer'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const player = new ModePlayer(game)
  const close = (view: string) => player.confirm(view, 'btn_close')
  await game.tap('btn_activity')
  await station('hub', 'list_activity')
  // The relic count and the item in the bag are separate records, so both are written.
  totals(game.onServer.role)[heroes.dragon.id] = 1
  give(game.onServer.role, [item(heroes.dragon.id)])
  await player.enter(Mode.arena)
  await player.confirm('ViewAlert')
  for (const place of ['1', '2', '3', '4', '5']) {
    // Waiting for the text with the right number, such as that of place 3, shows that the pick
    // before has been counted.
    await game.see('txt_pick', game.word('arena_pick').replace('%s', place))
    // The offers turn up one after another, and take no tap before.
    await game.wait(900)
    if (place === '3') await station('picks', 'list_offer')
    await game.tap('btn_pick')
  }
  await player.startBy('btn_match')
  // The battle is decided as won instead of being played.
  player.decide(true)
  await station('arena end', 'ViewPvpEndRandomArena > btn_ensure')
  await player.goBack('ViewPvpEndRandomArena', 'ViewRandomArenaMain')
  await station('random arena', 'ViewRandomArenaMain')
  await close('ViewRandomArenaMain')

  for (const [mode, view] of [
    [Mode.streak, 'ViewWinStreakMain'],
    [Mode.coop, 'ViewCoopActivityMain'],
    [Mode.copy, 'ViewCopyArenaMain'],
    [Mode.limit, 'ViewLimitChallengeMain'],
  ] as const) {
    // Every round begins and ends at the hub, which is why the view is closed before the next
    // mode.
    await player.enter(mode)
    await station(view, view)
    await close(view)
  }
  await station('hub, further down', 'list_activity')
  await endForeverResound(game)
  await station('forever resound', 'ViewPvpEndForeverResound > btn_ensure')
}) satisfies Tour
